/*
 * Turns a product as the gateway sends it into the record that the rest of the catalog works with.
 * Plain fields are shaped after the example, while lists are filtered by the field that their
 * entries must have. A field that needs either treatment has to be named here.
 */
import { type Example, having, needed, shapedLike } from '#/core/http/records';
import type { ProductRecord } from './productRecord';

/** What the app computes with, or takes to pieces. */
const example: Example<ProductRecord> = {
  eanChar: '',
  qfSKUId: '',
  workId: '',
  displayName: '',
  displayNamePrefix: '',
  skuType: '',
  parentFormat: '',
  publisher: '',
  publicationDate: '',
  availableDate: '',
  seriesNumber: '',
  warningMessage: '',
  eanNotes: '',
  deliveryMessage: '',
  pdpShipMessage: '',
  seoDescription: '',
  memberPromoMessage1: '',
  rewardMessage1: '',
  rewardMessage2: '',
  pdpUrl: '',
  webReaderUrl: '',
  availabilityStatus: 0,
  listPrice: 0,
  msrp: 0,
  salePrice: 0,
  usedListPrice: 0,
  usedSalePrice: 0,
  averageRating: 0,
  reviewCount: 0,
  numberAnnualIssues: 0,
  giftWrapPrice: 0,
  disableReview: false,
  eligibleForFreeShipping: false,
  neverForSale: false,
  rewardsEligible: false,
  giftable: false,
  giftMessageEligible: false,
};

/** A product's record, fit for the whole app. Raises when it has no number. */
export function readProduct(record: ProductRecord): ProductRecord {
  // Null or missing warranty details become an empty object, so the result has an object here in
  // either case.
  const plans = Object.entries(record.warrantyDetails ?? {});
  // The spread comes first so that the fields after it win. Each of the two numbers stands in for
  // the other: with only a qfSKUId of 123, both become "123".
  return {
    ...shapedLike(record, example),
    eanChar: String(needed(record.eanChar ?? record.qfSKUId)),
    qfSKUId: String(record.qfSKUId ?? record.eanChar),
    contributors: having(record.contributors, 'name'),
    dealCategories: having(record.dealCategories, 'name'),
    parentCategories: having(record.parentCategories, 'displayName'),
    protectionPlansEAN: having(record.protectionPlansEAN, 'repositoryId'),
    warrantyDetails: Object.fromEntries(
      plans.map(([term, offers]) => [term, having(having(offers, 'ean'), 'price') ?? []]),
    ),
  };
}

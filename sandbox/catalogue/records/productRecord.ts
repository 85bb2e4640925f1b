/*
 * Builds the full record of one article from the product, its work, and what the shop knows about
 * reviews, gifts, rewards and delivery. Fields that every article has are written out in
 * `productRecord`; those that depend on its kind come from small helpers. Their results are spread
 * in last, and a helper with nothing to say returns an empty object, which adds no keys.
 */
import type { ProductRecord } from '#/catalog/productRecord';
import { averageRating, reviewsOf } from '../../reviews/reviews';
import { collectionPage, pictureAddress, productPage } from '../addresses';
import { dayOf, inDays, longDate } from '../dates';
import { DIGITAL_TYPES } from '../formats';
import { giftOfferOf } from '../giftsWithPurchase';
import { GIFT_WRAP_PRICE } from '../giftWrap';
import { hasRewards, memberPriceOf } from '../memberPrice';
import { marketplace } from '../offers';
import type { Availability, Product } from '../product';
import { protectionPlansFor } from '../protectionPlans';
import { contributorsOf } from './contributors';

/**
 * Typed as a full Record, so a new kind of availability won't compile until it has a code here.
 */
const AVAILABILITY_CODES: Record<Availability, number> = {
  inStock: 1000,
  outOfStock: 1001,
  preorder: 1002,
  backorder: 1003,
};

/** An article as the commerce gateway tells of it. */
export function productRecord(product: Product): ProductRecord & { msrp: number } {
  // A product that doesn't say how many pictures it has gets one address, numbered 1.
  const { ean, work, skuType, listPrice, salePrice, pictures = 1 } = product;
  // The saving is a whole percentage, 20 for 15.20 instead of 19, and an empty string where the
  // sale price isn't lower. An expected date takes precedence over the release date in
  // `availableDate`, while `publicationDate` keeps the release date.
  return {
    // The same number twice: the product page reads one, the cart the other.
    eanChar: ean,
    qfSKUId: ean,
    workId: work.id,
    displayName: work.title,
    skuType,
    parentFormat: product.parentFormat,
    edition: product.edition,
    contributors: contributorsOf(product),
    publisher: product.publisher,
    publicationDate: product.released,
    availableDate: longDate(dayOf(product.expected ?? product.released)),
    imageUrlList: Array.from({ length: pictures }, (_, index) => pictureAddress(ean, index + 1)),
    cartPageImageUrl: pictureAddress(ean),
    listPrice,
    msrp: listPrice,
    salePrice,
    percentageSave: salePrice < listPrice ? Math.round((1 - salePrice / listPrice) * 100) : '',
    availabilityStatus: AVAILABILITY_CODES[product.availability],
    averageRating: averageRating(reviewsOf(ean)),
    reviewCount: reviewsOf(ean).length,
    isbn10: isbn10(ean),
    isbn13: ean,
    seriesNumber: work.series && `${work.series.number}.0`,
    warningMessage: product.warning ?? 'Not Applicable',
    eanNotes: product.notes,
    neverForSale: product.isNeverForSale,
    pdpUrl: productPage(work, ean).slice(1),
    numberAnnualIssues: product.subscription?.issuesPerYear,
    deliveryFrequency: product.subscription?.frequency,
    dealCategories: work.collections?.map((name) => ({ name, url: collectionPage(name) })),
    parentCategories: [{ displayName: categoryOf(product) }],
    outsourceEanDetails: marketplace[ean]?.seller,
    gwp: giftOfferOf(product),
    ...deliveryOf(product),
    ...rewardsOf(product),
    ...plansOf(product),
  };
}

/** The older, shorter number; only books numbered from 978 have one. */
function isbn10(ean: string) {
  // Numbers with another prefix have no ten-digit form, so the field stays undefined.
  if (!ean.startsWith('978')) return undefined;
  // Drops the prefix and the old check digit, which is worked out anew: 9780000140104 leaves
  // 000014010.
  const digits = ean.slice(3, 12);
  // The weights fall from 10 to 2. For 000014010 that is 1×6 + 4×5 + 1×3 = 29.
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (10 - index), 0);
  // 29 leaves 7 when divided by 11, so the check digit is 4. The outer remainder turns an 11 into
  // 0, and a 10 is written as X.
  const check = (11 - (sum % 11)) % 11;
  return digits + (check === 10 ? 'X' : check);
}

function categoryOf({ skuType, isUsed }: Product) {
  // Asked first, so a used article lands here whatever its type.
  if (isUsed) return 'Used Textbooks';
  return skuType === 'magazine' ? 'Print Newsstand' : 'Quillfield';
}

function deliveryOf({ skuType, deliveryNote }: Product) {
  // Digital articles carry no delivery or gift fields at all.
  if (DIGITAL_TYPES.includes(skuType)) return {};
  // Worked out once, so that the message and the promised date agree.
  const arrival = longDate(inDays(5));
  return {
    deliveryMessage: deliveryNote,
    pdpShipMessage: `Order now and have it by ${arrival}`,
    deliveryPromiseDate: arrival,
    eligibleForFreeShipping: skuType !== 'magazine',
    giftable: true,
    giftMessageEligible: skuType !== 'Warranty',
    giftWrapPrice: GIFT_WRAP_PRICE,
  };
}

function rewardsOf(product: Product) {
  if (!hasRewards(product)) return { rewardsEligible: false };
  // One stamp for each full ten dollars, and at least one: 34.99 earns 3, 7.99 earns 1.
  const stamps = Math.max(1, Math.floor(product.salePrice / 10));
  return {
    memberPromoMessage1: `<b>$${memberPriceOf(product).toFixed(2)}</b> for Premium Members`,
    rewardMessage1: `Earn ${stamps} ${stamps === 1 ? 'stamp' : 'stamps'} with this item.`,
    rewardsEligible: true,
  };
}

function plansOf(product: Product) {
  const plans = protectionPlansFor(product);
  // Without plans both keys are missing, rather than present with empty lists.
  if (plans.length === 0) return {};
  return { protectionPlansEAN: plans.map(({ ean }) => ({ repositoryId: ean })), warrantyDetails: { plans } };
}

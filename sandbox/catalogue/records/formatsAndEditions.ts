/*
 * Groups the unused editions of a product's title by format and turns them into the records that a
 * product page shows. The offers beside them are found separately, by the number of the product
 * asked for, so they differ between editions of one title while the format lists do not.
 */
import { dayOf, shortDate } from '../dates';
import { formats } from '../formats';
import { marketplace, type Offer, type OfferPair, usedCopies } from '../offers';
import type { Product } from '../product';
import { editionsOf, products } from '../products';

/** In which formats and editions the title of a product can be had. */
export function formatsAndEditionsOf(product: Product) {
  // Used copies are left out of the format lists and turn up as offers instead.
  const editions = editionsOf(product).filter(({ isUsed }) => !isUsed);
  // The order is that of the keys of `formats`, not of the editions. The first edition within a
  // format stands for it in `availableFormats`.
  const order = Object.keys(formats).filter((name) => editions.some(({ format }) => format === name));
  const byFormat = order.map((name) => [name, editions.filter(({ format }) => format === name)] as const);
  return {
    sortedFormatPriorityOrder: order,
    availableFormats: Object.fromEntries(
      byFormat.flatMap(([name, [first]]) =>
        first ? [[name, { ean: first.ean, format: name, salePrice: first.salePrice }]] : [],
      ),
    ),
    formatDetails: Object.fromEntries(byFormat.map(([name, group]) => [name, group.map(editionRecord)])),
    magazineSubscriptions: Object.fromEntries(
      editions.flatMap(({ ean, subscription }) => (subscription ? [[subscription.name, ean]] : [])),
    ),
    newUsedProducts: offersFor(product.ean),
  };
}

/**
 * The price per issue divides one payment by the issues it covers: 20 for 12 issues gives 1.67.
 * Without a subscription it stays undefined.
 */
const editionRecord = ({ ean, format, work, subscription, salePrice, ...edition }: Product) => ({
  ean,
  format,
  displayName: work.title,
  publicationDate: shortDate(dayOf(edition.released)),
  publisher: edition.publisher,
  listPrice: edition.listPrice,
  stockStatus: edition.availability,
  salesRank: edition.salesRank,
  pricePerIssue: subscription && Number((salePrice / subscription.issuesPerPayment).toFixed(2)),
});

function offersFor(ean: string): OfferPair[] {
  // A marketplace entry takes the place of the shop's own pairs; the two are not mixed.
  if (marketplace[ean]) return marketplace[ean].offers;
  // A pair is found from either side, so the new copy and the used one show the same offer.
  return usedCopies
    .filter((copies) => copies.new === ean || copies.used === ean)
    .map((copies) => ({ new: offerOf(products[copies.new]), used: offerOf(products[copies.used]) }));
}

/**
 * A number that is not among the products leaves its side of the pair undefined.
 */
const offerOf = (product?: Product): Offer | undefined =>
  product && {
    ean: product.ean,
    stockStatus: product.availability,
    salePrice: product.salePrice,
    listPrice: product.listPrice,
  };

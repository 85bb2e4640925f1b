import { type BookModel, normalizeAtgBookDetailsToBookModelObject } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { fetchRatings } from '#/catalog/reviews/ratings';
import type { Waiting } from '#/core/http/apiResponse';
import type { PdpListEntry } from './productRow';

/** What is known about products beyond their rows, by EAN. */
export type RowDetails = ReadonlyMap<string, Partial<PdpListEntry>>;

/**
 * Asks for what a search or a browse page doesn't tell about its products, where that isn't known yet. The rows can be
 * shown meanwhile: the ratings and the products' own records are handed over as each comes. Two calls serve all rows, and
 * one that fails leaves the rows as they are.
 */
export async function completeRows(
  rows: readonly PdpListEntry[],
  add: (details: RowDetails) => void,
  waiting?: Waiting,
) {
  const eans = rows.filter(({ contributors }) => !contributors).map(({ ean }) => ean);
  if (eans.length === 0) return;
  await Promise.all([fetchRatings(eans).then(add), fetchRecords(eans, getBookUpdatedStatus, waiting).then(add)]);
}

const MOST_AT_ONCE = 50;

/** Hands over what may have changed about rows that have stood for long: their prices, and what can be had. */
export async function renewRows(
  rows: readonly PdpListEntry[],
  add: (details: RowDetails) => void,
  waiting: Waiting = {},
) {
  for (let first = 0; first < rows.length && !waiting.signal?.aborted; first += MOST_AT_ONCE) {
    const eans = rows.slice(first, first + MOST_AT_ONCE).map(({ ean }) => ean);
    add(await fetchRecords(eans, (book) => ({ ...getBookUpdatedStatus(book), ...priceOf(book) }), waiting));
  }
}

const priceOf = (book?: BookModel): Partial<PdpListEntry> =>
  book?.salePrice === undefined ? {} : { listPrice: book.salePrice, originalPrice: book.listPrice };

/** The rows with what has become known about some of them. */
export const withDetails = (rows: readonly PdpListEntry[], details: RowDetails): PdpListEntry[] =>
  rows.map((row) => (details.has(row.ean) ? { ...row, ...details.get(row.ean) } : row));

async function fetchRecords(
  eans: string[],
  detailsOf: (book?: BookModel) => Partial<PdpListEntry>,
  { awaitedBy = 'page', signal }: Waiting = {},
): Promise<RowDetails> {
  // What the customer presses next goes first.
  const { ok, data } = await getBooksDetails(eans, awaitedBy, signal);
  if (!ok) return new Map();
  const books = normalizeAtgBookDetailsToBookModelObject(data);
  return new Map(eans.map((ean) => [ean, detailsOf(books[ean])]));
}

/** What a product's record tells its row. A product without one can't be bought. */
export const getBookUpdatedStatus = (book?: BookModel): Partial<PdpListEntry> => ({
  outOfStock: book?.availabilityStatus !== 'inStock' && book?.availabilityStatus !== 'preorder',
  availabilityStatus: book?.availabilityStatus,
  isHideCustomerReview: book?.isHideCustomerReview,
  rewardMessage1: book?.rewardMessage1,
  rewardMessage2: book?.rewardMessage2,
  memberPromoMessage1: book?.memberPromoMessage1,
  rewardsEligible: book?.rewardsEligible,
  contributors: book?.contributors,
});

/*
 * Turns a book from the reading community into the catalog's `BookModel`, field by field, so that
 * nothing else that was sent slips through. The availability code is translated on the way, and
 * both prices become 0, which here means unknown and not free.
 */
import { getAvailabilityStatus } from '#/catalog/availability';
import type { BookModel } from '#/catalog/bookModel';

/** A book as the reading community tells of it. */
export type CommunityBook = Pick<
  BookModel,
  | 'ean'
  | 'workId'
  | 'name'
  | 'authors'
  | 'skuType'
  | 'percentageSave'
  | 'averageRating'
  | 'reviewCount'
  | 'webReaderUrl'
> & {
  /**
   * Not one of the fields picked above, so the result of `normalizeBook` has to add it to
   * `BookModel` too.
   */
  type?: string;
  /** The gateway's code. */
  availabilityStatus?: number;
};

/** The community knows no prices. */
export const normalizeBook = (book: CommunityBook): BookModel & { type?: string } => ({
  ean: book.ean,
  workId: book.workId,
  name: book.name,
  authors: book.authors,
  type: book.type,
  skuType: book.skuType,
  availabilityStatus: getAvailabilityStatus(book.availabilityStatus),
  listPrice: 0,
  salePrice: 0,
  percentageSave: book.percentageSave,
  averageRating: book.averageRating,
  reviewCount: book.reviewCount,
  webReaderUrl: book.webReaderUrl,
});

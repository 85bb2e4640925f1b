import { readList } from '#/core/http/records';
import { asEan } from '#/ui/book/bookAddresses';
import { type AvailabilityStatus, getAvailabilityStatus } from './availability';
import { type BookAuthors, extractContributors } from './contributors';
import type { ProductRecord } from './productRecord';
import { readProduct } from './readProduct';

/** Fields that the app shows as the gateway sends them. */
type CopiedFields = Pick<
  ProductRecord,
  | 'workId'
  | 'publisher'
  | 'publicationDate'
  | 'availableDate'
  | 'parentFormat'
  | 'contributors'
  | 'isbn10'
  | 'isbn13'
  | 'seriesNumber'
  | 'listPrice'
  | 'salePrice'
  | 'percentageSave'
  | 'usedListPrice'
  | 'usedSalePrice'
  | 'averageRating'
  | 'reviewCount'
  | 'webReaderUrl'
  | 'eanNotes'
  | 'warningMessage'
  | 'deliveryMessage'
  | 'pdpShipMessage'
  | 'eligibleForFreeShipping'
  | 'gwp'
  | 'numberAnnualIssues'
  | 'deliveryFrequency'
  | 'memberPromoMessage1'
  | 'rewardMessage1'
  | 'rewardMessage2'
  | 'rewardsEligible'
>;

/** A product of any kind as the whole app passes it around. The number names it everywhere. */
export type BookModel = CopiedFields & {
  /** 13 digits. */
  ean: string;
  name: string;
  /** One of `SKU_TYPES`. */
  skuType: string;
  authors: BookAuthors;
  availabilityStatus: AvailabilityStatus;
  imageList?: string[];
  /** Another seller offers the product. */
  isOutSourceEan?: boolean;
  outSourceEanDetails?: ProductRecord['outsourceEanDetails'];
  isHideCustomerReview?: boolean;
  /** When the customer last moved it between their reading lists, in milliseconds since 1970. */
  changeDate?: number;
  /** The gateway's whole record, for what the model doesn't lift. */
  bookDetails?: ProductRecord;
};

export function normalizeAtgBookDetailsToBookModel(record: ProductRecord): BookModel {
  const { displayNamePrefix, displayName = '' } = record;
  return {
    ean: record.eanChar,
    workId: record.workId,
    name: displayNamePrefix ? `${displayNamePrefix} ${displayName}` : displayName,
    authors: extractContributors(record),
    publisher: record.publisher,
    skuType: record.skuType ?? '',
    imageList: record.imageUrlList,
    listPrice: record.listPrice,
    salePrice: record.salePrice,
    percentageSave: record.percentageSave,
    availabilityStatus: getAvailabilityStatus(record.availabilityStatus),
    isOutSourceEan: Boolean(record.outsourceEanDetails),
    outSourceEanDetails: record.outsourceEanDetails,
    averageRating: record.averageRating,
    reviewCount: record.reviewCount,
    parentFormat: record.parentFormat,
    webReaderUrl: record.webReaderUrl,
    availableDate: record.availableDate,
    eanNotes: record.eanNotes,
    warningMessage: record.warningMessage,
    deliveryMessage: record.deliveryMessage,
    isbn10: record.isbn10,
    isbn13: record.isbn13,
    publicationDate: record.publicationDate,
    usedSalePrice: record.usedSalePrice,
    usedListPrice: record.usedListPrice,
    gwp: record.gwp,
    numberAnnualIssues: record.numberAnnualIssues,
    deliveryFrequency: record.deliveryFrequency,
    eligibleForFreeShipping: record.eligibleForFreeShipping,
    bookDetails: record,
    isHideCustomerReview: record.isHideCustomerReview ?? record.disableReview,
    memberPromoMessage1: record.memberPromoMessage1,
    rewardMessage1: record.rewardMessage1,
    rewardMessage2: record.rewardMessage2,
    rewardsEligible: record.rewardsEligible,
    contributors: record.contributors,
    seriesNumber: record.seriesNumber,
    pdpShipMessage: record.pdpShipMessage,
  };
}

type ProductDetailsBody = { response?: { productDetails?: ProductRecord[] | null } } | null | undefined;

/** The products in a reply, without those that have no number; none when it has no list of them. */
export function extractProductDetails(body: ProductDetailsBody): readonly ProductRecord[] {
  return readList(body?.response?.productDetails, readProduct);
}

export const normalizeAtgBookDetailsToBookModelArray = (body: ProductDetailsBody) =>
  extractProductDetails(body).map(normalizeAtgBookDetailsToBookModel);

export const normalizeAtgBookDetailsToBookModelObject = (body: ProductDetailsBody): Record<string, BookModel> =>
  Object.fromEntries(normalizeAtgBookDetailsToBookModelArray(body).map((book) => [book.ean, book]));

/** Tells a product's record from its bare number. */
export const isFullBookModel = <Book extends object>(bookOrEan: Book | string): bookOrEan is Book =>
  typeof bookOrEan === 'object';

/** @public */ export const keyFromBookArray = (books: (Pick<BookModel, 'ean'> | string)[]) =>
  ['list', ...books.map(asEan)].join();

/** The lists of products that the reading community keeps. The last two are followed by an id. */
export const BookEANListName = {
  SEARCH_RESULT: 'search_result',
  CATEGORY_ANSWERS: 'category-',
  QUESTION_ANSWERS: 'question-',
} as const;

/** From where a product page was opened. */
export enum BookCarouselType {
  HomeRecentlyViewed,
  HomeBooksWeLove,
  HomePerfectBook,
  HomeOneRowCarousel,
  HomeTwoRowCarousel,
  BrowsePerfectBook,
  BrowseTwoRowCarousel,
  BrowseProductEditorial,
  BrowseFeaturedEditorial,
}

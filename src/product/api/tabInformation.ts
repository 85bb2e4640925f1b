/*
 * Fetches the texts of a product's tabs and normalizes one reply in two ways. getBookDescription
 * returns the reply through `remember`; normalizeBookDescriptionResponseData takes the overview
 * texts from its body, and normalizeTabsInfoResponseData the details, tracks, credits and
 * contents. Both normalizers accept a null body and answer it with empty values.
 */
import type { Contributor } from '#/catalog/productRecord';
import { productTypes } from '#/catalog/vocabulary';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { commerceGet } from '#/core/gateway/commerceGet';
import type { CommerceReply } from '#/core/gateway/commercePost';
import { asNumber, type Example, having, needed, readList, shapedLike } from '#/core/http/records';
import { remember } from '#/core/remember';
import type { BookDescription, BookTabs, Credits, ProductTabDetails, Track } from '#/product/records';
import { lasting } from './lasting';

export const GET_BOOK_DESCRIPTION_ENDPOINT = '/product-details/getProductTabInformation';

/**
 * Holds the gateway's own names for the fields left out: `isbn13` becomes `isbn`, `releaseDate`
 * becomes `publicationDate`, `seriesTitle` becomes `series`, and the three measures merge into
 * `productDimensions`.
 */
type RawDetails = Omit<ProductTabDetails, 'isbn' | 'publicationDate' | 'series' | 'pages' | 'productDimensions'> & {
  isbn13?: string;
  releaseDate?: string;
  seriesTitle?: string;
  edition?: string;
  numberOfPages?: number | string;
  width?: string | number;
  height?: string | number;
  depth?: string | number;
  shipRestrictionMsg?: string;
};

type RawCredits = { contributorJobType?: { Performance?: Contributor[]; Production?: Contributor[] } };

type RawTabs = {
  Overview?: string;
  booksellerContent?: string;
  EditorialReviews?: string;
  TOC?: string;
  MeetTheAuthor?: string;
  authorDetails?: { authorImageUrl?: string };
  tracks?: Track[];
  contributors?: RawCredits;
  productDetails?: RawDetails;
};

type TabContent = { productTabDetails: RawTabs };
type TabInformation = CommerceReply<unknown, TabContent>;

/** The texts about a product: what it is about, who made it, what it consists of. */
export const getBookDescription = (ean: string, awaitedBy: AwaitedBy = 'page') => texts.get(awaitedBy, ean);

const texts = remember(
  (awaitedBy, ean: string) => commerceGet<TabContent>(GET_BOOK_DESCRIPTION_ENDPOINT, { ean }, { awaitedBy }),
  lasting,
);

export function normalizeBookDescriptionResponseData(body: TabInformation | null): BookDescription {
  const tabs = body?.response?.productTabDetails;
  // Without tabs the bookseller text is empty, whereas tabs that carry an empty one give null
  // below.
  if (!tabs) return { overview: '', booksellerContent: '', editorialReviews: '' };
  return {
    overview: tabs.Overview,
    booksellerContent: tabs.booksellerContent || null,
    editorialReviews: tabs.EditorialReviews,
    shipRestrictionMsg: tabs.productDetails?.shipRestrictionMsg,
    editionDescription: tabs.productDetails?.edition,
  };
}

/**
 * Shared by reference among the callers that get it, so it must be replaced rather than changed.
 */
export const noTabs: BookTabs = { productDetails: null, tracks: null, contributors: null, tableOfContents: null };

/** A reply without its details or its contributors counts as having no tabs at all. */
export function normalizeTabsInfoResponseData(body: TabInformation | null, skuType: string): BookTabs {
  // The empty fallback lets the destructuring run on a null body; the check that follows then
  // returns noTabs.
  const { productDetails, contributors, tracks, TOC } = body?.response?.productTabDetails ?? {};
  if (!productDetails || !contributors) return noTabs;
  return {
    productDetails: normalizeProductDetails(shapedLike(productDetails, example)),
    tracks: tracks
      ? readList(tracks, ({ trackTitle, discNumber }) => ({
          trackTitle: needed(trackTitle),
          discNumber: asNumber(discNumber),
        }))
      : null,
    contributors: normalizeContributors(contributors, skuType),
    tableOfContents: TOC || null,
  };
}

const example: Example<RawDetails> = { isbn13: '', publisherUrl: '', ageFrom: '', ageTo: '', time: '' };

/**
 * Copies field by field, so a field new in the reply stays out of the model until it is named
 * here.
 */
const normalizeProductDetails = (details: RawDetails): ProductTabDetails => ({
  isbn: details.isbn13,
  publisher: details.publisher,
  publisherUrl: details.publisherUrl,
  publicationDate: details.releaseDate,
  series: details.seriesTitle,
  editionDescription: details.edition,
  pages: details.numberOfPages,
  productDimensions: dimensionsOf(details),
  lexile: details.lexile,
  catalogNumber: details.catalogNumber,
  originalRelease: details.originalRelease,
  ageRange: details.ageFrom,
  contentRating: details.contentRating,
  ageFrom: details.ageFrom,
  ageTo: details.ageTo,
  regionCode: details.regionCode,
  time: details.time,
  soldBy: details.soldBy,
  parentFormat: details.parentFormat,
  fileSize: details.fileSize,
  language: details.language,
  currentIssue: details.currentIssue,
  sound: details.sound,
  presentation: details.presentation,
});

/**
 * Zero or an empty text for width or height counts as missing. The default for depth avoids
 * printing "undefined": 5.5 by 8.25 gives "5.5(w) x 8.25(h) x (d)".
 */
const dimensionsOf = ({ width, height, depth = '' }: RawDetails) =>
  width && height ? `${width}(w) x ${height}(h) x ${depth}(d)` : null;

function normalizeContributors({ contributorJobType }: RawCredits, skuType: string): Credits | null {
  const { Performance, Production } = contributorJobType ?? {};
  // Credits hang on `Performance`: without it `Production` is dropped as well, while an empty list
  // lets both through.
  if (!Performance) return null;
  // Applies to the production crew: music shows it whole, other types just the directors. Of a
  // movie's Director and Producer, the Producer goes.
  const isShown = ({ role }: Contributor) => skuType === productTypes.MUSIC || role === 'Director';
  return {
    production: having(Production, 'name')?.filter(isShown).map(creditOf),
    performance: readList(having(Performance, 'name'), creditOf),
  };
}

/**
 * Leaves out other fields that a contributor in the reply may carry.
 */
const creditOf = ({ name, role, url }: Contributor): Contributor => ({ name, role, url });

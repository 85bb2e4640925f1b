/*
 * Builds the holder named `pdp`, whose state product pages read and whose methods fill it. The
 * loaders ask an API module or a store action, normalize what comes and call `set` with the part
 * they own. fetchBookDetails publishes twice: first the texts and formats, then the same record
 * with sales rank and links. Maps by EAN or by work are replaced as a whole, so they hold the
 * latest key alone.
 */
import { clearRecentlyViewed, fetchRecentlyViewed, type RecentlyViewedItem } from '#/catalog/recentlyViewed';
import { getReviews } from '#/catalog/reviews/client';
import { normalizeQuestionsReponseData } from '#/community/communityQuestions';
import { getApi } from '#/core/holders/accessors';
import { createHolder } from '#/core/holders/createHolder';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { storeBackDoor } from '#/core/store/backDoor';
import { getCurrentlyReadingUsersFromWorkId } from '#/home/nodeJsApiRequest';
import { loadAuthorDetails } from '#/product/api/authorDetails';
import { toBookData, withLinks } from '#/product/api/bookData';
import {
  type BrowseDetailsModel,
  getBrowseDetails,
  normalizeBrowseDetailsToModelArray,
} from '#/product/api/browseDetails';
import { getBookRelatedQuestions } from '#/product/api/communityBooks';
import { fetchPagelynDeviceSpecifications } from '#/product/api/deviceSpecifications';
import { getBookAvailableFomats } from '#/product/api/formats';
import { noReviews, reviewsSummaryIn } from '#/product/api/reviewsSummary';
import { getBookDescription, noTabs } from '#/product/api/tabInformation';
import type { AuthorDetails, BookData, PdpBookDetails, ReviewsByEan } from '#/product/records';
import { findBookAction } from '#/product/store/bookLoaders';
import {
  findRecommendedBooksAction,
  loadRecommendedCovers,
  type RecommendedBooks,
} from '#/product/store/recommendations';
import { getSearchDetails, normalizeSalesRank, type SearchDetailsReply } from '#/search/searchDetails';

/**
 * The EAN tells a reader which product the questions were loaded for.
 */
type RelatedQuestions = { ean: string } & ReturnType<typeof normalizeQuestionsReponseData>;

/**
 * What product pages have loaded last: one product's record and one product's reviews, shared by all open pages. A load
 * that fails leaves what was there, so whoever reads compares the EAN first.
 */
export type PdpContextValue = {
  bookDetails: PdpBookDetails;
  /** By EAN; absent until the first reviews have arrived. */
  reviews?: ReviewsByEan;
  fetchBookDetails(ean: string, skuType: string): Promise<void>;
  getReviewsData(ean: string): Promise<void>;

  pdpRecommededBooks?: RecommendedBooks;
  bookRelatedQuestions?: RelatedQuestions;
  /** Members of the reading community by the work they are reading. */
  workIdReadingList: Record<string, string[]>;
  recentlyViewed: RecentlyViewedItem[];
  browseDetails?: BrowseDetailsModel;
  recommendedForYouProducts: string[];
  pagelynDeviceSpecifications?: string;
  authorDetails?: Record<string, AuthorDetails>;
  fetchBookRecommendedBooks(ean: string): Promise<void>;
  fetchBookRelatedQuestions(book: { workId: string; ean: string }): Promise<void>;
  fetchBookCurrentlyReadingUsersWithEan(ean: string): Promise<void>;
  getRecentlyViewed(ean?: string): Promise<void>;
  clearRecentlyViewedData(): Promise<void>;
  getBrowseDetailsData(url: string): Promise<void>;
  getRecommendedForYouProducts(ean: string): Promise<void>;
  getPagelynDeviceSpecifications(ean: string): Promise<void>;
  fetchAuthorDetails(ean?: string): Promise<void>;
};

/**
 * Merges into the interface of createHolder's module, which ties the name 'pdp' to this state's
 * type.
 */
declare module '#/core/holders/createHolder' {
  interface Holders {
    pdp: PdpContextValue;
  }
}

/**
 * The record before a first load; its empty EAN matches no real product.
 */
export const noBookData: BookData = {
  ean: '',
  description: { overview: '', booksellerContent: null, editorialReviews: '' },
  bookTabs: noTabs,
  salesRank: '',
  formatDetails: [],
};

/**
 * Matched word for word against the reply's message, since such a reply can count as `ok` and even
 * carry a rank.
 */
const NOTHING_FOUND = 'No results Page has been displayed successfully.';

const salesRankIn = ({ ok, data }: { ok: boolean; data: SearchDetailsReply | null }) =>
  ok && data?.response?.message !== NOTHING_FOUND ? normalizeSalesRank(data) : '';

export const { Provider: PdpContextProvider, useHolder: usePdpContext } = createHolder('pdp', (set) => ({
  bookDetails: { ean: '', bookData: noBookData },
  workIdReadingList: { '': [] },
  recentlyViewed: [],
  recommendedForYouProducts: [],

  async fetchBookDetails(ean, skuType) {
    // Both requests start here and the search right after, before anything is awaited, so the
    // three run side by side.
    const texts = Promise.all([getBookDescription(ean), getBookAvailableFomats(ean)]);
    // The catch is attached at once: a search that rejects while the texts are still awaited would
    // otherwise be an unhandled rejection. The record then goes on without a rank.
    const search = getSearchDetails(ean).catch(getStandardFailureAPIResponse);

    const [tabs, formats] = await texts;
    const bookData = toBookData(ean, skuType, { tabs, formats });
    // Without a usable record the state stays untouched, and the search result is ignored.
    if (!bookData) return;
    // The customer can pick a format while the rest is on its way.
    set({ bookDetails: { ean, bookData } });
    // The rank goes into a copy, so this step doesn't change the record published above under its
    // readers.
    const complete = await withLinks({ ...bookData, salesRank: salesRankIn(await search) });
    set({ bookDetails: { ean, bookData: complete } });
  },

  async getReviewsData(ean) {
    const { ok, data } = await getReviews(ean);
    // A good reply that doesn't mention the product stores noReviews, so the presence of the key
    // means that loading succeeded.
    if (ok) set({ reviews: { [ean]: reviewsSummaryIn(data, ean) ?? noReviews } });
  },

  async fetchBookRecommendedBooks(ean) {
    const pdpRecommededBooks = await storeBackDoor.dispatch(findRecommendedBooksAction(ean));
    // A dispatch that yields nothing keeps the former recommendations.
    if (pdpRecommededBooks) set({ pdpRecommededBooks });
  },

  async fetchBookRelatedQuestions({ workId, ean }) {
    const { ok, data } = await getBookRelatedQuestions({ workId });
    if (ok) set({ bookRelatedQuestions: { ean, ...normalizeQuestionsReponseData(data ?? []) } });
  },

  async fetchBookCurrentlyReadingUsersWithEan(ean) {
    const book = await storeBackDoor.dispatch(findBookAction(ean));
    if (!book) return;
    // A book without a work id is asked for, and filed, under -1.
    const workId = book.workId ?? -1;
    const { ok, data } = await getCurrentlyReadingUsersFromWorkId({ workId });
    if (ok) set({ workIdReadingList: { [workId]: data?.yarnixUserIds ?? [] } });
  },

  async getRecentlyViewed(ean) {
    const { data } = await fetchRecentlyViewed(ean);
    const browsed = data?.response?.browsedProducts;
    // The list itself decides, not `ok`: an empty one replaces the former, a missing one leaves
    // it.
    if (browsed)
      set({ recentlyViewed: browsed.map(({ eanId, imageUrl }) => ({ ean: eanId, itemImageUrl: imageUrl })) });
  },

  async clearRecentlyViewedData() {
    const { ok } = await clearRecentlyViewed();
    // Emptied after the service has confirmed, so a refusal leaves the list as it was.
    if (ok) set({ recentlyViewed: [] });
  },

  async getBrowseDetailsData(url) {
    // Progress is reported beside the data: `fetching` first, then `failed` or `success` once the
    // reply has been looked at.
    getApi()?.fetching('browseDetails');
    const { ok, data, error } = await getBrowseDetails(url);
    const browseDetails = ok && data?.response?.browseDetails;
    if (!browseDetails) return getApi()?.failed('browseDetails', error?.response?.message);
    // Set before success is reported, so whoever reacts to that finds the new model.
    set({ browseDetails: normalizeBrowseDetailsToModelArray(browseDetails) });
    getApi()?.success('browseDetails');
  },

  async getRecommendedForYouProducts(ean) {
    const covers = await loadRecommendedCovers(ean);
    // There is no condition here: an empty answer empties the list.
    set({ recommendedForYouProducts: covers.map((cover) => cover.ean) });
  },

  async getPagelynDeviceSpecifications(ean) {
    const { ok, data } = await fetchPagelynDeviceSpecifications(ean);
    const content = data?.response?.cqContent;
    if (ok && content) set({ pagelynDeviceSpecifications: content });
  },

  async fetchAuthorDetails(ean) {
    // Without an EAN nothing is requested and the former details stay.
    const authorDetails = ean ? await loadAuthorDetails(ean) : null;
    if (ean && authorDetails) set({ authorDetails: { [ean]: authorDetails } });
  },
}));

/*
 * Defines the `pdp` slice: its action types, action creators and the reducers that keep what the
 * loaders fetch. Data about single products is kept in records by product number, and readers by
 * work id, so several open pages don't overwrite each other. Browse details, recommended products
 * and device specifications have one place each, where the latest load replaces the one before.
 * Some handlers answer to actions of other slices, so one dispatch can fill both.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { type RecentlyViewedItem, SET_RECENTLY_VIEWED } from '#/catalog/recentlyViewed';
import type { SubmitReviewDetails } from '#/catalog/reviews/client';
import { SET_BOOK_RELATED_QUESTIONS } from '#/community/communitiesSlice';
import { SET_PDP_RECOMMENDED_BOOKS } from '#/community/legacyBooksSlice';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { makeApiActions, makeApiActionsWithIdPayloadMaker } from '#/core/store/requestStatus';
import { type BrowseDetailsModel, noPromotionBook } from '#/product/api/browseDetails';
import type { AuthorDetails, BookData, ProductCover, ReviewsSummary } from '#/product/records';

/**
 * Adds the slice to the shared state type. The reducer has to be mounted under the key `pdp` for
 * this to hold.
 */
declare module '#/core/store/rootState' {
  interface RootState {
    pdp: ReturnType<typeof pdpReducer>;
  }
}

export const SET_PDP_BOOK_DETAILS = 'BOOK__DETAILS_SET';
export const SET_PDP_AUTHOR_DETAILS = 'AUTHOR__DETAILS_SET';
export const SET_BOOK_READING_LIST = 'BOOK__READING_LIST_SET';
export const SET_BROWSE_DETAILS = 'SET_BROWSE_DETAILS';
export const SET_RECOMMENDED_FOR_YOU_PRODUCTS = 'SET_RECOMMENDED_FOR_YOU_PRODUCTS';
export const SET_PAGELYN_DEVICE_SPEC = 'SET_PAGELYN_DEVICE_SPEC';
export const SET_REVIEWS = 'SET_REVIEWS';
export const SET_REVIEW_TAGS = 'SEND_REVIEWS';

/** What the review form offers for a product, and its reviews. Either may not have arrived yet. */
export type ReviewsEntry = Partial<ReviewsSummary> & { submitReviewDetails?: SubmitReviewDetails };

/**
 * The number travels in the payload because the reducers use it as the key of the entry.
 */
type WithEan<Content> = Content & { ean: string };

export const setBrowseDetails = createAction<BrowseDetailsModel>(SET_BROWSE_DETAILS);
export const setRecommendedForYouProducts = createAction<ProductCover[]>(SET_RECOMMENDED_FOR_YOU_PRODUCTS);
export const setPagelynDeviceSpecifications = createAction<string>(SET_PAGELYN_DEVICE_SPEC);
export const setReviews = createAction<WithEan<{ reviews: ReviewsSummary }>>(SET_REVIEWS);
export const setReviewTags = createAction<WithEan<{ submitReviewDetails: SubmitReviewDetails }>>(SET_REVIEW_TAGS);

/** These lead the statuses that `atg` keeps of the loaders' requests. */
export const bookDetailsApiStatusActions = makeApiActionsWithIdPayloadMaker('bookDetails', 'PDP__BOOK_DETAILS');
/**
 * Takes an id for each call, so every book has its own status. `bookLoaders.ts` passes either one
 * number or a list of them.
 */
export const bookFetchApiStatusActions = makeApiActionsWithIdPayloadMaker('bookDetails', 'BOOKS__FETCH');
/**
 * One status for all addresses, in contrast to the two above.
 */
export const browseDetailsApiActions = makeApiActions('fetchBrowseDetails', 'SET_BROWSE_DETAILS');

const MAX_EANS_TO_SHOW = 20;

/**
 * A complete but empty value, so readers of the slice need no null check before the first load.
 */
const noBrowseDetails: BrowseDetailsModel = {
  authorImage: '',
  description: '',
  promotionBook: noPromotionBook,
  bestsellersEans: [],
  allEans: [],
};

/** What product pages, their sub-screens and other features share about products. */
export const pdpReducer = combineReducers({
  bookDetails: makeReducer<Record<string, BookData>>(
    {},
    {
      // Copies the record and replaces one entry, which leaves the entries of other products the
      // same objects. The other records here are updated in the same way.
      [SET_PDP_BOOK_DETAILS]: (known, { ean, bookDetails }: WithEan<{ bookDetails: BookData }>) => ({
        ...known,
        [ean]: bookDetails,
      }),
    },
  ),
  bookRecommendedBookIdList: makeReducer<Record<string, string[]>>(
    {},
    {
      // The payload is the whole result of `findRecommendedBooksAction`; its `books` are ignored
      // here and only the ids are kept.
      [SET_PDP_RECOMMENDED_BOOKS]: (known, { ean, recommendedEanIds }: WithEan<{ recommendedEanIds: string[] }>) => ({
        ...known,
        [ean]: recommendedEanIds,
      }),
    },
  ),
  bookRelatedQuestionIdList: makeReducer<Record<string, string[]>>(
    {},
    {
      [SET_BOOK_RELATED_QUESTIONS]: (known, { ean, questionIds }: WithEan<{ questionIds: string[] }>) => ({
        ...known,
        [ean]: questionIds,
      }),
    },
  ),
  /** By work id: who is reading it now. */
  workIdReadingList: makeReducer<Record<string, string[]>>(
    {},
    {
      // Object keys are strings, so the work ids 12 and '12' share an entry, and -1 stands under
      // '-1'.
      [SET_BOOK_READING_LIST]: (known, { workId, userIds }: { workId: string | number; userIds: string[] }) => ({
        ...known,
        [workId]: userIds,
      }),
    },
  ),
  recentlyViewed: makeReducer<RecentlyViewedItem[]>([], {
    // Takes over the list it is given instead of adding to it, and keeps the front: of 25 items,
    // the first 20. A missing payload empties it.
    [SET_RECENTLY_VIEWED]: (_, items: RecentlyViewedItem[] = []) => items.slice(0, MAX_EANS_TO_SHOW),
  }),
  browseDetails: makeReducer(noBrowseDetails, {
    // Holds one author's page at a time.
    [SET_BROWSE_DETAILS]: (_, details: BrowseDetailsModel) => details,
  }),
  recommendedForYouProducts: makeReducer<ProductCover[]>([], {
    [SET_RECOMMENDED_FOR_YOU_PRODUCTS]: (_, products: ProductCover[]) => products,
  }),
  pagelynDeviceSpecifications: makeReducer<string>('', {
    // No product number is kept with the text, so a reader can't tell from the slice which device
    // it describes.
    [SET_PAGELYN_DEVICE_SPEC]: (_, specifications: string) => specifications,
  }),
  reviews: makeReducer<Record<string, ReviewsEntry> | null>(null, {
    // Reviews and form arrive in either order. New reviews replace the old summary as a whole but
    // carry over the form already stored; without that, the form would be lost on each reload.
    // Spreading the initial null is harmless and gives an empty object.
    [SET_REVIEWS]: (known, { ean, reviews }: WithEan<{ reviews: ReviewsSummary }>) => ({
      ...known,
      [ean]: { ...reviews, submitReviewDetails: known?.[ean]?.submitReviewDetails },
    }),
    // The counterpart of the handler above: the form is replaced and the summary stays. If the
    // form comes first, the entry has no review fields yet.
    [SET_REVIEW_TAGS]: (
      known,
      { ean, submitReviewDetails }: WithEan<{ submitReviewDetails: SubmitReviewDetails }>,
    ) => ({ ...known, [ean]: { ...known?.[ean], submitReviewDetails } }),
  }),
  authorDetails: makeReducer<Record<string, AuthorDetails>>(
    {},
    {
      [SET_PDP_AUTHOR_DETAILS]: (known, { ean, authorDetails }: WithEan<{ authorDetails: AuthorDetails }>) => ({
        ...known,
        [ean]: authorDetails,
      }),
    },
  ),
});

/*
 * Reads the `pdp` slice for the screens, by product number or work id where it is kept that way.
 * Missing entries come back as shared empty values, so callers can loop over them without a check.
 * Questions are joined from two slices, the ids from `pdp` and their contents from `communities`.
 */
import { createSelector } from '@reduxjs/toolkit';
import { workIdFromEanSelector } from '#/catalog/selectors';
import { getApi } from '#/core/holders/accessors';
import { emptyList, emptyRecord } from '#/core/selectors/fallbacks';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';

type Ean = { ean: string };

export const pdpBookDetailsSelector = ({ pdp }: RootState) => pdp.bookDetails ?? emptyRecord;
export const pdpAuthorDetailsSelector = ({ pdp }: RootState) => pdp.authorDetails ?? emptyRecord;
export const recentlyViewedSelector = ({ pdp }: RootState) => pdp.recentlyViewed;
export const browseDetailsSelector = ({ pdp }: RootState) => pdp.browseDetails;
export const recommendedProductsSelector = ({ pdp }: RootState) => pdp.recommendedForYouProducts;
export const pagelynDeviceSpecSelector = ({ pdp }: RootState) => pdp.pagelynDeviceSpecifications;
/** Null until the first reviews have arrived. */
export const reviewsSelector = ({ pdp }: RootState) => pdp.reviews;

/**
 * Returns the one shared `emptyList`, not a new array. A fresh array on each call would look like
 * a change and cause needless renders.
 */
export const pdpBookRecommendedBookIdsSelector = ({ pdp }: RootState, { ean }: Ean): readonly string[] =>
  pdp.bookRecommendedBookIdList[ean] ?? emptyList;
/**
 * The steady empty list matters here as well: `createSelector` compares its inputs by identity and
 * would otherwise recompute each time.
 */
export const pdpBookRelatedQuestionIdsSelector = ({ pdp }: RootState, { ean }: Ean): readonly string[] =>
  pdp.bookRelatedQuestionIdList[ean] ?? emptyList;

/** Makes a selector of its own for each screen. A question that isn't stored leaves a gap. */
export const pdpBookRelatedQuestionsSelector = () =>
  createSelector(
    [pdpBookRelatedQuestionIdsSelector, ({ communities }: RootState) => communities.questions],
    (ids, questions) => ids.map((id) => questions[id]),
  );

/**
 * The work id may be a number or a string, as both reach the same key.
 */
export const currentlyReadingUserIdsFromWorkIdSelector = (
  { pdp }: RootState,
  { workId }: { workId: string | number },
): readonly string[] => pdp.workIdReadingList[workId] ?? emptyList;

/** Readers of works without an id stand under -1. */
export const currentlyReadingUserIdsFromEanSelector = (state: RootState, { ean }: Ean) =>
  currentlyReadingUserIdsFromWorkIdSelector(state, { workId: workIdFromEanSelector(state, { ean }) || -1 });

/**
 * Reads the API holder, not the store's state, so it takes no state argument. A product that was
 * never requested gives false.
 */
export const isBusyFetchingPdp = ({ ean }: Ean) =>
  getApi()?.apiState.bookDetails[ean]?.requestStatus === RequestStatus.FETCHING;

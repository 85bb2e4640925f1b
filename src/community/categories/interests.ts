/*
 * Loads the categories into the store and gives the ways to read them, as a record by id, one at a
 * time or as a sorted list. createSelector keeps the sorted list until the record changes, and the
 * sorting is done on a new array, so the store's record isn't touched. Names are compared with <,
 * so plain capitals come before small letters.
 */
import { createSelector } from '@reduxjs/toolkit';
import { emptyRecord } from '#/core/fallbacks';
import type { ActionFunction } from '#/core/store/actions';
import type { RootState } from '#/core/store/rootState';
import { askCommunity } from '../client/askCommunity';
import { type PageResult, resultOf } from '../client/pageResult';
import { setCommunitiesAction } from '../questions/communitiesSlice';
import { normalizeCommunitiesCategoriesReponseData, type RawCategory } from '../records/category';
import type { Id } from '../records/ids';

/** Loads the reading community's categories, once. */
export const fetchCommunityInterestsAction = (): ActionFunction<Promise<PageResult>> => async (dispatch, getState) => {
  // A single entry counts as loaded. A failed request dispatches nothing, so a later call can ask
  // again.
  if (Object.keys(getState().communities.interests).length > 0) return 'loaded';
  const reply = await fetchInterests();
  if (reply.ok) dispatch(setCommunitiesAction(normalizeCommunitiesCategoriesReponseData(reply.data)));
  return resultOf(reply);
};

const fetchInterests = () => askCommunity<RawCategory[]>('api/v0/communities');

export const allCommunitiesInterestSelector = ({ communities }: RootState) => communities.interests;

/**
 * The fallback is one shared object, so repeated reads of an unknown id compare as equal.
 */
export const communitiesInterestSelector = (state: RootState, { categoryId }: { categoryId: Id }) =>
  allCommunitiesInterestSelector(state)[categoryId] ?? emptyRecord;

/** All categories by their names. */
export const communitiesInterestsListSelector = createSelector(allCommunitiesInterestSelector, (interests) =>
  Object.values(interests).sort((a, b) => (a.name < b.name ? -1 : 1)),
);

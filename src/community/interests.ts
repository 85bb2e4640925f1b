/*
 * Loads the categories into the state under their ids and offers selectors for all of them, for
 * one and for a sorted list. The service names the id `_id`, and both the loading and the
 * normalizer rename it to `id`. The sorted list is made from a fresh array, so sorting leaves the
 * state alone, and it is kept until the categories change.
 */
import { createSelector } from '@reduxjs/toolkit';
import { emptyRecord } from '#/core/fallbacks';
import type { ActionFunction } from '#/core/store/actions';
import type { RootState } from '#/core/store/rootState';
import { type Community, SET_COMMUNITIES_ACTION } from './communitiesSlice';
import { yarnixRequest } from './yarnixRequest';

type RawCommunity = Omit<Community, 'id'> & { _id: string };
/**
 * `customAttributes` may be absent here. One that is present replaces the default object whole,
 * not field by field.
 */
export type RawCategory = Omit<RawCommunity, 'customAttributes'> & Partial<Pick<Community, 'customAttributes'>>;

/** Loads the reading community's categories, once. */
export const fetchCommunityInterestsAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  // A failed or empty reply leaves the record empty, so the next call tries again.
  if (Object.keys(getState().communities.interests).length > 0) return;
  const { ok, data } = await yarnixRequest<RawCommunity[]>({ method: 'GET', endpoint: 'api/v0/communities' });
  if (!ok || !data) return;
  const communities = data.map(({ _id, ...community }) => [_id, { id: _id, ...community }]);
  dispatch({ type: SET_COMMUNITIES_ACTION, payload: Object.fromEntries(communities) });
};

/** A category as the app keeps it, with a colour in any case. */
export const normalizeCategoryData = ({ _id, ...community }: RawCategory): Community => ({
  customAttributes: { themeColor: 'ff00ff' },
  ...community,
  id: _id,
});

export const allCommunitiesInterestSelector = ({ communities }: RootState) => communities.interests;

export const communitiesInterestSelector = (state: RootState, { categoryId }: { categoryId: string | number }) =>
  allCommunitiesInterestSelector(state)[categoryId] ?? emptyRecord;

/** All categories by their names. */
export const communitiesInterestsListSelector = createSelector(allCommunitiesInterestSelector, (interests) =>
  Object.values(interests).sort((a, b) => (a.name < b.name ? -1 : 1)),
);

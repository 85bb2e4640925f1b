import { createSelector } from '@reduxjs/toolkit';
import type { ActionFunction } from '#/core/store/actions';
import type { RootState } from '#/core/store/rootState';
import { type Community, SET_COMMUNITIES_ACTION } from './communitiesSlice';
import { yarnixRequest } from './yarnixRequest';

/** Loads the reading community's categories, once. Never fails. */
export const fetchCommunityInterestsAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  if (Object.keys(getState().communities.interests).length > 0) return;
  const { ok, data } = await yarnixRequest({ method: 'GET', endpoint: '/api/v0/communities' });
  if (!ok) return;
  const communities = data as Community[];
  dispatch({
    type: SET_COMMUNITIES_ACTION,
    payload: Object.fromEntries(communities.map((community) => [community.id, community])),
  });
};

/** All categories by their names. */
export const communitiesInterestsListSelector = createSelector(
  ({ communities }: RootState) => communities.interests,
  (interests) => Object.values(interests).sort((a, b) => (a.name < b.name ? -1 : 1)),
);

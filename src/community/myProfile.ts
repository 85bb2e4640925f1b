/*
 * Saves the categories the customer follows, puts what the community then reports into the store,
 * and has the home feed loaded anew. Joining and reading back count as one tracked call. The feed
 * is not waited for: the action is done before it arrives, and a failure there is logged without
 * undoing the saved choice.
 */
import { fetchHomeContentAction } from '#/community/feed/feed';
import { myCommunityIdSelector } from '#/community/selectors';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { ensureNoCallInProgress, makeApiActions } from '#/core/store/requestStatus';
import { homeDiscoveryClearContentSourceAction } from './legacyBooksSlice';
import { setMyFavoriteCommunitiesAction } from './myRelations';
import { yarnixRequest } from './yarnixRequest';

const myFavoriteCommunitiesApiActions = makeApiActions('yarnixMyFavoriteCommunities', 'USER__FAVORITES_COMMUNITIES');

/** Saves the categories that the customer follows and reads them back. Their personal feed follows by itself. */
export const updateMyFavoriteCommunitiesAction =
  (ids: string[]): ActionFunction<Promise<void>> =>
  async (dispatch, getState) => {
    const { debugName } = myFavoriteCommunitiesApiActions;
    // A second save during a running one is dropped, not queued.
    if (!ensureNoCallInProgress(debugName, getState().yarnix.api.myFavoriteCommunities)) return;
    const { ok, data } = await dispatchApiCall(dispatch, myFavoriteCommunitiesApiActions, () => joinCommunities(ids));
    // After a failure the stored categories and the feed stay as they were.
    if (!ok || !data) return;
    // Stores the ids read back, not those sent, so the store follows the community's answer.
    dispatch(setMyFavoriteCommunitiesAction(data.map(({ _id }) => _id)));
    dispatch(homeDiscoveryClearContentSourceAction());
    dispatch(fetchHomeContentAction()).catch((error) =>
      Logger.getInstance().warn(`The personal feed can't be loaded: ${error}`),
    );
  };

async function joinCommunities(ids: string[]) {
  type Communities = { _id: string }[];
  const joined = await yarnixRequest<Communities>({
    method: 'POST',
    endpoint: '/api/v1/communities/batchjoin',
    data: { ids },
  });
  // A failed join is returned as it is, and the reading back is skipped.
  if (!joined.ok) return joined;
  return yarnixRequest<Communities>({
    method: 'GET',
    endpoint: `/api/v0/members/${myCommunityIdSelector()}/joinedcommunities`,
  });
}

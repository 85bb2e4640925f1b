/*
 * Keeps the customer's joined categories in step with the community, and reads those of other
 * members. Replies are cut down to ids before they reach the store. Joining or leaving sends the
 * change, corrects the stored ids once it has succeeded, and then reads the list back. Calls that
 * go through callForFavorites share one request status, which is checked before another starts;
 * readFavorites stands outside that status.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { problemOf } from '#/core/change';
import type { ApiResponse } from '#/core/http/apiResponse';
import { readList } from '#/core/http/records';
import type { Action, ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { ensureNoCallInProgress, makeApiActions } from '#/core/store/requestStatus';
import { checkIsUserLoggedOutToBreakAction } from '#/navigation/globalModals';
import { askCommunity } from '../client/askCommunity';
import { changeInCommunity, refusedWhileClosed } from '../client/changeInCommunity';
import { yarnixRequest } from '../client/yarnixRequest';
import { setMyFavoriteCommunitiesAction } from '../me/myRelations';
import { myCommunityIdSelector, myInterestCommunityIds } from '../me/selectors';
import { SET_USERS_FAVORITE_CATEGORIES } from '../members/usersSlice';
import type { RawCategory } from '../records/category';
import type { Id } from '../records/ids';

// The categories that a member has joined

export const myFavoriteCommunitiesApiActions = makeApiActions(
  'yarnixMyFavoriteCommunities',
  'USER__FAVORITES_COMMUNITIES',
);
const followCommunityApiActions = makeApiActions('followCommunity', 'FOLLOW_COMMUNITY');

export const yarnixGetFavoriteCategories = (uid: string) =>
  askCommunity<RawCategory[]>(`/api/v0/members/${uid}/joinedcommunities`);
const yarnixFollowCategory = (id: Id, method: 'POST' | 'DELETE') =>
  yarnixRequest({ method, endpoint: `/api/v0/communities/${id}/join` });

export const normalizeYarnixFavoriteCommunitiesResponse = (categories: readonly RawCategory[] | null) =>
  readList(categories, ({ _id }) => _id);

/** Those that the community knows of, or null when it can't tell. */
export async function readFavorites(uid = myCommunityIdSelector()) {
  // Without an id no request is made, and the result is the same as for a failed one.
  const { ok, data } = uid ? await yarnixGetFavoriteCategories(uid) : { ok: false, data: null };
  // An empty list means that nothing is joined, null that it isn't known. Callers rely on the
  // difference.
  return ok ? normalizeYarnixFavoriteCommunitiesResponse(data) : null;
}

/** Loads another member's, or else the customer's. */
export const fetchFavoriteCommunitiesAction =
  (uid?: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    // An empty list passes the check below and is stored; only null leaves the store as it was.
    const favoriteCategories = await readFavorites(uid);
    if (!favoriteCategories) return;
    if (uid) dispatch({ type: SET_USERS_FAVORITE_CATEGORIES, payload: { uid, community: { favoriteCategories } } });
    else dispatch(setMyFavoriteCommunitiesAction(favoriteCategories));
  };

/** The next call waits until this one has ended, so it has to, also while the community is closed. */
export const callForFavorites = (dispatch: Dispatch<Action>, call: () => Promise<ApiResponse<RawCategory[]>>) =>
  dispatchApiCall(dispatch, myFavoriteCommunitiesApiActions, async () => refusedWhileClosed(await call()));

export const fetchMyFavoriteCommunitiesAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  const { debugName } = myFavoriteCommunitiesApiActions;
  const uid = myCommunityIdSelector();
  // Ends without a word when another call under the same status is running, or when there is no
  // community id to ask for.
  if (!ensureNoCallInProgress(debugName, getState().yarnix.api.myFavoriteCommunities) || !uid) return;
  const { ok, data } = await callForFavorites(dispatch, () => yarnixGetFavoriteCategories(uid));
  if (ok) dispatch(setMyFavoriteCommunitiesAction(normalizeYarnixFavoriteCommunitiesResponse(data)));
};

/** An id may come as a text where the community has sent a number. */
export const includesCategory = (favorites: readonly Id[], id: Id) =>
  favorites.some((favorite) => String(favorite) === String(id));

/** Joins a category, or leaves it. Gives what went wrong, if anything did. A guest is asked to sign in instead. */
export const followCommunityAction =
  (id: Id): ActionFunction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    if (dispatch(checkIsUserLoggedOutToBreakAction())) return;
    // A function and not a value, because the store has to be read again after the request.
    const favorites = () => myInterestCommunityIds(getState());
    // Fixed before the request: it chooses between DELETE and POST, and is what hasHappened
    // compares with.
    const isJoined = includesCategory(favorites(), id);
    const follow = () => yarnixFollowCategory(id, isJoined ? 'DELETE' : 'POST');
    const outcome = await changeInCommunity(() => dispatchApiCall(dispatch, followCommunityApiActions, follow), {
      async hasHappened() {
        const known = await readFavorites();
        // True once membership has flipped: for a category that was joined, a list without it
        // gives false !== true. Undefined stands for a list that couldn't be read.
        return known ? includesCategory(known, id) !== isJoined : undefined;
      },
    });
    if (outcome.kind === 'done') {
      // Drops the id in either form, so joining can't list it twice. With [3, 7] stored and '7' to
      // leave, [3] remains.
      const others = favorites().filter((favorite) => !includesCategory([id], favorite));
      dispatch(setMyFavoriteCommunitiesAction(isJoined ? others : [...others, id]));
      // If this read fails or is skipped, the ids set just above stay.
      await dispatch(fetchMyFavoriteCommunitiesAction());
    }
    return problemOf(outcome);
  };

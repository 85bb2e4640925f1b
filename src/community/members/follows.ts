/*
 * Loads the lists of a member's followers and of those the member follows, 20 at a time, and puts
 * each page that arrives into the store. loadersOf builds a first-page and a next-page operation
 * for one direction; both ask startOfPage whether a page is due and leave the request to loadPage.
 * Calls for a first page that find one under way share its promise through underWay, keyed by
 * direction and uid.
 */
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { makeApiActionsWithIdPayloadMaker, RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { type PageResult, resultOf } from '../pageResult';
import { pagings, startOfPage } from '../paging';
import { normalizeMembers, type RawMember } from '../records/member';
import { userFollowersApiRequestStatusSelector, userFollowingApiRequestStatusSelector } from '../selectors';
import { yarnixRequest } from '../yarnixRequest';
import {
  SET_MORE_USER_FOLLOWERS,
  SET_MORE_USER_FOLLOWING,
  SET_USER_FOLLOWERS,
  SET_USER_FOLLOWING,
} from './followLists';

const MEMBERS_PER_PAGE = 20;

/**
 * The keys serve as the last path segment of the request and as the name of the list under
 * listings.users, so they can't be renamed here alone.
 */
const directions = {
  followers: {
    apiActions: makeApiActionsWithIdPayloadMaker('userFollowersList', 'USER__FOLLOWERS'),
    statusSelector: userFollowersApiRequestStatusSelector,
    types: { first: SET_USER_FOLLOWERS, next: SET_MORE_USER_FOLLOWERS },
  },
  following: {
    apiActions: makeApiActionsWithIdPayloadMaker('userFollowingList', 'USER__FOLLOWING'),
    statusSelector: userFollowingApiRequestStatusSelector,
    types: { first: SET_USER_FOLLOWING, next: SET_MORE_USER_FOLLOWING },
  },
};

type Direction = keyof typeof directions;

/** Who asks for a list that is on its way waits for the same reply. */
const underWay = new Map<string, Promise<PageResult>>();

/** Makes the operations that load, page by page, who follows a member or whom a member follows. */
function loadersOf(direction: Direction) {
  // Gives the offset to load from, or null when no page is to be asked for now.
  const startOf = (wanted: 'first' | 'next', uid: string, state: RootState) => {
    const isLoading = directions[direction].statusSelector(state, { uid }) === RequestStatus.FETCHING;
    return startOfPage(wanted, state.listings.users[direction][uid], isLoading, pagings.follows);
  };

  const first =
    (uid: string): ActionFunction<Promise<PageResult>> =>
    async (dispatch, getState) => {
      const list = `${direction} ${uid}`;
      // Only null matters here: a first page is loaded from 0 whatever offset comes back.
      if (startOf('first', uid, getState()) === null) {
        // Without a reply to wait for, the former request was left open by a community that is closed.
        return underWay.get(list) ?? 'closed';
      }
      // The finally callback can't run before the current code has finished, so the entry is set
      // below before it is deleted.
      const page = dispatch(loadPage(direction, 'first', uid, 0)).finally(() => underWay.delete(list));
      underWay.set(list, page);
      return page;
    };

  const next =
    (uid: string): ActionFunction<Promise<PageResult | undefined>> =>
    async (dispatch, getState) => {
      const from = startOf('next', uid, getState());
      // Undefined tells the caller that nothing was asked.
      return from === null ? undefined : dispatch(loadPage(direction, 'next', uid, from));
    };
  return [first, next] as const;
}

const loadPage =
  (direction: Direction, wanted: 'first' | 'next', uid: string, from: number): ActionFunction<Promise<PageResult>> =>
  async (dispatch) => {
    const { apiActions, types } = directions[direction];
    const reply = await dispatchApiCall(dispatch, apiActions(uid), () =>
      yarnixRequest<RawMember[]>({
        method: 'GET',
        endpoint: `api/v0/members/${uid}/${direction}`,
        params: { from, limit: MEMBERS_PER_PAGE },
      }),
    );
    // A failed reply leaves the list in the store as it was.
    if (reply.ok) dispatch({ type: types[wanted], payload: { uid, ...normalizeMembers(reply.data) } });
    return resultOf(reply);
  };

export const [fetchUserFollowersAction, fetchMoreUserFollowersAction] = loadersOf('followers');
export const [fetchUserFollowingAction, fetchMoreUserFollowingAction] = loadersOf('following');

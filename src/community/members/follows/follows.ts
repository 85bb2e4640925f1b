/*
 * Loads the two lists of members around a member, followers and followed, page by page. pageLoader
 * makes four actions that share one path: ask startOfPage where to begin, request that page, store
 * the members if the reply is ok and return the outcome. latestPages remembers the last promise
 * per list, so a call for the first page that can't start one gets the result of the page before
 * it.
 */
import { startOfPage } from '#/core/pagedList';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { makeApiActionsWithIdPayloadMaker, RequestStatus } from '#/core/store/requestStatus';
import { askCommunity } from '../../client/askCommunity';
import { type PageResult, resultOf } from '../../client/pageResult';
import { pagings } from '../../lists/paging';
import { normalizeMembers, type RawMember } from '../../records/member';
import { userFollowersApiRequestStatusSelector, userFollowingApiRequestStatusSelector } from '../selectors';
import {
  SET_MORE_USER_FOLLOWERS,
  SET_MORE_USER_FOLLOWING,
  SET_USER_FOLLOWERS,
  SET_USER_FOLLOWING,
} from './followLists';

const MEMBERS_PER_PAGE = 20;

/**
 * skip is the number of entries to pass over, sent to the community as from.
 */
type Page = { uid: string; skip: number };

const fetchFollowers = ({ uid, skip }: Page) =>
  askCommunity<RawMember[]>(`api/v0/members/${uid}/followers`, { from: skip, limit: MEMBERS_PER_PAGE });
const fetchFollowing = ({ uid, skip }: Page) =>
  askCommunity<RawMember[]>(`api/v0/members/${uid}/following`, { from: skip, limit: MEMBERS_PER_PAGE });

/** Who follows a member, and whom a member follows. */
const lists = {
  followers: {
    fetchPage: fetchFollowers,
    apiActions: makeApiActionsWithIdPayloadMaker('userFollowersList', 'USER__FOLLOWERS'),
    statusSelector: userFollowersApiRequestStatusSelector,
    types: { first: SET_USER_FOLLOWERS, next: SET_MORE_USER_FOLLOWERS },
  },
  following: {
    fetchPage: fetchFollowing,
    apiActions: makeApiActionsWithIdPayloadMaker('userFollowingList', 'USER__FOLLOWING'),
    statusSelector: userFollowingApiRequestStatusSelector,
    types: { first: SET_USER_FOLLOWING, next: SET_MORE_USER_FOLLOWING },
  },
};

/** The latest page of each list, there or on its way. */
const latestPages = new Map<string, Promise<PageResult>>();

/** Makes the operation that loads the first or the next page of such a list. */
const pageLoader =
  (name: keyof typeof lists, which: 'first' | 'next') =>
  (uid: string): ActionFunction<Promise<PageResult | undefined>> =>
  async (dispatch, getState) => {
    const { fetchPage, apiActions, statusSelector, types } = lists[name];
    const state = getState();
    const isLoading = statusSelector(state, { uid }) === RequestStatus.FETCHING;
    // null means that no page is to be fetched now; 0 is a real offset, so the check below
    // compares with null.
    const skip = startOfPage(which, state.listings.users[name][uid], isLoading, pagings.follows);
    // The list's name is part of the key, as both lists of one uid can be loading at once.
    const key = `${name} ${uid}`;
    // Who wants a list that is on its way waits for the same reply. A closed community has left its status open.
    if (skip === null) return which === 'first' ? latestPages.get(key) : undefined;

    const load = async () => {
      const reply = await dispatchApiCall(dispatch, apiActions(uid), () => fetchPage({ uid, skip }));
      // A reply that isn't ok leaves the stored list alone, and the caller learns of it from
      // resultOf.
      if (reply.ok) dispatch({ type: types[which], payload: { uid, ...normalizeMembers(reply.data) } });
      return resultOf(reply);
    };
    const page = load();
    // Set without an await after load() has begun, so a second caller can't slip in between.
    // Entries stay once settled: a later first call to a closed community is answered from here.
    latestPages.set(key, page);
    return page;
  };

export const fetchUserFollowersAction = pageLoader('followers', 'first');
export const fetchMoreUserFollowersAction = pageLoader('followers', 'next');
export const fetchUserFollowingAction = pageLoader('following', 'first');
export const fetchMoreUserFollowingAction = pageLoader('following', 'next');

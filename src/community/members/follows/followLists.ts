/*
 * Keeps, for each member whose followers or followed members were loaded, the paged list of ids.
 * One factory builds both reducers; a first page replaces that member's list, a further one is
 * joined to it. The members in the payload aren't used here, only uid and ids.
 */
import { firstPage, type PagedList, withNextPage } from '#/core/pagedList';
import { makeReducer } from '#/core/store/makeReducer';
import { pagings } from '../../lists/paging';
import type { MembersById } from '../../records/member';

/**
 * The four types must differ, or one reducer would take the other's pages.
 */
export const SET_USER_FOLLOWERS = 'USER__FOLLOWERS_SET';
export const SET_MORE_USER_FOLLOWERS = 'SET_MORE_FOLLOWERS_SET';
export const SET_USER_FOLLOWING = 'USER__FOLLOWING_SET';
export const SET_MORE_USER_FOLLOWING = 'SET_MORE_FOLLOWING_SET';

/** Members on one page of somebody's list. */
export type FollowPage = { /** Whose list it is. */ uid: string; ids: string[]; members: MembersById };

/** The ids of members, by the member whose list it is. */
const followLists = (first: string, more: string) =>
  makeReducer<Record<string, PagedList>>(
    {},
    {
      [first]: (lists, { uid, ids }: FollowPage) => ({ ...lists, [uid]: firstPage(ids, pagings.follows) }),
      [more]: (lists, { uid, ids }: FollowPage) => ({
        ...lists,
        [uid]: withNextPage(lists[uid], ids, pagings.follows),
      }),
    },
  );

export const followers = followLists(SET_USER_FOLLOWERS, SET_MORE_USER_FOLLOWERS);
export const following = followLists(SET_USER_FOLLOWING, SET_MORE_USER_FOLLOWING);

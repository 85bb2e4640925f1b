/*
 * Keeps the paged lists of members' posts in one record, with a separate entry for each
 * combination of member, order and category. A first page replaces the entry under its key, and a
 * further page is joined to what is already there, so both must be dispatched with the same key.
 */
import { firstPage, type PagedList, withNextPage } from '#/core/pagedList';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { pagings } from '../../lists/paging';
import type { MemberPost } from '../../records/memberPost';

const SET_USER_POSTS_LIST_ACTION = 'SET_USER_POST_LIST_ACTION';
const SET_MORE_USER_POSTS_LIST_ACTION = 'SET_MORE_USER_POSTS_LIST_ACTION';

/** `filter` names the list: see `postListKey`. */
type Page = { filter: string; list: readonly MemberPost[]; from?: number };

export const setUserPostsAction = createAction<Page>(SET_USER_POSTS_LIST_ACTION);
export const setMoreUserPostsAction = createAction<Page>(SET_MORE_USER_POSTS_LIST_ACTION);

export type PostList = {
  uid: string;
  sort: string /** Only the posts in this category. */;
  categoryId?: string | number;
};

/**
 * A missing category adds no part: member `u1` sorted by `new` gives `u1-new`, and with category 7
 * `u1-new-7`.
 */
export const postListKey = ({ uid, sort, categoryId }: PostList) => [uid, sort, categoryId ?? []].flat().join('-');

/** What members have asked, answered and agreed with. */
export const userPostsList = makeReducer<Record<string, PagedList<MemberPost>>>(
  {},
  {
    [SET_USER_POSTS_LIST_ACTION]: (lists, { filter, list }: Page) => ({
      ...lists,
      [filter]: firstPage(list, pagings.memberPosts),
    }),
    [SET_MORE_USER_POSTS_LIST_ACTION]: (lists, { filter, list, from }: Page) => ({
      ...lists,
      [filter]: withNextPage(lists[filter], list, pagings.memberPosts, from),
    }),
  },
);

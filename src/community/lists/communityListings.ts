/*
 * Combines the paged lists of questions, books and members into three reducers. The lists handled
 * here hold only ids or EANs, not the records themselves. Each has one action that starts it with
 * a first page and another that adds a next page. Several lists share a record, under a category's
 * filter or a book list's name, and a change to one leaves the others untouched.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { firstPage, type PagedList, withNextPage } from '#/core/pagedList';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { pagelynLocker } from '#/library/pagelynLocker';
import { followers, following } from '../members/follows/followLists';
import { userPostsList } from '../members/posts/postLists';
import type { Answer } from '../records/answer';
import type { Id } from '../records/ids';
import type { Question } from '../records/question';
import { pagings } from './paging';

/**
 * Adds the three reducers' states to the type of the listings, derived from the reducers so that
 * the two cannot drift apart.
 */
declare module '#/core/store/rootState' {
  interface Listings {
    communityLists: ReturnType<typeof communityListsReducer>;
    bookLists: ReturnType<typeof bookListsReducer>;
    users: ReturnType<typeof userListsReducer>;
  }
}

type Lists = Record<string, PagedList>;

// Questions, by category and in the feed of all

export const SET_CATEGORY_QUESTION_IDS_ACTION = 'SET_CATEGORY_QUESTION_IDS_ACTION';
export const SET_MORE_CATEGORY_QUESTION_IDS_ACTION = 'SET_MORE_CATEGORY_QUESTION_IDS_ACTION';
export const SET_HOME_FEED_ACTION = 'SET_HOME_FEED_ACTION';
export const SET_MORE_HOME_FEED_ACTION = 'SET_MORE_HOME_FEED_ACTION';

/** `from` tells where a next page begins. */
type QuestionIds = { ids: string[]; from?: number };
/** `filter` names the list: see `categoryListKey`. */
type CategoryQuestionIds = QuestionIds & { filter: string };

export const setCategoryQuestionIdsAction = createAction<CategoryQuestionIds>(SET_CATEGORY_QUESTION_IDS_ACTION);
export const setMoreCategoryQuestionsIdsAction = createAction<CategoryQuestionIds>(
  SET_MORE_CATEGORY_QUESTION_IDS_ACTION,
);

/**
 * Questions and answers travel in the same payload as the ids, but `homeQuestionsList` takes only
 * the ids and `from`.
 */
type HomeFeedPage = QuestionIds & { questions: Record<Id, Question>; answers: Record<Id, Answer> };
export const setHomeFeedAction = createAction<HomeFeedPage>(SET_HOME_FEED_ACTION);
export const setMoreHomeFeedAction = createAction<HomeFeedPage>(SET_MORE_HOME_FEED_ACTION);

/**
 * The starting value of the home feed and what a reset book list becomes. It claims no further
 * pages, so an empty list does not ask for more.
 */
const nothingYet: PagedList = { ids: [], skip: 0, canLoadMore: false };

export const communityListsReducer = combineReducers({
  categoryQuestionsList: makeReducer<Lists>(
    {},
    {
      // Starts the list again: ids already under this filter are dropped, not added to.
      [SET_CATEGORY_QUESTION_IDS_ACTION]: (lists, { filter, ids }: CategoryQuestionIds) => ({
        ...lists,
        [filter]: firstPage(ids, pagings.questionFeed),
      }),
      // `lists[filter]` is undefined if no first page was set for this filter, and `withNextPage`
      // is then given undefined as the list.
      [SET_MORE_CATEGORY_QUESTION_IDS_ACTION]: (lists, { filter, ids, from }: CategoryQuestionIds) => ({
        ...lists,
        [filter]: withNextPage(lists[filter], ids, pagings.questionFeed, from),
      }),
    },
  ),
  homeQuestionsList: makeReducer<PagedList>(nothingYet, {
    // The former feed is ignored, so loading it afresh leaves no old ids behind.
    [SET_HOME_FEED_ACTION]: (_, { ids }: QuestionIds) => firstPage(ids, pagings.questionFeed),
    [SET_MORE_HOME_FEED_ACTION]: (list, { ids, from }: QuestionIds) =>
      withNextPage(list, ids, pagings.questionFeed, from),
  }),
  userPostsList,
});

// Books, by the name of their list

export const SET_BOOKS_EAN_LIST_ACTION = 'SET_BOOKS_EAN_LIST_ACTION';
export const SET_MORE_BOOKS_EAN_LIST_ACTION = 'SET_MORE_BOOKS_EAN_LIST_ACTION';
export const RESET_BOOKS_EAN_LIST_ACTION = 'RESET_BOOKS_EAN_LIST_ACTION';

/** A list is named by `BookEANListName`. What was found for a question says for which. */
export type BookListName = { name: string; questionId?: Id };
export type NamedBookList = BookListName & { eans: string[]; from?: number };

export const setBooksEANListAction = createAction<NamedBookList>(SET_BOOKS_EAN_LIST_ACTION);
export const setMoreBooksEANListAction = createAction<NamedBookList>(SET_MORE_BOOKS_EAN_LIST_ACTION);
export const resetBooksEANListAction = createAction<BookListName>(RESET_BOOKS_EAN_LIST_ACTION);

export const bookListsReducer = combineReducers({
  bookEANList: makeReducer<Lists>(
    {},
    {
      // Only `name` picks the list, and `questionId` is not read here. Results for a second
      // question therefore replace those of the first under the same name.
      [SET_BOOKS_EAN_LIST_ACTION]: (lists, { name, eans }: NamedBookList) => ({
        ...lists,
        [name]: firstPage(eans, pagings.questionBooks),
      }),
      // Pages are measured by `questionBooks`, as for the first page. Both have to use the same
      // paging, or the next page would not follow on from the first.
      [SET_MORE_BOOKS_EAN_LIST_ACTION]: (lists, { name, eans, from }: NamedBookList) => ({
        ...lists,
        [name]: withNextPage(lists[name], eans, pagings.questionBooks, from),
      }),
      // The name stays in the record with an empty list, so a reader finds a list without entries
      // and not undefined.
      [RESET_BOOKS_EAN_LIST_ACTION]: (lists, { name }: BookListName) => ({ ...lists, [name]: nothingYet }),
    },
  ),
});

// Members

export const userListsReducer = combineReducers({
  followers,
  following,
  pagelynLocker,
});

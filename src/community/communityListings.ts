/*
 * Keeps lists of ids, and members' libraries, apart from the records that the ids stand for. The
 * book lists handle two actions, set and reset; either one replaces the whole list of that name
 * and leaves the others alone.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';

declare module '#/core/store/rootState' {
  interface Listings {
    communityLists: ReturnType<typeof communityListsReducer>;
    bookLists: ReturnType<typeof bookListsReducer>;
    users: ReturnType<typeof userListsReducer>;
  }
}

type IdList = { ids: string[] };
type BookList = IdList & { /** Where the next page begins. */ skip: number; canLoadMore: boolean };

export const SET_BOOKS_EAN_LIST_ACTION = 'SET_BOOKS_EAN_LIST_ACTION';
export const RESET_BOOKS_EAN_LIST_ACTION = 'RESET_BOOKS_EAN_LIST_ACTION';

/** A list is named by `BookEANListName`. What was found for a question says for which. */
export type BookListName = { name: string; questionId?: string };
export type NamedBookList = BookListName & { eans: string[] };

export const setBooksEANListAction = createAction<NamedBookList>(SET_BOOKS_EAN_LIST_ACTION);
export const resetBooksEANListAction = createAction<BookListName>(RESET_BOOKS_EAN_LIST_ACTION);

/**
 * One reducer serves four lists. That works because it holds no state of its own:
 * `combineReducers` hands it the part under each key.
 */
const idLists = makeReducer<Record<string, IdList>>({});

export const communityListsReducer = combineReducers({
  categoryQuestionsList: idLists,
  homeQuestionsList: makeReducer<IdList>({ ids: [] }),
  userPostsList: idLists,
});

export const bookListsReducer = combineReducers({
  bookEANList: makeReducer<Record<string, BookList>>(
    {},
    {
      // The next page begins after what is there: three EANs give a `skip` of 3. The key is the
      // name alone, so a list for another question under the same name takes this one's place.
      [SET_BOOKS_EAN_LIST_ACTION]: (lists, { name, eans }: NamedBookList) => ({
        ...lists,
        [name]: { ids: eans, skip: eans.length, canLoadMore: true },
      }),
      // The entry stays, emptied, and `canLoadMore` is false because there is no list to go on
      // with.
      [RESET_BOOKS_EAN_LIST_ACTION]: (lists, { name }: BookListName) => ({
        ...lists,
        [name]: { ids: [], skip: 0, canLoadMore: false },
      }),
    },
  ),
});

export const userListsReducer = combineReducers({
  followers: idLists,
  following: idLists,
  /** Each member's library on the e-reader. */
  pagelynLocker: makeReducer<Record<string, { workId: string }[]>>({}),
});

/*
 * Keeps one record of books by EAN, beside lists and records that refer to them. Books arrive by
 * their own action or along with search results and are added to those already there, so none is
 * removed here. A book that comes again replaces the former one whole. The other keys are given a
 * starting value and no handlers.
 */
import { combineReducers } from '@reduxjs/toolkit';
import type { BookModel } from '#/catalog/bookModel';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { SET_SEARCH_MORE_RESULTS, SET_SEARCH_RESULTS } from './searchListings';

declare module '#/core/store/rootState' {
  interface RootState {
    _legacybooks: ReturnType<typeof _legacybooks>;
  }
}

type BooksByEan = Record<string, BookModel>;
type Eans = string[];

export const SET_BOOKS_ACTION = 'SET_BOOKS_ACTION';
export const setBooksAction = createAction<BooksByEan>(SET_BOOKS_ACTION);

/**
 * Search results carry their books in a field of the payload. If it is absent, spreading undefined
 * adds nothing.
 */
const withBooks = (known: BooksByEan, { books }: { books?: BooksByEan }) => ({ ...known, ...books });

/** The books that the community, the former home page and the library show, and their lists of EANs. */
export const _legacybooks = combineReducers({
  booksList: makeReducer<BooksByEan>(
    {},
    {
      [SET_BOOKS_ACTION]: (known, books: BooksByEan) => ({ ...known, ...books }),
      [SET_SEARCH_RESULTS]: withBooks,
      [SET_SEARCH_MORE_RESULTS]: withBooks,
    },
  ),
  bookToAnswer: makeReducer<Record<string, Record<string, object>>>({}),
  bookToCategory: makeReducer<Record<string, Record<string, object>>>({}),
  bookToQuestionSearchResults: makeReducer<Record<string, object[]>>({}),
  booksByInterest: makeReducer<Record<string, Record<string, Eans>>>({}),
  booksByContent: makeReducer<Record<string, Eans>>({}),
  featuredRecommendations: makeReducer<Eans>([]),
  bookRecommendations: makeReducer<Record<string, Eans>>({}),
});

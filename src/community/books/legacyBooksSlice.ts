/*
 * Holds the store's books by EAN next to several lists that name books by EAN alone, so a list and
 * the book's details can arrive separately. Actions declared here fill the lists, while actions of
 * search, notifications, profiles and library also add books they bring along. Lists chosen for
 * the customer share a wrapper that empties them when the choice is outdated. The reducers return
 * new objects when they change something, and several hand back the same one when an action
 * doesn't concern them.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { BookEANListName, type BookModel } from '#/catalog/bookModel';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { USER_SESSION_ESTABLISHED } from '#/customer/session/sessionActions';
import type { LoggedInPayload } from '#/customer/session/sessionPayloads';
import {
  COLLECTIONS_SET_FOR_LOCAL_USER,
  COLLECTIONS_SET_FOR_YARNIX_USER,
  SET_MY_NODE_PROFILE,
  SET_USER_PAGELYN_LIBRARY,
} from '#/library/libraryActions';
import {
  type BookListName,
  type NamedBookList,
  RESET_BOOKS_EAN_LIST_ACTION,
  SET_BOOKS_EAN_LIST_ACTION,
} from '../lists/communityListings';
import { SET_NOTIFICATIONS_DATA } from '../members/notifications';
import { SET_YARNIX_USER_NODE_PROFILE } from '../members/usersSlice';
import { DELETE_ANSWER_ACTION, SET_ANSWERS_AND_BOOKS_ACTOIN } from '../questions/communitiesSlice';
import type { Id } from '../records/ids';
import { SET_SEARCH_MORE_RESULTS, SET_SEARCH_RESULTS } from '../search/searchListings';

/**
 * Adds this slice to the shared state type. The type is taken from the reducers, so a changed list
 * shows up in selectors without editing anything here.
 */
declare module '#/core/store/rootState' {
  interface RootState {
    _legacybooks: ReturnType<typeof _legacybooks>;
  }
}

type BooksByEan = Record<string, BookModel>;
type Eans = string[];
/** By the name of their content. */
type BookLists = Record<string, Eans>;
/**
 * From a book to the id of the answer that recommends it. A book can thus point to one answer per
 * question, and a later entry for it replaces the earlier.
 */
type BookToAnswer = Record<string, Id>;
type BooksOfCategory = { interestId: Id; bookToAnswer?: BookToAnswer };
type BookRecommendations = { /** The book that they go with. */ ean: string; books: Eans };

export const SET_BOOKS_ACTION = 'SET_BOOKS_ACTION';
const SET_BOOKS_TO_ANSWER_ACTION = 'SET_BOOKS_TO_ANSWER_ACTION';
const RESET_BOOKS_TO_ANSWER_ACTION = 'RESET_BOOKS_TO_ANSWER_ACTION';
const SET_BOOKS_TO_CATEGORY_ACTION = 'SET_BOOKS_TO_CATEGORY_ACTION';
const RESET_BOOKS_TO_CATEGORY_ACTION = 'RESET_BOOKS_TO_CATEGORY_ACTION';
const SET_BOOKS_BY_INTEREST_ACTION = 'SET_BOOKS_BY_INTEREST_ACTION';
const SET_BOOKS_BY_CONTENT_ACTION = 'SET_BOOKS_BY_CONTENT_ACTION';
const SET_FEATURED_RECOMMENDATIONS_ACTION = 'SET_FEATURED_RECOMMENDATIONS_ACTION';
const SET_BOOK_RECOMMENDATIONS_ACTION = 'SET_BOOK_RECOMMENDATIONS_ACTION';
const FILTER_FEATURE_RECOMMENDATIONS = 'FILTER_FEATURE_RECOMMENDATIONS';
const RESTORE_FEATURE_RECOMMENDATIONS = 'RESTORE_FEATURE_RECOMMENDATIONS';
const HOME_DISCOVERY_CLEAR_CONTENT_SOURCE = 'HOME__DISCOVERY_CLEAR_CONTENT_SOURCE';

export const setBooksAction = createAction<BooksByEan>(SET_BOOKS_ACTION);
export const setBooksToAnswerAction = createAction<{ questionId: Id; bookToAnswerList: BookToAnswer }>(
  SET_BOOKS_TO_ANSWER_ACTION,
);
/** @public */ export const resetBooksToAnswerAction = createAction<{ questionId: Id }>(RESET_BOOKS_TO_ANSWER_ACTION);
export const setBooksToCategoryAction = createAction<BooksOfCategory>(SET_BOOKS_TO_CATEGORY_ACTION);
/** @public */ export const resetBooksToCategoryAction = createAction<{ interestId: Id }>(
  RESET_BOOKS_TO_CATEGORY_ACTION,
);
/**
 * Two levels: by interest, then by name of content. The merge works on the upper level, so new
 * lists for an interest replace all its former ones.
 */
export const setBooksByInterestAction = createAction<Record<string, BookLists>>(SET_BOOKS_BY_INTEREST_ACTION);
export const setBooksByContentAction = createAction<BookLists>(SET_BOOKS_BY_CONTENT_ACTION);
export const setFeaturedRecommendationsAction = createAction<Eans>(SET_FEATURED_RECOMMENDATIONS_ACTION);
export const setBookRecommendationsAction = createAction<BookRecommendations>(SET_BOOK_RECOMMENDATIONS_ACTION);
/** The customer isn't interested in a book. */
export const filterFeatureRecommendationsAction = createAction<string>(FILTER_FEATURE_RECOMMENDATIONS);
/** They may see these books again. */
export const restoreFeatureRecommendationsActions = createAction<Eans>(RESTORE_FEATURE_RECOMMENDATIONS);
/** What was chosen for the customer no longer fits: their interests have changed. */
export const homeDiscoveryClearContentSourceAction = createAction(HOME_DISCOVERY_CLEAR_CONTENT_SOURCE);

/** What may bring books along. */
const BRINGING_BOOKS = [
  SET_ANSWERS_AND_BOOKS_ACTOIN,
  SET_SEARCH_RESULTS,
  SET_SEARCH_MORE_RESULTS,
  SET_NOTIFICATIONS_DATA,
  SET_YARNIX_USER_NODE_PROFILE,
  SET_USER_PAGELYN_LIBRARY,
  SET_MY_NODE_PROFILE,
  COLLECTIONS_SET_FOR_YARNIX_USER,
  COLLECTIONS_SET_FOR_LOCAL_USER,
  'BOOK__RECOMMENDED_BOOKS_SET',
];
/**
 * Without books in the payload the known object itself is returned, so the book list doesn't count
 * as changed. Otherwise a book that comes again replaces the stored one whole.
 */
const withBooks = (known: BooksByEan, { books }: { books?: BooksByEan }) => (books ? { ...known, ...books } : known);

/**
 * The payload is typed `never` so that handlers with different payload types fit into one record.
 */
type Changes<Lists> = Record<string, (lists: Lists, payload: never) => Lists>;

/** Lists that were chosen for the customer. They go when the choice no longer fits, and with each sign-in. */
const chosenLists = <Lists>(none: Lists, changes: Changes<Lists>) =>
  makeReducer<Lists>(none, {
    ...changes,
    // Stands after the spread, as does the handler below, so a list can't override these two
    // resets with its own changes.
    [HOME_DISCOVERY_CLEAR_CONTENT_SOURCE]: () => none,
    // A session without `nodeJs` in its payload leaves the lists alone.
    [USER_SESSION_ESTABLISHED]: (lists, { nodeJs }: LoggedInPayload) => (nodeJs ? none : lists),
  });

/**
 * Merges one level deep: `{ a: [1], b: [2] }` with `{ a: [3] }` gives `{ a: [3], b: [2] }`. Lists
 * under the same key aren't joined.
 */
const merged = <Lists>(lists: Lists, more: Lists) => ({ ...lists, ...more });

/** The books that the community, the personal feed and the library show, and their lists of EANs. */
export const _legacybooks = combineReducers({
  booksList: makeReducer<BooksByEan>(
    {},
    {
      [SET_BOOKS_ACTION]: merged<BooksByEan>,
      ...Object.fromEntries(BRINGING_BOOKS.map((type) => [type, withBooks])),
    },
  ),
  /** By question: which answer recommends which book. */
  bookToAnswer: makeReducer<Record<Id, BookToAnswer>>(
    {},
    {
      // Keeps other questions and this question's earlier books. A question not known yet starts
      // from nothing, as spreading undefined adds no keys.
      [SET_BOOKS_TO_ANSWER_ACTION]: (
        known,
        { questionId, bookToAnswerList }: { questionId: Id; bookToAnswerList: BookToAnswer },
      ) => ({ ...known, [questionId]: { ...known[questionId], ...bookToAnswerList } }),
      [RESET_BOOKS_TO_ANSWER_ACTION]: (known, { questionId }: { questionId: Id }) => ({ ...known, [questionId]: {} }),
      // Looks through the values, since the answer's id is not the key. From `{ ean1: 'x', ean2:
      // 'y' }`, deleting answer 'x' leaves `{ ean2: 'y' }`.
      [DELETE_ANSWER_ACTION]: (known, { questionId, answerId }: { questionId: Id; answerId: Id }) => {
        const books = known[questionId];
        if (!books) return known;
        const others = Object.entries(books).filter(([, id]) => id !== answerId);
        return { ...known, [questionId]: Object.fromEntries(others) };
      },
    },
  ),
  bookToCategory: makeReducer<Record<Id, BookToAnswer | undefined>>(
    {},
    {
      // Replaces the category's books instead of adding to them, unlike the action for questions.
      // Without `bookToAnswer` the entry becomes undefined, which the state's type allows for.
      [SET_BOOKS_TO_CATEGORY_ACTION]: (known, { interestId, bookToAnswer }: BooksOfCategory) => ({
        ...known,
        [interestId]: bookToAnswer,
      }),
      [RESET_BOOKS_TO_CATEGORY_ACTION]: (known, { interestId }: BooksOfCategory) => ({ ...known, [interestId]: {} }),
    },
  ),
  /** What was found for an answer, by question. */
  bookToQuestionSearchResults: makeReducer<Record<string, Eans>>(
    {},
    {
      // The action also serves lists with other names; here only search results that belong to a
      // question count.
      [SET_BOOKS_EAN_LIST_ACTION]: (found, { name, questionId, eans }: NamedBookList) =>
        name === BookEANListName.SEARCH_RESULT && questionId ? { ...found, [questionId]: eans } : found,
      [RESET_BOOKS_EAN_LIST_ACTION]: (found, { name, questionId = '' }: BookListName) => {
        if (name !== BookEANListName.SEARCH_RESULT) return found;
        // Copies all entries but this question's, so the old state stays untouched.
        const { [questionId]: _, ...others } = found;
        return others;
      },
    },
  ),
  booksByInterest: chosenLists<Record<string, BookLists>>({}, { [SET_BOOKS_BY_INTEREST_ACTION]: merged }),
  booksByContent: chosenLists<BookLists>({}, { [SET_BOOKS_BY_CONTENT_ACTION]: merged }),
  featuredRecommendations: chosenLists<Eans>([], {
    [SET_FEATURED_RECOMMENDATIONS_ACTION]: (_, eans: Eans) => eans,
    [FILTER_FEATURE_RECOMMENDATIONS]: (eans, unwanted: string) => eans.filter((ean) => ean !== unwanted),
    // Restored books go to the end, not to their former place, and one still listed isn't doubled:
    // `[a, b]` with `[b, c]` gives `[a, b, c]`.
    [RESTORE_FEATURE_RECOMMENDATIONS]: (eans, restored: Eans) => [...new Set([...eans, ...restored])],
  }),
  bookRecommendations: chosenLists<BookLists>(
    {},
    {
      // Replaces what was recommended with this one book; the lists of other books stay.
      [SET_BOOK_RECOMMENDATIONS_ACTION]: (known, { ean, books }: BookRecommendations) => ({ ...known, [ean]: books }),
    },
  ),
});

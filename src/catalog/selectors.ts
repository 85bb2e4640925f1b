import { createSelector } from '@reduxjs/toolkit';
import { emptyList, emptyRecord } from '#/core/fallbacks';
import type { RootState } from '#/core/store/rootState';
import { useCustomer } from '#/customer/customer';
import { BookEANListName, type BookModel } from './bookModel';

// Lists in the store name products by their numbers; these give the products.

type Eans = { eans: readonly string[] };
type Ean = { ean: string };
type BooksByEan = Record<string, BookModel>;

const knownBooks = ({ _legacybooks }: RootState): Partial<BooksByEan> => _legacybooks.booksList;

/** A product that isn't known leaves a gap. */
export const booksListSelector = (state: RootState, { eans }: Eans): readonly (BookModel | undefined)[] =>
  eans.length > 0 ? eans.map((ean) => knownBooks(state)[ean]) : emptyList;

/** A product that isn't known stands by its number. */
export const booksOrEanListSelector = (state: RootState, { eans }: Eans): readonly (BookModel | string)[] =>
  eans.length > 0 ? eans.map((ean) => knownBooks(state)[ean] ?? ean) : emptyList;

export const bookSelector = (state: RootState, { ean }: Ean): Partial<BookModel> =>
  knownBooks(state)[ean] ?? emptyRecord;

export const workIdFromEanSelector = (state: RootState, { ean }: Ean) => bookSelector(state, { ean }).workId;

/** Makes a selector of its own for each screen: it gives the same record until a product or the list changes. */
export const booksDetailsSelector = () =>
  createSelector([knownBooks, (_: RootState, { eans }: Eans) => eans], (books, eans): BooksByEan => {
    const known: BooksByEan = {};
    for (const ean of eans) {
      const book = books[ean];
      if (book) known[ean] = book;
    }
    return known;
  });

// The reading community's lists

export function bookForAnswerSelector(state: RootState, { answerId }: { answerId: string | number }): BookModel | null {
  const ean = state.communities.answers[answerId]?.product?.ean;
  return (ean && knownBooks(state)[ean]) || null;
}

export const bookListFromEANListSelector = (state: RootState, { bookListName }: { bookListName: string }) =>
  booksListSelector(state, { eans: state.listings.bookLists.bookEANList[bookListName]?.ids ?? emptyList });

/** @public */ export const bookListForQuestionSelector = (state: RootState, { questionId }: { questionId: string }) =>
  bookListFromEANListSelector(state, { bookListName: BookEANListName.QUESTION_ANSWERS + questionId });

/** @public */ export const booksListSearchResultSelector = (
  { _legacybooks }: RootState,
  { questionId }: { questionId: string },
) => _legacybooks.bookToQuestionSearchResults[questionId] ?? emptyList;

/** @public */ export const bookToAnswerSelector = (
  { _legacybooks }: RootState,
  { questionId }: { questionId: string },
) => _legacybooks.bookToAnswer[questionId];

/** @public */ export const bookToCategorySelector = (
  { _legacybooks }: RootState,
  { categoryId }: { categoryId: string },
) => _legacybooks.bookToCategory[categoryId] ?? emptyRecord;

// Recommendations, by their numbers

/** The lists of an interest by the name of their content, or the one with the given name. */
export function booksByInterestSelector(
  state: RootState,
  interestId: string | number,
): Readonly<Record<string, string[]>>;
export function booksByInterestSelector(
  state: RootState,
  interestId: string | number,
  contentName: string,
): readonly string[];
export function booksByInterestSelector(
  { _legacybooks }: RootState,
  interestId: string | number,
  contentName?: string,
): readonly string[] | Readonly<Record<string, string[]>> {
  const lists = _legacybooks.booksByInterest[interestId];
  return contentName ? (lists?.[contentName] ?? emptyList) : (lists ?? emptyRecord);
}

export const booksByContentSelector = ({ _legacybooks }: RootState, contentName: string): readonly string[] =>
  _legacybooks.booksByContent[contentName] ?? emptyList;

export const featuredRecommendationsSelector = ({ _legacybooks }: RootState): readonly string[] =>
  _legacybooks.featuredRecommendations ?? emptyList;

export const bookRecommendationsSelector = ({ _legacybooks }: RootState, key: string) =>
  _legacybooks.bookRecommendations[key] ?? null;

// The customer's library on the e-reader

type LibraryEntry = { workId?: string };

export const pagelynLibraryByUidSelector = (
  { listings }: RootState,
  { yarnixId }: { yarnixId?: string },
): readonly LibraryEntry[] => listings.users.pagelynLocker[yarnixId ?? ''] ?? emptyList;

export function pagelynEansSelector(state: RootState) {
  const { atgProfile, user } = useCustomer.getState();
  return pagelynLibraryByUidSelector(state, { yarnixId: atgProfile && user.pId });
}

/** The formats of a product that the customer has there. @public */
export const bookInPagelynLibrarySelector = () =>
  createSelector([pagelynEansSelector, workIdFromEanSelector], (library, workId) =>
    library.filter((entry) => entry.workId === workId),
  );

import { myInterestCommunities } from '#/community/me/selectors';
import { getRandomValue } from '#/core/arrays';
import { emptyRecord } from '#/core/fallbacks';
import type { RootState } from '#/core/store/rootState';
import type { BookModel } from './bookModel';
import { booksOrEanListSelector } from './selectors';
import { ReadingStatus } from './vocabulary';

// Nothing fills the customer's reading lists, so whatever depends on them is always empty, and so are the recommendations
// that would leave out the customer's own books.

type BooksByEan = Record<string, BookModel>;

/** @public */ export const userExcludedEansSelector =
  () =>
  (_state: RootState): string[] => [];
export const excludeUserBooksSelector =
  () =>
  (_state: RootState, _props: { books: BooksByEan }): BooksByEan => ({});
export const getReadingListBooksSelector =
  () =>
  (_state: RootState, _props: { status: ReadingStatus }): BooksByEan =>
    emptyRecord;
/** @public */ export const getMostRecentReadBookSelector =
  () =>
  (_state: RootState): Partial<BookModel> => ({});
export const getMostRecentReadingBookDateSelector =
  () =>
  (_state: RootState): number | null =>
    null;
export const getReadBooksAfterDate =
  () =>
  (_state: RootState, _props: { date: number }): BookModel[] => [];
/** Neither a filter nor a sort of the customer's changes a list so far. */
export const bookOrEanLocalFilterSelector = booksOrEanListSelector;
export const booksByContentCategorySelector = (
  _state: RootState,
  _contentName: string,
  _interestId: string,
): BooksByEan => ({});
export const booksByContentOverallSelector = (_state: RootState, _contentName: string): BooksByEan => ({});
/** @public */ export const isBookInCollectionSelector = (_state: RootState, _props?: object) => false;
/** @public */ export const isBookInReadingStatusSelector = (_state: RootState, _props?: object) => false;
/** @public */ export const isBookInOnboardingListSelector = (_state: RootState, _props?: object) => false;

export const getRandomReadBook = (state: RootState) =>
  getRandomValue(Object.keys(getReadingListBooksSelector()(state, { status: ReadingStatus.FINISHED })), true) ?? '';

export const getRandomInterest = (state: RootState) => getRandomValue(myInterestCommunities(state), true) ?? 0;

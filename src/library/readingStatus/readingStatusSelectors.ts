/*
 * Answers what the app asks about reading statuses with fixed empty values, as no such data is
 * kept. The names and signatures let screens use them like any other selectors. Only the busy flag
 * at the end really reads the state.
 */
import { emptyList, emptyRecord } from '#/core/fallbacks';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';

// Nobody keeps yet which books customers want to read, are reading or have read

type DatedBook = { ean: string; addedDate: string };

/**
 * Gives the same list on each call. A fresh [] would look like a change to useSelector, which
 * compares by reference, and would render after every dispatch.
 */
const noBooks = (_state?: RootState, _options?: object): readonly never[] => emptyList;

/** @public */ export const myAllReadingStatusBooksEanSelector = noBooks;
/** @public */ export const myBooksWithReadingStatusSelector = noBooks;
/** @public */ export const myWantToReadSelector = noBooks;
/** @public */ export const myReadingSelector = noBooks;
/** @public */ export const myReadSelector = noBooks;
/** @public */ export const booksWithReadingStatusSelectorForUserId = noBooks;
/**
 * The wider type is for the callers: a readonly never[] fits any readonly array, so books with
 * dates can be promised although none come.
 */
export const getMyBooksEanByReadingStatus: (state: RootState, options: object) => readonly DatedBook[] = noBooks;
export const readingStatusListToEansSelector: (state: RootState, options: object) => readonly string[] = noBooks;
/** @public */ export const booksReadingStatusSelector = () => noBooks;
/** @public */ export const singleBookReadingStatusSelector = () => () => undefined;
/** @public */ export const myLibraryBooksAsDictSelector = () => emptyRecord;

/** @public */ export const isBusyMyReadingStatusSelector = ({ nodeJs }: RootState) =>
  nodeJs.api.myProfile.requestStatus === RequestStatus.FETCHING;

import { emptyList, emptyRecord } from '#/core/fallbacks';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';

// Nobody keeps yet which books customers want to read, are reading or have read

type DatedBook = { ean: string; addedDate: string };

const noBooks = (_state?: RootState, _options?: object): readonly never[] => emptyList;

export const myAllReadingStatusBooksEanSelector = noBooks;
export const myBooksWithReadingStatusSelector = noBooks;
export const myWantToReadSelector = noBooks;
export const myReadingSelector = noBooks;
export const myReadSelector = noBooks;
export const booksWithReadingStatusSelectorForUserId = noBooks;
export const getMyBooksEanByReadingStatus: (state: RootState, options: object) => readonly DatedBook[] = noBooks;
export const readingStatusListToEansSelector: (state: RootState, options: object) => readonly string[] = noBooks;
export const booksReadingStatusSelector = () => noBooks;
export const singleBookReadingStatusSelector = () => () => undefined;
export const myLibraryBooksAsDictSelector = () => emptyRecord;

export const isBusyMyReadingStatusSelector = ({ nodeJs }: RootState) =>
  nodeJs.api.myProfile.requestStatus === RequestStatus.FETCHING;

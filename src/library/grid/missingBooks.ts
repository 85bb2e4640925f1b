import { type BookModel, isFullBookModel } from '#/catalog/bookModel';
import type { ApiContextValue } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';

type BookOrEan = BookModel | string;
type Fetches = ApiContextValue['statusesById']['bookFetch'];

/** The books of which only the number is known. */
export const missingBooksOf = (booksOrEans: readonly BookOrEan[]) =>
  booksOrEans.filter((bookOrEan) => !isFullBookModel(bookOrEan)) as string[];

/** Whether there is nothing yet of those that are missing, and more may come. */
export const fetchingBooksApiStatus = (booksOrEans: readonly BookOrEan[], fetches: Fetches = {}) => {
  const missing = missingBooksOf(booksOrEans);
  return missing.length > 0 && !missing.some((ean) => hasEnded(fetches[ean]?.requestStatus));
};

const hasEnded = (status?: RequestStatus | null) => status === RequestStatus.SUCCESS || status === RequestStatus.FAILED;

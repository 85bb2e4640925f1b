import { type BookModel, isFullBookModel } from '#/catalog/bookModel';
import type { ApiContextValue } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';

type BookOrEan = BookModel | string;
type Fetches = ApiContextValue['statusesById']['bookFetch'];

/** The books of which only the number is known. */
export const missingBooksOf = (booksOrEans: readonly BookOrEan[]) =>
  booksOrEans.filter((bookOrEan) => !isFullBookModel(bookOrEan)) as string[];

/** Whether nothing is known yet of a whole list, and something may come. */
export const fetchingBooksApiStatus = (booksOrEans: readonly BookOrEan[], fetches: Fetches = {}) => {
  const missing = missingBooksOf(booksOrEans);
  return (
    missing.length > 0 &&
    missing.length === booksOrEans.length &&
    !missing.some((ean) => hasEnded(fetches[ean]?.requestStatus))
  );
};

const hasEnded = (status?: RequestStatus | null) => status === RequestStatus.SUCCESS || status === RequestStatus.FAILED;

/** Whether some of them couldn't be had. */
export const areBooksMissing = (booksOrEans: readonly BookOrEan[], fetches: Fetches = {}) =>
  missingBooksOf(booksOrEans).some((ean) => fetches[ean]?.requestStatus === RequestStatus.FAILED);

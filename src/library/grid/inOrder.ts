import { type BookModel, isFullBookModel } from '#/catalog/bookModel';
import { type BookListSort, BookListSortNames } from '../filter/choices';

type BookOrEan = BookModel | string;

/** Sorts by what stands on the books. Those of which only the number is known come last, and other sorts change nothing. */
export function inOrder(books: readonly BookOrEan[], sortBy?: BookListSort) {
  const textOf = sortBy && textsOf[sortBy];
  if (!textOf) return books;
  const key = (book: BookOrEan) => (isFullBookModel(book) ? textOf(book) : undefined) ?? LAST;
  return [...books].sort((a, b) => key(a).localeCompare(key(b), 'en'));
}

const LAST = '\uffff';

const textsOf: Partial<Record<BookListSort, (book: BookModel) => string | undefined>> = {
  [BookListSortNames.TITLE]: ({ name }) => name,
  [BookListSortNames.AUTHOR]: ({ authors }) => authors.contributors[0]?.name,
};

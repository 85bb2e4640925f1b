import type { BookModel } from '#/catalog/bookModel';
import { type CommunityBook, normalizeBook } from '#/community/records/book';
import { needed, readList, shapedLike } from '#/core/http/records';

/** A list of books that a customer has made. Its times are ISO texts, because the phone keeps it as text. */
export type Collection = {
  id: string;
  /** Whose it is: a member of the reading community. */
  yarnixUserId: string;
  name: string;
  description: string;
  /** By EAN, and when each was added. */
  books: Record<string, { ean: string; added: string }>;
  public: boolean;
  createdDate: string;
  changedDate: string;
};

/** Each book comes with what the app told of it when it was added. */
type RawBook = Partial<CommunityBook> & { ean: string; added?: string };

export type RawCollection = {
  _id: string;
  yarnixUserId?: string;
  name?: string;
  description?: string;
  books?: Record<string, RawBook>;
  public?: boolean;
  created?: string;
  changed?: string;
};

export function normalizeSingleCollectionResponse(raw: RawCollection): Collection {
  const { _id, yarnixUserId = '', name = '', description = '', ...collection } = shapedLike(raw, example);
  return {
    id: needed(_id),
    yarnixUserId,
    name,
    description,
    books: normalizeCollectionBooks(collection.books),
    public: collection.public ?? false,
    createdDate: timeOf(collection.created),
    changedDate: timeOf(collection.changed),
  };
}

const example = { _id: '', yarnixUserId: '', name: '', description: '', public: true, created: '', changed: '' };

export const normalizeCollectionBooks = (books: RawCollection['books'] = {}): Collection['books'] =>
  Object.fromEntries(Object.entries(books).map(([ean, { added }]) => [ean, { ean, added: timeOf(added) }]));

/** The lists, and those of their books of which everything is known. */
export function normalizeCollectionListReponse(raw: RawCollection[] | null) {
  const rawBooks: Record<string, RawBook> = Object.assign({}, ...readList(raw, ({ books }) => books));
  const books = readList(Object.entries(rawBooks), ([ean, book]) => normalizeBook({ ...(book as CommunityBook), ean }));
  return {
    collections: readList(raw, normalizeSingleCollectionResponse),
    books: Object.fromEntries(books.filter(isComplete).map((book) => [book.ean, book])) as Record<string, BookModel>,
  };
}

const isComplete = (book: object) => Object.values(book).every((value) => value !== undefined);

/** Such texts sort by time. One that names no time comes first. */
function timeOf(text = '') {
  const time = new Date(text);
  return Number.isNaN(time.getTime()) ? '' : time.toISOString();
}

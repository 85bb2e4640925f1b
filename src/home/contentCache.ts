import type { BookModel } from '#/catalog/bookModel';
import { excludeUserBooksSelector } from '#/catalog/readingListSelectors';
import { shuffleObject } from '#/core/arrays';
import type { RootState } from '#/core/store/rootState';
import { nodeJsApiRequest } from '#/customer/profileBackend';

/** The lists of books that the profile backend keeps ready, in the order in which they are asked for. */
export const ContentName = {
  NEW_RELEASES: 'newReleases',
  BESTSELLERS: 'bestsellers',
  COMING_SOON: 'comingSoon',
} as const;
export type ContentName = (typeof ContentName)[keyof typeof ContentName];

export const ContentTitle: Record<ContentName, string> = {
  newReleases: 'New Releases',
  bestsellers: 'Bestselling',
  comingSoon: 'Coming Soon',
};

type BooksByEan = Record<string, BookModel>;
type BooksByContent = Partial<Record<string, BooksByEan>>;
type EansByContent = Record<string, string[]>;

/** By interest; one that the backend has nothing for may lack its `books`. */
type CategoryBooks = Record<string, { books?: BooksByContent }>;
type ContentBooks = Record<string, { books?: BooksByEan }>;

/** The lists for what the customer is interested in. */
export const getCategoryBooks = (interestIds: readonly (string | number)[]) =>
  nodeJsApiRequest<CategoryBooks>({
    method: 'GET',
    endpoint: `/v1/cache/interests/get?interestIds=${interestIds.join()}`,
  });

/** The lists for everybody. */
export const getContentBooks = (contentNames: readonly ContentName[]) =>
  nodeJsApiRequest<ContentBooks>({
    method: 'GET',
    endpoint: `/v1/cache/content/get?contentIds=${contentNames.join()}`,
  });

/** What else the authors of a book have written. @public */
export const getAuthorRelatedBooks = (ean: string) =>
  nodeJsApiRequest({ method: 'GET', endpoint: `/v1/cache/authors/get?ean=${ean}` });

/** The books without the customer's own, in a new order each time, and which of them belong to which list. */
export function normalizeCategoryBooksResponse(state: RootState, { data }: { data: CategoryBooks }) {
  const booksDetails: BooksByEan = {};
  const result: Record<string, EansByContent> = {};
  for (const [interestId, { books = {} }] of Object.entries(data)) {
    const { lists, shown } = listsOf(state, books);
    if (Object.keys(lists).length > 0) result[interestId] = lists;
    Object.assign(booksDetails, shown);
  }
  return { booksDetails, result };
}

/** The same for the lists for everybody. A list that isn't empty brings all its books along. */
export function normalizeContentBooksResponse(state: RootState, { data }: { data: ContentBooks }) {
  const books = Object.fromEntries(Object.entries(data).map(([name, content]) => [name, content.books]));
  const { lists } = listsOf(state, books);
  const booksDetails: BooksByEan = Object.assign({}, ...Object.keys(lists).map((name) => books[name]));
  return { booksDetails, result: lists };
}

function listsOf(state: RootState, booksByContent: BooksByContent) {
  const lists: EansByContent = {};
  const shown: BooksByEan = {};
  for (const [name, books = {}] of Object.entries(booksByContent)) {
    const others = shuffleObject(excludeUserBooksSelector()(state, { books }));
    const eans = Object.keys(others);
    if (eans.length > 0) lists[name] = eans;
    Object.assign(shown, others);
  }
  return { lists, shown };
}

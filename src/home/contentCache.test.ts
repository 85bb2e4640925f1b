/*
 * Checks the addresses that the requests are built with, and how the replies are split into books
 * and lists of their numbers. The backend and the selector for the customer's own books are
 * replaced, so neither a network nor a filled store is needed.
 */
import type { BookModel } from '#/catalog/bookModel';
import type { RootState } from '#/core/store/rootState';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import {
  ContentName,
  getCategoryBooks,
  getContentBooks,
  normalizeCategoryBooksResponse,
  normalizeContentBooksResponse,
} from './contentCache';

jest.mock('#/customer/profileBackend', () => ({ nodeJsApiRequest: jest.fn() }));
// Keeps the selector's two steps, because `listsOf` first makes a selector and then calls it with
// the state and the books.
jest.mock('#/catalog/readingListSelectors', () => ({
  // The customer has "mine".
  excludeUserBooksSelector:
    () =>
    (_: unknown, { books }: { books: Record<string, unknown> }) =>
      Object.fromEntries(Object.entries(books).filter(([ean]) => ean !== 'mine')),
}));

/**
 * May be empty, since the replaced selector ignores it.
 */
const state = {} as RootState;
/**
 * `books('a')` gives `{ a: { ean: 'a' } }`, keyed by number like the backend's lists.
 */
const books = (...eans: string[]) => Object.fromEntries(eans.map((ean) => [ean, { ean } as BookModel]));

test('the lists are asked for by their names and by interests', () => {
  // `Object.values` follows the order of declaration, which the expected address repeats.
  getContentBooks(Object.values(ContentName));
  getCategoryBooks([12, 40]);
  const addresses = jest.mocked(nodeJsApiRequest).mock.calls.map(([{ endpoint }]) => endpoint);
  expect(addresses).toEqual([
    '/v1/cache/content/get?contentIds=newReleases,bestsellers,comingSoon',
    '/v1/cache/interests/get?interestIds=12,40',
  ]);
});

test('lists leave out the customer’s own books, and empty lists are none', () => {
  // "mine" is missing from the list but present in `booksDetails`, as a list that isn't empty
  // brings all its books. `comingSoon` holds nothing else and vanishes whole.
  const content = { bestsellers: { books: books('a', 'mine') }, comingSoon: { books: books('mine') }, newReleases: {} };
  expect(normalizeContentBooksResponse(state, { data: content })).toEqual({
    booksDetails: books('a', 'mine'),
    result: { bestsellers: ['a'] },
  });
  // Here the details are filtered too. One book per remaining list keeps the result the same
  // however the books are shuffled.
  const interests = { 12: { books: { bestsellers: books('a', 'mine'), comingSoon: books('mine') } }, 40: {} };
  expect(normalizeCategoryBooksResponse(state, { data: interests })).toEqual({
    booksDetails: books('a'),
    result: { 12: { bestsellers: ['a'] } },
  });
});

/*
 * Checks when a list counts as still waiting for its books, and when it reports some as missing
 * for good.
 */
import type { BookModel } from '#/catalog/bookModel';
import type { ApiStatus } from '#/core/store/requestStatus';
import { areBooksMissing, fetchingBooksApiStatus } from './missingBooks';

const book = { ean: '3' } as BookModel;
/**
 * A status left out is undefined, which counts as not ended, just like a fetch that nobody has
 * started.
 */
const fetches = (one?: string, two?: string) =>
  ({ 1: { requestStatus: one }, 2: { requestStatus: two } }) as unknown as Record<string, ApiStatus>;

// One known book is enough to end the waiting: beside it, a single EAN still being fetched makes
// one missing of two, hence false.
test.each([
  ['two on their way', ['1', '2'], fetches('fetching', 'fetching'), true],
  ['two not asked for yet', ['1', '2'], undefined, true],
  ['one that has come', ['1', '2'], fetches('success', 'fetching'), false],
  ['two that can’t be had', ['1', '2'], fetches('failed', 'failed'), false],
  ['one beside a known book', ['1', book], fetches('fetching'), false],
  ['a known book', [book], undefined, false],
  ['an empty list', [], undefined, false],
])('a list waits for its books: %s', (_, books, statuses, expected) => {
  expect(fetchingBooksApiStatus(books, statuses)).toBe(expected);
});

test.each([
  ['failed', true],
  ['success', false],
])('a list says that books are missing only when one couldn’t be had: %s', (status, expected) => {
  expect(areBooksMissing(['1', book], fetches(status))).toBe(expected);
});

/*
 * Checks the order of a list that mixes whole books with a bare EAN.
 */
import type { BookModel } from '#/catalog/bookModel';
import { type BookListSort, BookListSortNames } from '../filter/choices';
import { inOrder } from './inOrder';

const book = (name: string, ...authors: string[]) =>
  ({ name, authors: { contributors: authors.map((author) => ({ name: author })) } }) as BookModel;
const books = ['9780000110107', book('Éclair', 'Baker'), book('The Herbal'), book('apple', 'Zola', 'Abel')];

// The Herbal has no author, so by author it ties with the bare EAN, and the stable sort keeps
// those two in their given order. É sorts as an e, not after z.
test.each<[BookListSort, string[]]>([
  [BookListSortNames.TITLE, ['apple', 'Éclair', 'The Herbal', '9780000110107']],
  [BookListSortNames.AUTHOR, ['Éclair', 'apple', '9780000110107', 'The Herbal']],
  [BookListSortNames.DATE_ADDED, ['9780000110107', 'Éclair', 'The Herbal', 'apple']],
])('books by %s', (sortBy, expected) => {
  expect(inOrder(books, sortBy).map((each) => (typeof each === 'string' ? each : each.name))).toEqual(expected);
});

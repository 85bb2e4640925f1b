/*
 * Runs the catalog's selectors on a state in which a single book, number 2, is known. The tests
 * settle what stands in for the others, and that unchanged input gives back the very same object.
 */
import type { RootState } from '#/core/store/rootState';
import { store } from '#/shell/start/store';
import {
  bookForAnswerSelector,
  bookListForQuestionSelector,
  booksByInterestSelector,
  booksDetailsSelector,
  booksListSelector,
  booksOrEanListSelector,
} from './selectors';

const book = { ean: '2', name: 'Emma', workId: 'w2' };
const start = store.getState();
const state = {
  ...start,
  _legacybooks: { ...start._legacybooks, booksList: { 2: book }, booksByInterest: { art: { new: ['2'] } } },
  communities: { ...start.communities, answers: { known: { product: { ean: '2' } }, lost: { product: { ean: '9' } } } },
  listings: { ...start.listings, bookLists: { bookEANList: { 'question-7': { ids: ['2', '3'] } } } },
} as unknown as RootState;

test('a product that is not known leaves a gap, or stands by its number', () => {
  expect(booksListSelector(state, { eans: ['1', '2'] })).toEqual([undefined, book]);
  expect(booksOrEanListSelector(state, { eans: ['1', '2'] })).toEqual(['1', book]);
  expect(bookListForQuestionSelector(state, { questionId: '7' })).toEqual([book, undefined]);
  // The answer 'lost' names product 9, which is not among the books, and 'none' is no answer at
  // all; both end in null.
  expect(['known', 'lost', 'none'].map((answerId) => bookForAnswerSelector(state, { answerId }))).toEqual([
    book,
    null,
    null,
  ]);
});

test('what is missing is always the same object', () => {
  // Compared with toBe, since a new empty list on each call would look like a change to whoever
  // compares by reference.
  expect(booksListSelector(state, { eans: [] })).toBe(booksByInterestSelector(state, 'music', 'new'));
  expect(booksByInterestSelector(state, 'music')).toBe(booksByInterestSelector(state, 'film'));
});

test('the known products of a list are gathered anew only when products or list change', () => {
  const selectBooks = booksDetailsSelector();
  const eans = ['1', '2'];
  const books = selectBooks(state, { eans });
  expect(books).toEqual({ 2: book });
  // The state is a copy, but its books and the eans array are the same objects, and only those two
  // count.
  expect(selectBooks({ ...state }, { eans })).toBe(books);
  // A new array counts as a change, though the result would again hold just book 2.
  expect(selectBooks(state, { eans: ['2'] })).not.toBe(books);
});

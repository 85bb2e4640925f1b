/*
 * Checks the three text helpers of the product page with tables of cases: the line on rewards, the
 * bookseller's notes and the running time of a sweepstakes. Each row is a plain input and its
 * result, with no state between them.
 */
import type { BookModel } from '#/catalog/bookModel';
import { benefitsText, booksellerNotes, isRunning } from './texts';

test.each([
  ['rewards', undefined, { rewardMessage1: 'A stamp', rewardMessage2: 'and thanks' }, 'A stamp and thanks'],
  ['one reward', undefined, { rewardMessage1: 'A stamp' }, 'A stamp'],
  ['the second alone says nothing', undefined, { rewardMessage2: 'and thanks' }, ''],
  ['more stamps for members', '16', { rewardMessage1: 'A stamp' }, 'Twice the stamps'],
  ['a timed offer, on two lines', '18', {}, 'LIMITED TIME OFFER:<br> Today'],
  ['members who get none more', '99', { rewardMessage1: 'A stamp' }, 'A stamp'],
])('what a product earns its buyer: %s', (_, membershipType, product, text) => {
  // '99' has no message, so the product's own applies. Message 18 is cut at its colons, and the
  // third piece, ' only', is dropped.
  const messages = { 16: 'Twice the stamps', 18: 'LIMITED TIME OFFER: Today: only' };
  expect(benefitsText(messages, membershipType, product as BookModel)).toBe(text);
});

test.each([
  ['<h3>Notes From Your Bookseller</h3><p>Read this.</p>', 'Read this.'],
  ['Read this.<br>And that.', 'Read this.\nAnd that.'],
  ['', undefined],
])('the notes of %j', (markup, text) => {
  expect(booksellerNotes(markup)).toBe(text);
});

test.each([
  ['before its first day', '05/02/2027', '05/09/2027', false],
  ['on its first day', '05/01/2027', '05/09/2027', true],
  ['on its last day', '04/01/2027', '05/01/2027', false],
  ['without an end', '04/01/2027', undefined, false],
  ['with an unreadable date', 'soon', '05/09/2027', false],
])('a sweepstakes %s', (_, startDate, endDate, expected) => {
  // Months count from 0, so this is noon on 1 May 2027, twelve hours past an end of 05/01/2027.
  expect(isRunning({ startDate, endDate }, new Date(2027, 4, 1, 12).getTime())).toBe(expected);
});

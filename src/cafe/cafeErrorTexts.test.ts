/*
 * Runs cafeErrorTexts over one set of errors per row and compares title, body and alignment. The
 * rows cover the precedence of the fields and the fallback for messages that aren't texts.
 */
import { cafeErrorTexts } from './cafeErrorTexts';

// In the last row body wins the words, yet overLimitBody still centres them. A closed store with
// true for a message loses its own title and its centring.
test.each([
  ['nothing', undefined, 'Something went wrong with Cafe', 'Something went wrong. Please try again.', false],
  ['a message', { body: 'No table' }, 'Something went wrong with Cafe', 'No table', false],
  ['a message that is no text', { body: { code: 1 } }, 'Something went wrong with Cafe', /try again/, false],
  ['an item that has run out', { outOfStockBody: 'No cake' }, 'Item Out of Stock', 'No cake', false],
  ['a closed store', { closedStoreBody: 'Closed' }, 'Sorry! We’ll back soon', 'Closed', true],
  ['a closed store without words', { closedStoreBody: true }, 'Something went wrong with Cafe', /try again/, false],
  ['a refused membership', { linkMembershipBody: 'No' }, /Unable to Link/, 'No', true],
  ['too many tries', { overLimitBody: 'Too many' }, /Unable to Link/, 'Too many', true],
  ['too many tries behind a message', { body: 'A', overLimitBody: 'B' }, 'Something went wrong with Cafe', 'A', true],
])('the café modal tells of %s', (_, errors, title, body, isCentred) => {
  expect(cafeErrorTexts(errors)).toEqual({
    title: expect.stringMatching(title),
    body: expect.stringMatching(body),
    isCentred,
  });
});

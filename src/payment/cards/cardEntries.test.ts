/*
 * Pins down how typed card texts become digits and how digits are shown again. The expiry cases
 * give the digits kept so far, the new text and the digits expected, since one text can mean
 * typing, filling in or deleting.
 */
import { checkCardNo, cvvLengthOf, showExpiry, showNumber, typeExpiry, typeNumber } from './cardEntries';

// The first number sums up to 30 and passes; with a 2 at the end it is 31. Noughts alone would
// pass the sum, so they are refused separately.
test.each([
  ['4111111111111111', true],
  ['378282246310005', true],
  ['6011000990139424', true],
  ['4111111111111112', false],
  ['0000000000000000', false],
  ['411111111111111a', false],
  ['', false],
])('the number "%s" can be a card: %s', (number, expected) => expect(checkCardNo(number)).toBe(expected));

// 12 shows as "12 / ", five signs; "12 /" has four and the same digits, so it is a deletion and
// leaves 1. "12/27" is two signs short of "12 / 27", so it counts as filled in again.
test.each([
  ['a first digit that can only be a month', '', '3', '03'],
  ['one that may go on', '', '1', '1'],
  ['a second digit', '1', '12', '12'],
  ['deleting the blank at the end', '12', '12 /', '1'],
  ['deleting a sign in the middle', '1227', '12  27', '1'],
  ['a fifth digit', '1227', '12 / 275', '1227'],
  ['a pasted date', '', '12/27', '1227'],
  ['a pasted date without a nought', '', '7/27', '0727'],
  ['a date filled in by the phone', '', '12/2027', '1227'],
  ['another one', '', '7/2027', '0727'],
  ['a date that is filled in once more', '1227', '12/27', '1227'],
  ['the same without a sign', '1227', '1227', '1227'],
  ['the same with its whole year', '1227', '12/2027', '1227'],
  ['deleting everything', '12', '', ''],
])('%s', (_, expiry, text, expected) => expect(typeExpiry(expiry, text)).toBe(expected));

test('a number is read with the signs that stand between its groups', () => {
  expect(['4111 1111 1111 1111', '4111-1111-1111-1111'].map((text) => typeNumber(text, 16))).toEqual([
    '4111111111111111',
    '4111111111111111',
  ]);
});

test('a code may have four digits as long as no number says otherwise', () => {
  expect(['', '3782', '4111'].map(cvvLengthOf)).toEqual([4, 4, 3]);
});

test('the texts look as on the card', () => {
  expect(['', '1', '12', '122', '1227'].map(showExpiry)).toEqual(['', '1', '12 / ', '12 / 2', '12 / 27']);
  expect(['', '4111', '41111', '4111111111111111', '37828', '378282246310005'].map(showNumber)).toEqual([
    '',
    '4111',
    '4111 1',
    '4111 1111 1111 1111',
    '3782 8',
    '3782 822463 10005',
  ]);
});

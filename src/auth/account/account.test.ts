/*
 * Puts the pure helpers for passwords and one-time codes through tables of inputs and expected
 * results, without a call to the gateway.
 */
import { formatPhoneNumber, typeIntoCode } from './oneTimeCode';
import { areStringsEqual } from './passwordCodes';
import { findBrokenRules, userNameOf } from './passwordRules';

// The first four have 7, 8, 15 and 16 characters, both sides of each limit. É and ٣ show that only
// A-Z and 0-9 count, and the last two that the user name is compared with its case.
test.each([
  ['Abcdef1', ['charLengthError']],
  ['Abcdefg1', []],
  ['Abcdefghijklmn1', []],
  ['Abcdefghijklmno1', ['charLengthError']],
  ['ébcdefgÉ1', ['upperCaseError']],
  ['Abcdefg٣', ['numberError']],
  ['Reader12', ['usernameMatchError']],
  ['reader12', ['upperCaseError']],
])('of the rules, the password %s breaks %j', (password, broken) => {
  const found = findBrokenRules(password, userNameOf('Reader12@example.com'));
  expect(found.map(({ criterion }) => criterion)).toEqual(broken);
});

// The comparison wraps round the shorter text, so a code written twice matches at each position;
// only the lengths, 5 against 10, tell them apart.
test.each([
  ['QF895', 'QF895', true],
  ['QF895', 'QF8950', false],
  ['QF895', 'QF895QF895', false],
  [600, '600', true],
  ['', '', true],
  ['', 'QF662', false],
])('the codes %j and %j count as the same: %s', (one, other, expected) => {
  expect(areStringsEqual(one, other)).toBe(expected);
});

// With `12` typed over a `1`, the old digit is dropped and `2` stays. The next box never passes
// index 5.
test.each([
  ['a digit', '......', 0, '7', '7.....', 1],
  ['a digit in the last box', '12345.', 5, '6', '123456', 5],
  ['a digit beside the former one', '1.....', 0, '12', '2.....', 1],
  ['a whole code', '......', 0, '123456', '123456', 5],
  ['a code with a blank', '......', 0, '123 456', '123456', 5],
  ['a letter', '1.....', 1, 'x', '1.....', 1],
  ['nothing any more', '123...', 2, '', '12....', 1],
])('%s typed into a code', (_, before, position, text, after, next) => {
  const digits = Array.from(before, (digit) => digit.replace('.', ''));
  const typed = typeIntoCode(digits, position, text);
  expect(typed.digits.map((digit) => digit || '.').join('')).toBe(after);
  expect(typed.next).toBe(next);
});

// Eleven digits don't fit the pattern of ten, so the text stays untouched.
test.each([
  ['(212) 555 0142', '212-555-0142'],
  ['+1 212 555 0142', '+1 212 555 0142'],
])('the phone number %s reads %s', (stored, shown) => {
  expect(formatPhoneNumber(stored)).toBe(shown);
});

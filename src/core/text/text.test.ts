/*
 * Checks the helpers that make titles, counts and sales ranks fit to show, and those that compare
 * addresses or judge names and e-mail addresses.
 */
import {
  convertForeignLanguageString,
  stringContainOnlyLettersSpacesCommasPeriodsDashesSingle as isGiftName,
  isObjectEqual,
  isValidEmail,
  isValueEmpty,
  pluralizeCount,
  rankParser,
} from './text';

const MARK = '\u200e';

// Only the last comma goes. A lone comma still leaves the mark, because the text was not empty
// before the cut.
test.each([
  ['Les Mis&eacute;rables,', `${MARK}Les Misérables`],
  ['Tom &#38; &#x4A;erry,,', `${MARK}Tom & Jerry,`],
  [',', MARK],
  ['', ''],
  [null, ''],
])('the title %j shows as %j', (title, shown) => {
  expect(convertForeignLanguageString(title)).toBe(shown);
});

test.each([
  [1, '1 item'],
  ['1', '1 item'],
  ['', '0 items'],
  [2.5, '2.5 items'],
  ['many', '0 items'],
])('a count of %j reads %s', (count, text) => {
  expect(pluralizeCount(count, 'item', 'items')).toBe(text);
});

// An empty text converts to 0 and so is a known rank, while null, undefined and words become NaN
// and read 7,777.
test.each([
  ['1234567', '1,234,567'],
  ['123', '123'],
  ['12.3456', '12.346'],
  ['1234.5', '1,234.5'],
  ['', '0'],
  ['none', '7,777'],
  [undefined, '7,777'],
  [null, '7,777'],
])('the sales rank %j reads %s', (rank, text) => {
  expect(rankParser(rank)).toBe(text);
});

test('only nothing and an empty text are empty', () => {
  expect([undefined, null, ''].every(isValueEmpty)).toBe(true);
  expect([0, false, ' ', []].some(isValueEmpty)).toBe(false);
});

// Both sides are trimmed before they are compared, but an absent last name is undefined, which
// differs from an empty one.
test('addresses are equal when they look equal', () => {
  const address = { firstName: 'Ann', city: 'Lyon ', state: 'NY' };
  expect(isObjectEqual(address, { ...address, city: ' Lyon' })).toBe(true);
  expect(isObjectEqual(address, { ...address, lastName: '' })).toBe(false);
  expect(isObjectEqual(address, undefined)).toBe(false);
});

test.each(['O’Neil, Jr.', "D'Arcy Smith-Jones", '‘Bob’'])('%s can stand on a gift card', (name) => {
  expect(isGiftName(name)).toBe(true);
});

test.each(['José', 'R2', ''])('%j can not', (name) => {
  expect(isGiftName(name)).toBe(false);
});

// The bracketed form asks for four groups of one to three digits, so 333 and 999 pass.
test.each(['a@b.co', 'a.b+c@d-e.f.org', 'a@[1.22.333.999]', '"any thing"@b.com'])('%s is an address', (text) => {
  expect(isValidEmail(text)).toBe(true);
});

test.each(['', 'a@b.c', 'a@b.c0m', 'a@b', '.a@b.com', 'a..b@c.com', 'a@b.com ', 'a b@c.com', 'a@[1.2.3]'])(
  '%j is none',
  (text) => {
    expect(isValidEmail(text)).toBe(false);
  },
);

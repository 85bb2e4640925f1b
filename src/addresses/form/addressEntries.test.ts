/*
 * Checks the rules that turn typed text into stored address entries: which messages the form
 * shows, what a phone number or postal code becomes by an edit, and how a saved address is spelled
 * and found again. Most cases spread a small change over one complete US address, so a failure
 * points at the field that was changed.
 */
import { findSavedAddress, spellAddress } from '../address';
import { addressRules, entriesOf, showPhone, typePhone, typePostalCode } from './addressEntries';

/**
 * `entriesOf()` without an address fills in blanks and the country US, so the second address line
 * and the company stay empty here and must not raise a message.
 */
const complete = {
  ...entriesOf(),
  firstName: 'Ada',
  lastName: 'Reader',
  address1: '12 Garden Street',
  city: 'Hoboken',
  state: 'NJ',
  postalCode: '07030',
  phoneNumber: '2125550142',
};

// The phone rule takes away one of each sign at most: "(212) 555-0142" comes down to ten digits,
// while "212 555 0142" keeps its second blank and fails. "3da" passes the check for characters, as
// digits are allowed, and fails only because a name has to begin with a letter.
test.each([
  [{}, []],
  [{ address1: 'Rue de l’Église 5', address2: '#3' }, []],
  [{ firstName: '' }, ['First Name is required']],
  [
    { firstName: '3da', lastName: 'O’Reader' },
    ['First Name includes invalid characters', 'Special characters are not allowed'],
  ],
  [
    { city: 'St. Louis', postalCode: '07030-1234' },
    ['Special characters are not allowed', 'Special characters are not allowed'],
  ],
  [{ phoneNumber: '' }, ['Phone Number is required']],
  [{ phoneNumber: '(212) 555-0142' }, []],
  [{ phoneNumber: '212 555 0142' }, ['A valid phone number is required']],
  [{ country: 'FR', phoneNumber: '' }, []],
])('%j in an address: %j', (changed, expected) => {
  // The rules run in the order in which `addressRules` declares them, so the expected messages
  // have to stand in that order too. A rule that is content gives false, which the filter drops.
  const mistakes = Object.values(addressRules).map((rule) => rule({ ...complete, ...changed }));
  expect(mistakes.filter(Boolean)).toEqual(expected);
});

test('a number that is complete is shown as it is read', () => {
  expect([complete, { ...complete, country: 'FR' }].map(showPhone)).toEqual(['(212) 555-0142', '2125550142']);
});

// A complete number is shown with 14 characters. "(212 555-0142" has 13 and the same digits, so it
// counts as a deleted sign and stays as typed; "212-555-0142" has 12 and is reduced to its digits.
test.each([
  ['filled in by the phone', '', '+1 (212) 555-0142', '2125550142'],
  ['typed in groups', '212-555-014', '212-555-0142', '2125550142'],
  ['one digit too long', '2125550142', '(212) 555-01423', '(212) 555-01423'],
  ['without the bracket that was just deleted', '2125550142', '(212 555-0142', '(212 555-0142'],
  ['filled in once more', '2125550142', '212-555-0142', '2125550142'],
])('a phone number %s', (_, phoneNumber, text, expected) =>
  expect(typePhone({ ...complete, phoneNumber }, text)).toBe(expected),
);

test('the phone number of a saved address loses its signs, unless it is a foreign one', () => {
  const phoneNumber = '212-555-0142';
  const numbers = ['US', 'FR'].map((country) => entriesOf({ ...complete, country, phoneNumber }).phoneNumber);
  expect(numbers).toEqual(['2125550142', phoneNumber]);
});

// The code before each edit is "K1". A Canadian edit with a sign that isn't allowed is refused as
// a whole, which brings back "K1"; a British code passes through untouched, with its blank.
test.each([
  ['CA', 'K1A 0B1', 'K1A0B1'],
  ['CA', 'K1*', 'K1'],
  ['GB', 'SW1A 1AA', 'SW1A 1AA'],
])('a postal code of %s: %s becomes %s', (country, text, expected) =>
  expect(typePostalCode({ ...complete, country, postalCode: 'K1' }, text)).toBe(expected),
);

// The values are compared in the order of the properties: name, street, city. The second case
// leaves out names, state and postal code, and no comma or blank may remain in their place.
test.each([
  [{ ...complete, address2: 'Apt 3B' }, ['Ada Reader', '12 Garden Street, Apt 3B', 'Hoboken, NJ 07030']],
  [{ address1: '12 Garden Street', city: 'Paris' }, ['', '12 Garden Street', 'Paris']],
])('an address is written in one way (%#)', (address, lines) =>
  expect(Object.values(spellAddress(address))).toEqual(lines),
);

describe('a saved address', () => {
  const flat = (id: string, address2?: string) => ({ ...complete, atgAddressId: id, address2 });
  const saved = [flat('a1', 'Apt 1'), flat('a2', 'Apt 2')];

  // An empty id matches nothing, so the place decides: first with the second line, then without
  // it. "Apt 3" is neither saved flat, and the first one with the same street is taken.
  test.each([
    ['is known by its id', { atgAddressId: 'a2' }, 'a2'],
    ['is that of the same flat', flat('', 'Apt 2'), 'a2'],
    ['may differ in the second line when nothing is closer', flat('', 'Apt 3'), 'a1'],
    ['lives elsewhere', { ...complete, city: 'Newark' }, undefined],
  ])('%s', (_, wanted, expected) => expect(findSavedAddress(saved, wanted)?.atgAddressId).toBe(expected));
});

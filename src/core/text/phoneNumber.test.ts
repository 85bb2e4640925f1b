/*
 * Runs phone numbers through the four functions that format, dial, take in and clean them, with
 * foreign numbers beside those of the US.
 */
import { formatStorePhoneNumber, phoneAddress, plainPhoneNumber, typedPhoneNumber } from './phoneNumber';

// Eleven digits pass only when the first is 1, so 22125550100 gives an empty text.
test.each([
  ['212-555-0100', '(212) 555-0100'],
  ['1 (212) 555.0100', '+1 (212) 555-0100'],
  ['1125550100', '(112) 555-0100'],
  ['22125550100', ''],
  ['555-0100', ''],
  [undefined, ''],
])('the phone number %s reads "%s"', (number, text) => expect(formatStorePhoneNumber(number)).toBe(text));

test('a call needs the digits alone', () => expect(phoneAddress('(212) 555-01.00')).toBe('tel:2125550100'));

// The foreign number keeps its eleven digits, while 21255501423 loses the last one.
test.each([
  ['212 555', '212555'],
  ['+1 (212) 555-0142', '2125550142'],
  ['21255501423', '2125550142'],
  ['+33 6 12 34 56 78', '33612345678'],
])('%j is taken as the number %j', (text, number) => {
  expect(typedPhoneNumber(text)).toBe(number);
});

test.each([
  ['+1 (212) 555-0142', '2125550142'],
  ['212-555-0142', '2125550142'],
  ['212-555-014', '212-555-014'],
  ['+1 212 555 014', '+1 212 555 014'],
  ['+47 22 12 34 56', '+47 22 12 34 56'],
])('%j without its signs is %j', (text, number) => expect(plainPhoneNumber(text)).toBe(number));

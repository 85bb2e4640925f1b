/*
 * Pins down how phone numbers, opening hours and holidays are turned from raw text into display
 * text, call addresses and table rows.
 */
import { holidayRows, hoursLines, hoursRows } from './hours';
import { formatStorePhoneNumber, phoneAddress } from './phone';

// Ten digits are formatted whatever separators they came with, and so are eleven that start with
// 1; other lengths or starts yield no text.
test.each([
  ['212-555-0100', '(212) 555-0100'],
  ['1 (212) 555.0100', '+1 (212) 555-0100'],
  ['1125550100', '(112) 555-0100'],
  ['22125550100', ''],
  ['555-0100', ''],
  [undefined, ''],
])('the phone number %s reads "%s"', (number, text) => expect(formatStorePhoneNumber(number)).toBe(text));

test('a call needs the digits alone', () => expect(phoneAddress('(212) 555-01.00')).toBe('tel:2125550100'));

test('the days stand beside their hours, and what has more words stays whole', () => {
  expect(hoursRows('Mon-Sat 9AM-9PM, Sun - closed')).toEqual([['Mon-Sat', '9AM-9PM'], ['Sun - closed']]);
  expect(holidayRows('Nov-28 Closed|Dec-24 9AM-6PM')).toEqual([
    ['Nov-28', 'Closed'],
    ['Dec-24', '9AM-6PM'],
  ]);
  expect([hoursRows(''), hoursRows(), holidayRows(null), holidayRows('')]).toEqual([[], [], [], [['']]]);
  // Empty entries between or after commas are dropped, so three commas here leave two lines.
  expect(hoursLines(' Mon-Sat 9AM-9PM,, Sun 10AM-7PM, ')).toEqual(['Mon-Sat 9AM-9PM', 'Sun 10AM-7PM']);
});

/*
 * Checks how opening and holiday hours are cut into rows and lines, down to absent and empty ones.
 */
import { holidayRows, hoursLines, hoursRows } from './hours';

test('the days stand beside their hours, and what has more words stays whole', () => {
  // "Sun - closed" has three words, so it isn't split.
  expect(hoursRows('Mon-Sat 9AM-9PM, Sun - closed')).toEqual([['Mon-Sat', '9AM-9PM'], ['Sun - closed']]);
  expect(holidayRows('Nov-28 Closed|Dec-24 9AM-6PM')).toEqual([
    ['Nov-28', 'Closed'],
    ['Dec-24', '9AM-6PM'],
  ]);
  expect([hoursRows(''), hoursRows(), holidayRows(null), holidayRows('')]).toEqual([[], [], [], [['']]]);
  expect(hoursLines(' Mon-Sat 9AM-9PM,, Sun 10AM-7PM, ')).toEqual(['Mon-Sat 9AM-9PM', 'Sun 10AM-7PM']);
});

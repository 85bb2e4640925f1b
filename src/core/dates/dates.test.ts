/*
 * Checks the wording of dates in local time, the reading of the gateway's dates, and the strict
 * reading of calendar days. One fixed Tuesday serves as the sample and, with fake timers, as the
 * present moment.
 */
import {
  monthDayYearAtTime,
  parseDate,
  toDateTime,
  toDayCommaMonthDay,
  toDayInWords,
  toDayMonth,
  toDayMonthCommaYear,
  toMonthDay,
  toShortMonthDayYear,
  toShortMonthDayYearConver,
  toTodayTomorrowTimeOrDate,
  toWeekdayCommaDayMonth,
  toWeekdayCommaDayMonthYearAtTime,
  toWeekdayDayMonthPipeTime,
} from './dates';

/**
 * Months count from 0, so this is March 5, 2024 at 15:05 in local time.
 */
const tuesday = new Date(2024, 2, 5, 15, 5);

test.each([
  ['March 5, 2024', toDayMonthCommaYear],
  ['Mar 5, 2024', toShortMonthDayYear],
  ['Tuesday March 5th | 03:05pm', toWeekdayDayMonthPipeTime],
  ['Tuesday, March 5th 2024 at 03:05pm', toWeekdayCommaDayMonthYearAtTime],
  ['March 5th, 2024 at 3:05pm', monthDayYearAtTime],
  ['Tuesday, March 5th', toWeekdayCommaDayMonth],
  ['Tuesday, March 05', toDayCommaMonthDay],
  ['March 5, 3:05', toMonthDay],
  ['5 March', toDayMonth],
])('a date, its milliseconds and its text in local time all show as %s', (text, show) => {
  expect([tuesday, tuesday.getTime(), '2024-03-05T15:05:00'].map(show)).toEqual([text, text, text]);
});

// 0 counts as no date, not as the start of 1970; "soon" gets as far as dayjs and is found invalid
// there.
test('nothing shows where there is no date', () => {
  expect([undefined, null, '', 0, 'soon'].map((value) => toDayMonthCommaYear(value))).toEqual(['', '', '', '', '']);
});

// Just the named day is read, so a time of 23:59:59 in UTC can't move it into the next day,
// whatever the zone of the phone.
test.each([
  ['12/31/2023', 'Dec 31, 2023', 'December 31st, 2023'],
  ['3/5/2024', 'Mar 5, 2024', 'March 5th, 2024'],
  ['03/05/2024 23:59:59', 'Mar 5, 2024', 'March 5th, 2024'],
  ['2024-03-05', 'Mar 5, 2024', 'March 5th, 2024'],
  ['2024-03-05T23:59:59.000Z', 'Mar 5, 2024', 'March 5th, 2024'],
  ['2024-03-05T00:00:00+00:00', 'Mar 5, 2024', 'March 5th, 2024'],
  ['', '', ''],
  ['soon', '', ''],
])('the date %j of the gateway shows as %j, or in words', (value, short, inWords) => {
  expect([toShortMonthDayYearConver(value), toDayInWords(value)]).toEqual([short, inWords]);
});

// Days are counted as a fraction from the start of today: five days back at 15:05 is about -4.4,
// which is below -1 but not below -6, hence "last Thursday". Eight days ahead is past the last
// limit of 7 and gets the long form.
test.each([
  [-7, 15, 'February 27th 2024 at 03:05pm'],
  [-5, 15, 'last Thursday at 3:05 pm.'],
  [-1, 23, 'Yesterday at 11:05 pm.'],
  [0, 0, 'Today at 12:05 am.'],
  [1, 9, 'Tomorrow at 9:05 am.'],
  [6, 9, 'Monday at 9:05 am.'],
  [8, 9, 'March 13th 2024 at 09:05am'],
])('%i days from now at %i o’clock', (days, hour, text) => {
  jest.useFakeTimers({ now: tuesday });
  expect(toTodayTomorrowTimeOrDate(new Date(2024, 2, 5 + days, hour, 5))).toBe(text);
  jest.useRealTimers();
});

// JavaScript reads a text with a date and no time as UTC, so the local day is kept and its time
// dropped.
test('toDateTime gives the start of the day in UTC', () => {
  expect(toDateTime(tuesday).toISOString()).toBe('2024-03-05T00:00:00.000Z');
});

// 2023 has no February 29, and the second text has the wrong form. The clock is faked so that
// "now" can be compared exactly.
test.each(['20230229', '2024-02-29', '20240230', '', undefined])('%j is no day of the calendar: now it is', (value) => {
  jest.useFakeTimers({ now: tuesday });
  expect(parseDate(value, 'YYYYMMDD')).toEqual(tuesday);
  jest.useRealTimers();
});

test('a day of the calendar begins at midnight', () => {
  expect(parseDate('20240229', 'YYYYMMDD')).toEqual(new Date(2024, 1, 29));
});

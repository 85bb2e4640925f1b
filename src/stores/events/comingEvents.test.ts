/*
 * Checks, against a fixed clock, which events count as coming, how they are sorted and grouped,
 * and what calendar entry they make.
 */
import type { StoreEvent } from '#/stores/storeEvents';
import { calendarEntryOf } from './addToCalendar';
import { comingEvents, formatListWithDateToMonthSectionsData, timeText } from './comingEvents';

// Noon on March 15, 2025, as Date counts months from 0. An event at 9 that morning must still
// count, though it began three hours ago.
beforeEach(() => void jest.useFakeTimers({ now: new Date(2025, 2, 15, 12) }));
afterEach(() => void jest.useRealTimers());

/**
 * Months are given from 1 here and lowered by one for Date.
 */
const at = (name: string, ...date: [year: number, month: number, day: number, hour?: number]) =>
  ({ id: name, name, date: new Date(date[0], date[1] - 1, date[2], date[3] ?? 19), hasTime: true }) as StoreEvent;

test('events stand under their months from this one on, and next year’s of this month among them', () => {
  // The range ends on March 15, 2026 at noon, so March 5 is in and March 16 is out.
  const events = [
    at('next March', 2026, 3, 5),
    at('May, later', 2025, 5, 10, 20),
    at('May', 2025, 5, 10, 11),
    at('February', 2026, 2, 1),
    at('this morning', 2025, 3, 15, 9),
    at('yesterday', 2025, 3, 14),
    at('too far', 2026, 3, 16),
  ];
  const months = formatListWithDateToMonthSectionsData(events).map(({ title, data }) => [title, data.map((e) => e.id)]);
  expect(months).toEqual([
    ['March', ['this morning', 'next March']],
    ['May', ['May', 'May, later']],
    ['February', ['February']],
  ]);
});

test('the next event is the earliest one, whatever its month', () => {
  expect(comingEvents([at('next March', 2026, 3, 5), at('May', 2025, 5, 10)])[0]?.name).toBe('May');
});

test('an event late in the evening ends on the next day', () => {
  const { endDate } = calendarEntryOf({ ...at('Late', 2025, 3, 20), date: new Date(2025, 2, 20, 23, 30) });
  expect(endDate).toEqual(new Date(2025, 2, 21, 1, 30));
});

test('an event without a time takes the whole day', () => {
  const event = { ...at('Book fair', 2025, 3, 20, 0), hasTime: false };
  expect(timeText(event)).toBe('Thursday March 20th');
  // The event's midnight is moved by 12 hours, hence the start at noon.
  expect(calendarEntryOf(event)).toMatchObject({ allDay: true, startDate: new Date(2025, 2, 20, 12) });
});

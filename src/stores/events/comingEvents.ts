import dayjs from 'dayjs';
import { toMonth, toWeekdayCommaDayMonthCommaTime } from '#/core/dates/dates';
import type { StoreEvent } from '#/stores/storeEvents';

/** "Friday May 3rd | 07:30pm", or the day alone. */
export function timeText({ date, hasTime }: StoreEvent) {
  const text = toWeekdayCommaDayMonthCommaTime(date);
  return hasTime ? text : text.replace(/ \|.*/, '');
}

/** From this morning until a year from now, the earliest first. */
export function comingEvents(events: StoreEvent[]): StoreEvent[] {
  const start = dayjs().startOf('day');
  const end = dayjs().add(1, 'year');
  return events
    .filter(({ date }) => !start.isAfter(date) && !end.isBefore(date))
    .sort((a, b) => a.date.getTime() - b.date.getTime());
}

/** Coming events by month, beginning with this one, to which the same month of the next year belongs as well. */
export function formatListWithDateToMonthSectionsData(events: StoreEvent[]): { title: string; data: StoreEvent[] }[] {
  const coming = comingEvents(events);
  const thisMonth = new Date().getMonth();
  return Array.from({ length: 12 }, (_, index) => (thisMonth + index) % 12).flatMap((month) => {
    const data = coming.filter(({ date }) => date.getMonth() === month);
    return data[0] ? [{ title: toMonth(data[0].date), data }] : [];
  });
}

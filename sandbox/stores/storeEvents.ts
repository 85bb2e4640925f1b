import type { Store } from './stores';

export type StoreEvent = {
  eventId: number;
  name: string;
  /** Year, month and day at the store. */
  date: string;
  time24: string;
  eans: string[];
  genre: string;
};

/** What the stores put on, over and over. */
const programme: Omit<StoreEvent, 'eventId' | 'date'>[] = [
  { name: 'Drawing the Marsh: An Evening with Mara Lindqvist', time24: '19:00', eans: ['9780000120441'], genre: 'Art' },
  { name: 'Mystery Book Club: The Moonstone', time24: '18:30', eans: ['9780000120601'], genre: 'Mystery' },
  { name: 'Saturday Storytime: The Wind in the Willows', time24: '11:00', eans: ['9780000130600'], genre: 'Kids' },
  { name: 'Open Mic for New Poets', time24: '20:00', eans: [], genre: 'Poetry' },
  {
    name: 'Tea and Austen: Two Centuries of Pride and Prejudice',
    time24: '16:00',
    eans: ['9780000110107'],
    genre: 'Fiction',
  },
  { name: 'Walking with Thoreau: A Talk for City Dwellers', time24: '19:30', eans: ['9780000150301'], genre: 'Nature' },
];

const DAYS_BETWEEN = 9;
const ELEVEN_MONTHS = 334;

/** How many events a store has planned, where it isn't the usual number. */
const counts: Record<string, number> = { 2676: 20, 2677: 19, 2680: 0, 2681: 0, 2682: 1 };

/** The coming events of a store, the first one today. */
export const eventsAt = ({ id }: Store): StoreEvent[] =>
  Array.from({ length: counts[id] ?? 4 }, (_, index) => ({
    ...(programme[(Number(id) + index) % programme.length] as (typeof programme)[number]),
    eventId: Number(id) * 100 + index,
    date: dateIn(id === '2682' ? ELEVEN_MONTHS : index * DAYS_BETWEEN),
  }));

function dateIn(days: number) {
  const date = new Date();
  date.setDate(date.getDate() + days);
  const twoDigits = (number: number) => String(number).padStart(2, '0');
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

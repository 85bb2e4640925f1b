const DAY = 24 * 60 * 60 * 1000;

/** A day as "2026-10-13" is noon there, so that it stays the same day in every time zone. */
export const dayOf = (date: string) => new Date(`${date}T12:00`);

export const inDays = (days: number) => new Date(Date.now() + days * DAY);

/** "October 13, 2026" */
export const longDate = (date: Date) => date.toLocaleDateString('en-US', { dateStyle: 'long' });

/** "10/13/2026" */
export const shortDate = (date: Date) =>
  date.toLocaleDateString('en-US', { year: 'numeric', month: '2-digit', day: '2-digit' });

/** The day that lies so many days ahead, as "2026-10-13": for what is always about to come out. */
export const comingIn = (days: number) => inDays(days).toISOString().slice(0, 10);

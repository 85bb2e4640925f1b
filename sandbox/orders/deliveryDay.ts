/**
 * Words the date that lies some days ahead, in local time.
 */
const DAY = 24 * 60 * 60 * 1000;

/** "Friday, January 8" */
export const dayIn = (days: number) =>
  new Date(Date.now() + days * DAY).toLocaleDateString('en-US', { weekday: 'long', month: 'long', day: 'numeric' });

const entriesOf = (text: string, separator: string) => text.split(separator).map((entry) => entry.trim());

/** "Mon-Sat 9AM-9PM" as its two words; what has more words stays whole. */
const rowOf = (entry: string) => {
  const words = entry.split(' ');
  return words.length > 2 ? [entry] : words;
};

/** A store's hours, one row for each entry: the days, then the hours. */
export const hoursRows = (hours?: string) => (hours ? entriesOf(hours, ',').map(rowOf) : []);

/** The same for holidays. A store that says nothing about them has an empty row; only null gives none. */
export const holidayRows = (holidayHours?: string | null) =>
  typeof holidayHours === 'string' ? entriesOf(holidayHours, '|').map(rowOf) : [];

/** A store's hours as plain lines. */
export const hoursLines = (hours = '') => entriesOf(hours, ',').filter(Boolean);

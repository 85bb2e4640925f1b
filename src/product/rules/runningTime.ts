/*
 * Puts a running time of hours and minutes into words.
 */
import { pluralizeCount } from '#/core/text/text';

/** "10:32" as "10 hours, 32 minutes". */
export function convertTimeToText(time?: string) {
  if (!time) return '';
  const [hours = 0, minutes = 0] = time.split(':').map((part) => Number.parseInt(part, 10) || 0);
  const minutesText = `${minutes} ${minutes > 1 ? 'minutes' : 'minute'}`;
  // Without hours the minutes stand alone: "0:05" gives "5 minutes".
  return hours > 0 ? `${pluralizeCount(hours, 'hour', 'hours')}, ${minutesText}` : minutesText;
}

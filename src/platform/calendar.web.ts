/*
 * Turns a calendar entry into the text of an iCalendar file and has the browser download it
 * through a temporary link. It keeps the signatures of the phone's calendar code, but both
 * functions always answer true: a download asks for no permission and reports no outcome.
 */
import type { CalendarEntry } from './calendar';

export type { CalendarEntry };

/** Downloads the entry as a file that every calendar reads. */
export async function offerCalendarEntry(entry: CalendarEntry): Promise<boolean> {
  const address = URL.createObjectURL(new Blob([calendarFile(entry)], { type: 'text/calendar' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = 'event.ics';
  link.click();
  // The click only starts the download, so the address stays valid for another second before its
  // memory is released.
  setTimeout(() => URL.revokeObjectURL(address), 1000);
  return true;
}

/** A file needs no access. */
export const hasCalendarAccess = async () => true;

const calendarFile = ({ title, notes, startDate, endDate, allDay, location = '' }: CalendarEntry) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Q&F//Store events//EN',
    'BEGIN:VEVENT',
    `UID:${crypto.randomUUID()}`,
    `DTSTAMP:${timeText(new Date())}`,
    ...(allDay
      ? [`DTSTART;VALUE=DATE:${timeText(startDate).slice(0, 8)}`]
      : [`DTSTART:${timeText(startDate)}`, `DTEND:${timeText(endDate)}`]),
    `SUMMARY:${escaped(title)}`,
    `DESCRIPTION:${escaped(notes)}`,
    `LOCATION:${escaped(location)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');

/** "20250315T000000Z" */
const timeText = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');

/**
 * Backslash, semicolon and comma go first: "a, b" becomes "a\, b". Line breaks follow, or the
 * backslash of their "\n" would be doubled.
 */
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

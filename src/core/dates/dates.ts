import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(advancedFormat);
dayjs.extend(customParseFormat);

/** A date, milliseconds since 1970, or an ISO 8601 text. Without an offset the text is in local time. */
export type DateValue = Date | number | string;

const format = (value: DateValue | undefined, template: string) => {
  const date = dayjs(value);
  return date.isValid() ? date.format(template) : '';
};

/** Shows a date in the phone's time zone, in English. No date, no text. */
const formatter = (template: string) => (value?: DateValue | null) => (value ? format(value, template) : '');

export const toDayMonthCommaYear = formatter('MMMM D, YYYY');
export const toMonthDayYear = formatter('MMMM D, YYYY');
/** "03/7/2025" */
export const toMonthDayYearNumbers = formatter('MM/D/YYYY');
export const toShortMonthDayYear = formatter('MMM D, YYYY');
export const toWeekdayDayMonthPipeTime = formatter('dddd MMMM Do | hh:mma');
export const toWeekdayCommaDayMonthCommaTime = toWeekdayDayMonthPipeTime;
/** @public */ export const toWeekdayCommaDayMonthYearAtTime = formatter('dddd, MMMM Do YYYY [at] hh:mma');
/** @public */ export const monthDayYearAtTime = formatter('MMMM Do, YYYY [at] h:mma');
/** @public */ export const toWeekdayCommaDayMonth = formatter('dddd, MMMM Do');
export const toDayCommaMonthDay = formatter('dddd, MMMM DD');
/** @public */ export const toDay = formatter('D');
/** @public */ export const toWeekday = formatter('dddd');
export const toMonth = formatter('MMMM');
/** @public */ export const toMonthDay = formatter('MMMM D, h:mm');
/** Without a date it shows today's. @public */
export const toDayMonth = (value?: DateValue) => format(value, 'D MMMM');

/**
 * The gateway writes dates as "12/31/2027 23:59:59", and some as "2027-12-31T23:59:59Z". This gives all of them the first
 * form. They mean the day that they name, wherever the phone is.
 */
export const monthFirst = (text: string) => text.replace(/^(\d{4})-(\d\d)-(\d\d)T?/, '$2/$3/$1 ');

/** The day that a date of the gateway names. */
export function namedDay(value?: string | null) {
  const text = monthFirst(value ?? '');
  const date = dayjs(text, 'M/D/YYYY');
  // A thirteenth month would count on into the next year.
  const isInCalendar = date.month() + 1 === Number.parseInt(text, 10);
  return isInCalendar ? date.toDate() : undefined;
}

const toDayWithOrdinal = formatter('MMMM Do, YYYY');

/** A date of the gateway as "Mar 5, 2027". */
export const toShortMonthDayYearConver = (value?: string | null) => toShortMonthDayYear(namedDay(value));
/** The same as "March 5th, 2027". */
export const toDayInWords = (value?: string) => toDayWithOrdinal(namedDay(value));

const LONG_FORMAT = 'MMMM Do YYYY [at] hh:mma';
/** The wording for a time that lies fewer than so many days after the start of today. */
const RELATIVE_FORMATS: [days: number, template: string][] = [
  [-6, LONG_FORMAT],
  [-1, '[last] dddd [at] h:mm a.'],
  [0, '[Yesterday at] h:mm a.'],
  [1, '[Today at] h:mm a.'],
  [2, '[Tomorrow at] h:mm a.'],
  [7, 'dddd [at] h:mm a.'],
];

/** @public */ export function toTodayTomorrowTimeOrDate(value?: DateValue | null) {
  if (!value) return '';
  const days = dayjs(value).diff(dayjs().startOf('day'), 'day', true);
  const [, template] = RELATIVE_FORMATS.find(([end]) => days < end) ?? [null, LONG_FORMAT];
  return format(value, template);
}

/** The start, in UTC, of the day that the phone's calendar shows for a time; today without one. @public */
export const toDateTime = (value?: DateValue) => new Date(dayjs(value).format('YYYY-MM-DD'));

/** Reads a date that must look exactly like `checkFormat`. What doesn't counts as now. */
export function parseDate(value: string | undefined, format: string, checkFormat = 'YYYYMMDD') {
  return dayjs(value, checkFormat, true).isValid() ? dayjs(value, format).toDate() : new Date();
}

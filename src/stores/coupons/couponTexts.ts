import dayjs from 'dayjs';
import calendar from 'dayjs/plugin/calendar';
import type { Coupon } from '#/stores/memberCoupons';

dayjs.extend(calendar);

/**
 * When a coupon ends, by the days of the customer's calendar. One that ended within a week tells the day and the time, and
 * one without an end nothing.
 */
export function expiryText({ endDate }: Pick<Coupon, 'endDate'>) {
  const end = dayjs(endDate);
  if (!endDate || !end.isValid()) return '';
  return end.calendar(null, {
    sameDay: '[Expiring Today]',
    nextDay: '[Expires Tomorrow]',
    nextWeek: '[Expires] dddd',
    sameElse: dayjs().isAfter(end) ? '[Expired]' : '[Expires] MMMM D',
  });
}

export function availabilityText({ inStore, online }: Pick<Coupon, 'inStore' | 'online'>) {
  if (!inStore) return 'Online only';
  return online ? 'In store & online' : 'In store only';
}

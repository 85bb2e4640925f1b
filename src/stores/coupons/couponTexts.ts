import dayjs from 'dayjs';
import calendar from 'dayjs/plugin/calendar';
import type { Coupon } from '#/stores/memberCoupons';

dayjs.extend(calendar);

/** When a coupon ends, by the days of the customer's calendar. One that ended within a week tells the day and the time. */
export const expiryText = ({ endDate }: Pick<Coupon, 'endDate'>) =>
  dayjs(endDate).calendar(null, {
    sameDay: '[Expiring Today]',
    nextDay: '[Expires Tomorrow]',
    nextWeek: '[Expires] dddd',
    sameElse: dayjs().isAfter(endDate) ? '[Expired]' : '[Expires] MMMM D',
  });

export function availabilityText({ inStore, online }: Pick<Coupon, 'inStore' | 'online'>) {
  if (!inStore) return 'Online only';
  return online ? 'In store & online' : 'In store only';
}

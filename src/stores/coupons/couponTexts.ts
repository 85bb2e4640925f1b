import dayjs from 'dayjs';
import { toMonth, toWeekday } from '#/core/dates/dates';
import type { Coupon } from '#/stores/memberCoupons';

/** When a coupon ends, by the days of the customer's calendar. */
export function expiryText({ endDate }: Pick<Coupon, 'endDate'>) {
  const end = dayjs(endDate);
  // Days differ in length when the clocks change.
  const days = Math.round(end.startOf('day').diff(dayjs().startOf('day'), 'day', true));
  if (days < 0) return 'Expired';
  if (days === 0) return 'Expiring Today';
  if (days === 1) return 'Expires Tomorrow';
  return days < 7 ? `Expires ${toWeekday(end.toDate())}` : `Expires ${toMonth(end.toDate())} ${end.date()}`;
}

export function availabilityText({ inStore, online }: Pick<Coupon, 'inStore' | 'online'>) {
  if (!inStore) return 'Online only';
  return online ? 'In store & online' : 'In store only';
}

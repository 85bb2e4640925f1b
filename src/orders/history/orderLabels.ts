/*
 * Derives the two texts of a line in the order history from the order's status and the line's
 * days. Each text is chosen on its own; where both come out the same, the date label is dropped,
 * so "PickedUP" is said once.
 */
import { namedDay, toDayCommaMonthDay } from '#/core/dates/dates';
import { isCanceledStatus, isReadyForPickup } from '../rules';
import type { OrderHistoryLineItem } from './orderHistory';

const PREORDER_STATUSES = ['Pre-Order', 'Pre Ordered'];
const ARRIVED_STATUSES = ['PickedUP', 'In Your Digital Library'];

const isSent = (status: string) =>
  status.toLowerCase() === 'sent' || ['Sent/Ready for Use', 'Ready for Use'].includes(status);

/** "03/05/2024" as "Tuesday, March 05", whose number never stands alone in a line. */
const toLongDay = (day?: string) => toDayCommaMonthDay(namedDay(day)).replace(/ (?=\d)/, '\u00a0');

/** What to say of an order's line: when it comes or came, and how it stands. Either may be empty. */
export function labelsOf(status: string, line: OrderHistoryLineItem) {
  const dateLabel = dateLabelOf(status, line);
  const statusLabel = statusLabelOf(status);
  return { dateLabel: dateLabel === statusLabel ? '' : dateLabel, statusLabel };
}

function statusLabelOf(status: string) {
  // `dateLabelOf` already returns these statuses as its text.
  if (isCanceledStatus(status) || isSent(status)) return '';
  if (status === 'ReadyForPickUP') return 'Ready for Pickup';
  return status === 'InProgress' ? 'In Progress' : status;
}

function dateLabelOf(status: string, { deliveryDate, expectedDeliveryDate }: OrderHistoryLineItem) {
  if (isReadyForPickup(status)) return 'Pick up in Store';
  // Decided before a day is looked at, so a canceled line with an expected day promises no
  // arrival.
  if (ARRIVED_STATUSES.includes(status) || isCanceledStatus(status) || isSent(status)) return status;
  const day = deliveryDate || expectedDeliveryDate;
  if (PREORDER_STATUSES.includes(status) && day) return `Expected to ship ${toLongDay(day)}`;
  // Without a delivery day, a shipped line falls through to the estimate: "Estimated arrival
  // Tuesday, March 05".
  if (status === 'Shipped' && deliveryDate) return `Shipped ${toLongDay(deliveryDate)}`;
  return expectedDeliveryDate ? `Estimated arrival ${toLongDay(expectedDeliveryDate)}` : '';
}

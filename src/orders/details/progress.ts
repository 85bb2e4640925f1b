import dayjs from 'dayjs';
import { isEGiftCardType } from '#/catalog/vocabulary';
import type { OrderItem } from '../placedOrder';
import { isCanceledStatus } from '../rules';

const BEGINNING = [
  'Open',
  'Back Ordered',
  'Pre-Order',
  'Processing',
  'Released',
  'Pre Ordered',
  'Allocated',
  'InProgress',
];
const digitalProgressStatus = [...BEGINNING, 'Preparing Shipment'];
const progressStatus = [...BEGINNING, 'Preorder', 'Locating Item'];
const midStatus = ['Preparing Shipment', 'Partial Shipment', 'Ready for Pickup', 'ReadyForPickUP'];
const compStatus = [
  'Shipped',
  'In Your Digital Library',
  'Sent / Ready for Use',
  'Sent',
  'In Your Credit Balance',
  'Ready for Use',
  'PickedUP',
];

const LABELS: Record<string, string> = {
  InProgress: 'In Progress',
  ReadyForPickUP: 'Ready For Pickup',
  PickedUP: 'Picked Up',
};
const WITHOUT_ESTIMATE = ['warranty', 'magazine'];

/** Where an item stands on its way, which has two steps for what is sent electronically and three for the rest. */
export type Progress = {
  steps: number;
  reached: number;
  isCanceled: boolean;
  label: string;
  /** When it arrives or arrived, where that is known. */
  date: string;
};

/** Nothing for an electronic item that is said to wait in a store. A status that nobody knows counts as the last step. */
export function progressOf(item: OrderItem, isPickup: boolean): Progress | null {
  const { orderStatus, isElectronic, skuType } = item;
  const status = orderStatus ?? 'Cancelled';
  const steps = isElectronic ? 2 : 3;
  const label = (orderStatus && LABELS[orderStatus]) || orderStatus || '';
  if (isCanceledStatus(status)) return { steps: 2, reached: 2, isCanceled: true, label, date: dateOf(item) };

  const isFirst = (isElectronic ? digitalProgressStatus : progressStatus).includes(status);
  const isMiddle = !isFirst && midStatus.includes(status);
  if (isElectronic && isMiddle) return null;
  if (!isFirst && !isMiddle) {
    return { steps, reached: steps, isCanceled: false, label, date: isElectronic ? '' : dateOf(item) };
  }
  const day = dateOf(item);
  const hasEstimate =
    day && !isPickup && !isEGiftCardType(skuType) && !WITHOUT_ESTIMATE.includes(skuType.toLowerCase());
  const estimate = `${status === 'Preorder' ? 'Est. to Ship' : 'Est. Arrival'}: ${day}`;
  return { steps, reached: isFirst ? 1 : 2, isCanceled: false, label, date: hasEstimate ? estimate : '' };
}

/** "Mar. 7": when a completed item left, or when another is to arrive. */
function dateOf({ orderStatus = '', shipDate, deliveryDate }: OrderItem) {
  const day = dayjs((compStatus.includes(orderStatus) && shipDate) || deliveryDate || shipDate || null);
  return day.isValid() ? day.format('MMM. D') : '';
}

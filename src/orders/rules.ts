import { digitsIn } from '#/core/text/digits';
import { formatStorePhoneNumber } from '#/core/text/phoneNumber';
import { useCustomer } from '#/customer/customer';
import type { OrderDetailsRecord, OrderItem, OrderShippingGroup } from './placedOrder';

const EDITABLE_STATUSES = ['Processing', 'Open', 'Created', 'Preorder', 'Back Ordered'];

export const isReadyForPickup = (status = '') => ['ReadyForPickUP', 'Ready for Pickup'].includes(status);

export const isCanceledStatus = (status = '') => ['canceled', 'cancelled'].includes(status.toLowerCase());

/** What a parcel brings; the rest is picked up or sent electronically. */
export const isDelivery = ({ bopis, electronic }: OrderShippingGroup) => !bopis && !electronic;

/** Whether an order has been paid in a way that the app can change, or give back. */
export const hasPayment = ({ cardType, creditPurchase, orderPrice }: OrderDetailsRecord) =>
  Boolean(cardType || creditPurchase || orderPrice);

/** Whether an item can still be had back. */
export const isCancelable = ({ eligibleForCancel, orderStatus }: OrderItem) =>
  eligibleForCancel && orderStatus !== 'Canceled';

/** For some minutes after the purchase the customer can still change where the order goes and how it is paid. */
export const isEditWindowOpen = (order: OrderDetailsRecord) =>
  EDITABLE_STATUSES.includes(order.orderStatus) && order.orderPrice !== 0 && hasPayment(order);

/** The address with which a placed order is looked up. A guest may have used several, so the order's own counts first. */
export function orderEmail(order?: OrderDetailsRecord) {
  const { atgProfile, guestEmail } = useCustomer.getState();
  return order?.email || atgProfile?.email || guestEmail || order?.billingAddress?.email || '';
}

/** "+1 (212) 555-0142". What has not ten digits stays as it is. */
export function formatNumberWithCode({ code = '', number = '' }: { code?: string; number?: string }) {
  const digits = digitsIn(number);
  return digits.length === 10 ? (code && `+${code} `) + formatStorePhoneNumber(digits) : number;
}

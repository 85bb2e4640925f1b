import { postalKey } from '#/addresses/postalKey';
import { getGenericOrderDetails } from '#/cart/calls/cartCalls';
import { onCustomerLeaving } from '#/core/customer';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { readList } from '#/core/http/records';
import type { GenericLine, GenericOrderRecord, OrderRecord, ShippingGroupRecord } from './orderReply';
import { ShippingGroupType } from './shippingGroups';

/** What the gateway has told last, and how the order was to travel then. */
type Notes = { order: Partial<GenericOrderRecord>; groups: ShippingGroupRecord[] };

const noNotes: Notes = { order: {}, groups: [] };
let latest = noNotes;
onCustomerLeaving(() => {
  latest = noNotes;
});

/** Asks for the gateway's notes about the order anew. What can't be had now is as it was. */
export async function loadNotes({ shippingGroups = [] }: OrderRecord, awaitedBy?: AwaitedBy) {
  const { data } = await getGenericOrderDetails(awaitedBy).catch(getStandardFailureAPIResponse);
  if (data?.order) latest = { order: data.order, groups: shippingGroups };
}

/** The notes that are known so far. Nobody is promised the day of another speed or address. */
export function notesFor({ shippingGroups = [] }: OrderRecord) {
  const { order, groups } = latest;
  const isArrivalNew = shippingGroups.some((group) =>
    travelsAnew(
      group,
      groups.find(({ id }) => id === group.id),
    ),
  );
  const lines = readList(order.commerceItems, (line): [string, GenericLine] => [
    line.id,
    isArrivalNew ? { ...line, deliveryPromiseMsg: undefined, deliveryPromiseNoteCheckout: undefined } : line,
  ]);
  return { ...order, lines: new Map(lines), isArrivalNew };
}

/** As long as a parcel has no speed or address, the day is that of the usual one. */
function travelsAnew(group: ShippingGroupRecord, former?: ShippingGroupRecord) {
  if (!former || group.shippingGroupClassType === ShippingGroupType.PICKUP) return false;
  const [speed, address] = [former.shippingMethod, former.shippingAddress];
  if (speed && speed !== group.shippingMethod) return true;
  return Boolean(address && group.shippingAddress && postalKey(address) !== postalKey(group.shippingAddress));
}

import { postalKey } from '#/addresses/postalKey';
import { getGenericOrderDetails } from '#/cart/calls/cartCalls';
import { onCustomerLeaving } from '#/core/customer';
import type { Awaiter } from '#/core/gateway/awaiter';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { readList } from '#/core/http/records';
import type { GenericLine, GenericOrderRecord, OrderRecord, ShippingGroupRecord } from './orderReply';

type Notes = Omit<GenericOrderRecord, 'commerceItems'> & { lineNotes: Map<string, GenericLine> };

const noNotes: Notes = { lineNotes: new Map() };

/** The gateway's latest notes about the open order, and the order that they were about. */
let latest: { notes: Notes; groups: ShippingGroupRecord[] } = { notes: noNotes, groups: [] };
onCustomerLeaving(() => {
  latest = { notes: noNotes, groups: [] };
});

/** Asks for them anew. What can't be had now is as it was. */
export async function loadNotes({ shippingGroups = [] }: OrderRecord, awaitedBy?: Awaiter) {
  const { data } = await getGenericOrderDetails(awaitedBy).catch(getStandardFailureAPIResponse);
  if (!data?.order) return;
  const { commerceItems, ...notes } = data.order;
  latest = {
    notes: { ...notes, lineNotes: new Map(readList(commerceItems, (line) => [line.id, line])) },
    groups: shippingGroups,
  };
}

/** What is known so far. Nobody is promised a day that belongs to another speed or address. */
export function notesFor({ shippingGroups = [] }: OrderRecord): Notes {
  const { notes, groups } = latest;
  if (
    !shippingGroups.some((group) =>
      hasNewWay(
        group,
        groups.find(({ id }) => id === group.id),
      ),
    )
  )
    return notes;
  const withoutDay = [...notes.lineNotes].map(([id, line]): [string, GenericLine] => [
    id,
    { ...line, deliveryPromiseMsg: undefined, deliveryPromiseNoteCheckout: undefined },
  ]);
  return { ...notes, lineNotes: new Map(withoutDay) };
}

/** Until a parcel has a speed or an address, the day is that of the usual ones. */
const hasNewWay = (group: ShippingGroupRecord, former?: ShippingGroupRecord) =>
  Boolean(
    (former?.shippingMethod && former.shippingMethod !== group.shippingMethod) ||
      (former?.shippingAddress &&
        group.shippingAddress &&
        postalKey(former.shippingAddress) !== postalKey(group.shippingAddress)),
  );

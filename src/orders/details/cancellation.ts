import { changeOrder } from '../changes/refusal';
import { submitOrderToCancel } from '../orderCalls';
import type { OrderDetailsRecord, OrderItem } from '../placedOrder';
import { isCanceledStatus } from '../rules';

/** An item that the customer has ticked, or given a reason for, while cancelling. */
export type CancellationEntry = { commerceItemId: string; name: string; reason: string; selected: boolean };

/** Ticks an item, or takes its tick back. Its reason stays. */
export const toggleItem = (entries: CancellationEntry[], item: OrderItem) =>
  changeEntry(entries, item, ({ selected }) => ({ selected: !selected }));

/** A reason alone doesn't tick its item. */
export const giveReason = (entries: CancellationEntry[], item: OrderItem, reason: string) =>
  changeEntry(entries, item, () => ({ reason }));

function changeEntry(
  entries: CancellationEntry[],
  { commerceItemId, name }: OrderItem,
  change: (entry: CancellationEntry) => Partial<CancellationEntry>,
) {
  const known = entries.some((entry) => entry.commerceItemId === commerceItemId);
  const all = known ? entries : [...entries, { commerceItemId, name, reason: '', selected: false }];
  return all.map((entry) => (entry.commerceItemId === commerceItemId ? { ...entry, ...change(entry) } : entry));
}

/** What is ticked and can still be had back. */
export const selectedIn = (entries: CancellationEntry[], cancelable: OrderItem[]) =>
  entries.filter((entry) => entry.selected && cancelable.some(isLineOf(entry)));

const isLineOf =
  ({ commerceItemId }: CancellationEntry) =>
  (item: OrderItem) =>
    item.commerceItemId === commerceItemId;

/** Why the selection can't be sent yet. The first item alone needs a reason. */
export function missingIn([first]: CancellationEntry[]) {
  if (!first) return 'No items were selected for cancel.';
  return first.reason ? undefined : 'Please select the reason to cancel the selected item(s)!';
}

export const cancelItems = (order: OrderDetailsRecord, selected: CancellationEntry[]) =>
  changeOrder(order, {
    send: () => submitOrderToCancel(cancellationOf(order, selected)),
    judge: ({ data }) => ({ success: Boolean(data?.successMsg) }),
    isIn: ({ groups }) => {
      const lines = groups.flatMap(({ items }) => items);
      return selected.every((entry) =>
        lines.filter(isLineOf(entry)).every(({ orderStatus }) => isCanceledStatus(orderStatus)),
      );
    },
  });

/** What the gateway wants to know: the items, and under the id of each the reason. */
const cancellationOf = ({ orderNumber, atgOrderId }: OrderDetailsRecord, items: CancellationEntry[]) => ({
  atgOrderIdToCancel: atgOrderId,
  orderIdToCancel: orderNumber,
  ...Object.fromEntries(items.map(({ commerceItemId, reason }) => [commerceItemId, reason])),
  commerceItemsToCancel: items.map(({ commerceItemId }) => commerceItemId).join(),
});

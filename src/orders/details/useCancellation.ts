/*
 * Keeps the state of cancelling items of an order and leads through its stages. First begin opens
 * the choice, then submit checks it and asks for confirmation, and confirm sends it, tells the
 * result and closes the page on success. Ticks and reasons live in entries, from which the
 * selection is worked out on every render.
 */
import { useState } from 'react';
import { problemOf } from '#/core/change';
import { useClosePage } from '#/navigation/useClosePage';
import { useBusy } from '#/ui/buttons/useBusy';
import { useLoaded } from '#/ui/screens/useLoaded';
import { useOrderToast } from '../changes/useOrderToast';
import { getOrderCancellationReasons } from '../orderCalls';
import type { OrderDetailsRecord } from '../placedOrder';
import { isCancelable } from '../rules';
import { type CancellationEntry, cancelItems, giveReason, missingIn, selectedIn, toggleItem } from './cancellation';
import type { Cancelling } from './OrderLine';

/** Lets the customer choose what to cancel. Afterwards they are back where they came from. */
export function useCancellation(order: OrderDetailsRecord, onAsked: (mayHaveChanged: boolean) => void) {
  const closePage = useClosePage();
  const { tellSuccess, tellProblem } = useOrderToast();
  const { isBusy, run } = useBusy();
  const [isCancelling, setIsCancelling] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);
  const [entries, setEntries] = useState<CancellationEntry[]>([]);
  // Until begin is called the loader answers with an empty list and asks the gateway nothing. The
  // key changes along with the mode.
  const reasons = useLoaded(String(isCancelling), async () => (isCancelling ? getOrderCancellationReasons() : []));
  const cancelable = order.groups.flatMap(({ items }) => items.filter(isCancelable));
  // Checked against the present order, so an item that can no longer be cancelled drops out even
  // if its tick remains in entries.
  const selected = selectedIn(entries, cancelable);

  const submit = () => {
    const missing = missingIn(selected);
    if (missing) tellProblem(missing);
    else setIsConfirming(true);
  };

  const confirm = () =>
    run(async () => {
      // The order's owner is told before the outcome is judged, so it hears of failures too. A
      // problem returns early and leaves the page open.
      const outcome = await cancelItems(order, selected);
      // Whatever has been answered: how the order stands, it says best itself.
      onAsked(outcome.kind !== 'refused');
      const problem = problemOf(outcome, 'Something went wrong Please try again later');
      if (problem) return tellProblem(problem);
      tellSuccess('Item(s) canceled successfully');
      closePage();
    });

  const cancelling: Cancelling | null = isCancelling
    ? {
        entries,
        reasons: reasons.data ?? [],
        // Updating from the current list keeps two changes made before the next render from
        // overwriting each other.
        onToggle: (item) => setEntries((current) => toggleItem(current, item)),
        onGiveReason: (item, reason) => setEntries((current) => giveReason(current, item, reason)),
      }
    : null;

  return {
    cancelling,
    /** Nothing of the order can be had back any more. */
    isOver: cancelable.length === 0,
    begin: () => setIsCancelling(true),
    submit,
    isBusy,
    /** Without a reason nothing can be cancelled. */
    hasReasons: reasons.data !== null,
    loadReasons: reasons.retry,
    isConfirming,
    chosenNames: selected.map(({ name }) => name).join(),
    confirm,
    // Ticks and reasons stay as they were.
    dismiss: () => setIsConfirming(false),
  };
}

export type Cancellation = ReturnType<typeof useCancellation>;

import { useEffect, useState } from 'react';
import { pop } from '#/navigation/service';
import { useBusy } from '#/ui/buttons/useBusy';
import { useOrderToast } from '../changes/useOrderToast';
import { getOrderCancellationReasons, submitOrderToCancel } from '../orderCalls';
import type { OrderDetailsRecord } from '../placedOrder';
import { type CancellationEntry, cancellationOf, giveReason, problemOf, toggleItem } from './cancellation';
import type { Cancelling } from './OrderLine';

/** Lets the customer choose what to cancel. Afterwards they are back where they came from. */
export function useCancellation(order: OrderDetailsRecord, onCancelled: () => void) {
  const { tellSuccess, tellProblem } = useOrderToast();
  const { isBusy, run } = useBusy();
  const [isCancelling, setIsCancelling] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);
  const [entries, setEntries] = useState<CancellationEntry[]>([]);
  const [reasons, setReasons] = useState<string[]>([]);
  const selected = entries.filter((entry) => entry.selected);

  useEffect(() => {
    if (isCancelling) getOrderCancellationReasons().then(setReasons);
  }, [isCancelling]);

  const submit = () => {
    const problem = problemOf(selected);
    if (problem) tellProblem(problem);
    else setIsConfirming(true);
  };

  const confirm = () =>
    run(async () => {
      if (!(await submitOrderToCancel(cancellationOf(order.orderNumber, order.atgOrderId, selected)))) {
        return tellProblem('Something went wrong Please try again later');
      }
      tellSuccess('Item(s) canceled successfully');
      onCancelled();
      pop();
    });

  const cancelling: Cancelling | null = isCancelling
    ? {
        entries,
        reasons,
        onToggle: (item) => setEntries((current) => toggleItem(current, item)),
        onGiveReason: (item, reason) => setEntries((current) => giveReason(current, item, reason)),
      }
    : null;

  return {
    cancelling,
    begin: () => setIsCancelling(true),
    submit,
    isBusy,
    confirmation: {
      isOpen: isConfirming,
      names: selected.map(({ name }) => name).join(),
      confirm,
      dismiss: () => setIsConfirming(false),
    },
  };
}

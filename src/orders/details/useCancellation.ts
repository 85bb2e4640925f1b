import { useEffect, useState } from 'react';
import { pop } from '#/navigation/service';
import { useBusy } from '#/ui/buttons/useBusy';
import { useToast } from '#/ui/toasts/ToastHost';
import { showToast, ToastStyle, ToastTypes } from '#/ui/toasts/toasts';
import { getOrderCancellationReasons, submitOrderToCancel } from '../orderCalls';
import type { OrderDetailsRecord } from '../placedOrder';
import { type CancellationEntry, cancellationOf, giveReason, problemOf, toggleItem } from './cancellation';
import type { Cancelling } from './OrderLine';

/** Lets the customer choose what to cancel. Afterwards they are back where they came from. */
export function useCancellation(order: OrderDetailsRecord, onCancelled: () => void) {
  const toast = useToast();
  const { isBusy, run } = useBusy();
  const [isCancelling, setIsCancelling] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);
  const [entries, setEntries] = useState<CancellationEntry[]>([]);
  const [reasons, setReasons] = useState<string[]>([]);
  const selected = entries.filter((entry) => entry.selected);

  useEffect(() => {
    if (isCancelling) getOrderCancellationReasons().then(setReasons);
  }, [isCancelling]);

  const tell = (primary: string, style: ToastStyle) => showToast({ toast, primary, type: ToastTypes.NoAction, style });

  const submit = () => {
    const problem = problemOf(selected);
    if (problem) tell(problem, ToastStyle.Error);
    else setIsConfirming(true);
  };

  const confirm = () =>
    run(async () => {
      if (!(await submitOrderToCancel(cancellationOf(order.orderNumber, order.atgOrderId, selected)))) {
        return void tell('Something went wrong Please try again later', ToastStyle.Error);
      }
      tell('Item(s) canceled successfully', ToastStyle.Success);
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

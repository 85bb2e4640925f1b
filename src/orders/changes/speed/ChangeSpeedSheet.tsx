/*
 * Lists the speeds open to one shipment and sends the chosen one to the gateway. A press on Update
 * first asks whether the card's security code is needed; the speed then either goes straight to
 * update or waits in state until CvvDialog gives a code. Once a change has been sent, the order is
 * loaded anew whatever the outcome, because even a failed attempt may have altered it.
 */
import { useState } from 'react';
import type { DeliveryOption } from '#/cart/delivery/deliveryOptions';
import { useOpening } from '#/navigation/useOpening';
import { openPaymentTransaction } from '#/payment/processor/paymentTransaction';
import { useBusy } from '#/ui/buttons/useBusy';
import { useLoaded } from '#/ui/screens/useLoaded';
import type { OrderDetailsRecord, OrderShippingGroup } from '../../placedOrder';
import { CvvDialog } from '../CvvDialog';
import { confirmCvv, isCvvNeeded } from '../confirmCvv';
import { useOrderToast } from '../useOrderToast';
import { DeliveryOptionsModel } from './DeliveryOptionsModel';
import { changeSpeed, likelySpeed, loadSpeeds, SPEED_CHANGED, SPEED_UNCLEAR } from './speeds';

type ChangeSpeedSheetProps = {
  order: OrderDetailsRecord;
  group: OrderShippingGroup;
  onClose: () => void;
  /** The order has to be loaded anew. */
  onChanged: () => void;
};

/** Makes a shipment of a placed order faster or slower. Where the card's security code is needed, it is asked for first. */
export function ChangeSpeedSheet({ order, group, onClose, onChanged }: ChangeSpeedSheetProps) {
  const { data: speeds, retry } = useLoaded(group.shippingGroupID ?? '', () => loadSpeeds(order, group));
  const { tellAndClose, tellProblemInSheet } = useOrderToast();
  const opening = useOpening({ onClose, onProblem: tellProblemInSheet, subject: 'Your order' });
  const { isBusy, run } = useBusy();
  const [waitingForCvv, setWaitingForCvv] = useState<DeliveryOption | null>(null);

  async function update(speed: DeliveryOption, cvv = '') {
    // Opened before the change is sent, and only when there is a code to confirm after it.
    const transaction = cvv ? openPaymentTransaction(order.orderNumber) : undefined;
    const refusal = await changeSpeed(order, speed);
    // The change may or may not have gone through, so the order is loaded anew but the code isn't
    // confirmed.
    if (refusal === SPEED_UNCLEAR) {
      onChanged();
      return opening.tell(refusal);
    }
    // A refusal ends the expression early: the code is confirmed only for a change that was
    // accepted.
    const problem = refusal || (cvv && (await confirmCvv(order, cvv, SPEED_UNCLEAR, transaction)));
    onChanged();
    if (problem) tellAndClose(opening, problem);
    else opening.close(SPEED_CHANGED);
  }

  const submit = (speed: DeliveryOption) =>
    run(async () => {
      const isNeeded = await isCvvNeeded(order);
      // Nothing has been sent yet. It stops here when nobody can say whether a code is needed, or
      // when the sheet that would ask for it has gone.
      if (isNeeded === null || (isNeeded && !opening.isThere())) opening.tell(SPEED_UNCLEAR);
      else if (isNeeded) setWaitingForCvv(speed);
      else await update(speed);
    });

  return (
    <DeliveryOptionsModel
      isBusy={isBusy}
      marked={speeds ? likelySpeed(speeds, order) : undefined}
      onClose={onClose}
      onRetry={retry}
      onUpdate={submit}
      speeds={speeds}
    >
      {waitingForCvv && (
        <CvvDialog
          cardType={order.cardType}
          onCancel={() => setWaitingForCvv(null)}
          onConfirm={(cvv) => {
            // This closes the dialog, but the handler still holds the speed from its own render,
            // so the next line can pass it on.
            setWaitingForCvv(null);
            run(() => update(waitingForCvv, cvv));
          }}
        />
      )}
    </DeliveryOptionsModel>
  );
}

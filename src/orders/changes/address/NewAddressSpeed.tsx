import { useState } from 'react';
import type { DeliveryOption } from '#/checkout/deliveryOptions';
import { useBusy } from '#/ui/buttons/useBusy';
import type { OrderDetailsRecord } from '../../placedOrder';
import { CvvDialog } from '../CvvDialog';
import { confirmCvv, isCvvNeeded } from '../confirmCvv';
import { REFUSED, type Refusal } from '../refusal';
import { DeliveryOptionsModel } from '../speed/DeliveryOptionsModel';
import { changeSpeed, SPEED_CHANGED } from '../speed/speeds';
import { useOrderToast } from '../useOrderToast';

type NewAddressSpeedProps = {
  order: OrderDetailsRecord;
  speeds: DeliveryOption[];
  onClose: () => void;
  /** The order has to be loaded anew. */
  onChanged: () => void;
};

/** Asks how fast an order travels to its new address, and then for the card's security code, where it is needed. */
export function NewAddressSpeed({ order, speeds, onClose, onChanged }: NewAddressSpeedProps) {
  const { tellSuccess, tellProblemInSheet } = useOrderToast();
  const { isBusy, run } = useBusy();
  const [isCvvAsked, setIsCvvAsked] = useState(false);

  function end(refusal: Refusal) {
    onChanged();
    // It can be tried again.
    if (refusal) return tellProblemInSheet(refusal);
    onClose();
    tellSuccess(SPEED_CHANGED);
  }

  const submit = (speed: DeliveryOption) =>
    run(async () => {
      const refusal = await changeSpeed(order, speed);
      // When nobody says whether the code is needed, it is.
      if (refusal || (await isCvvNeeded(order)) === false) return end(refusal);
      setIsCvvAsked(true);
      // The order has the speed already, whatever the customer does now.
      onChanged();
    });

  return (
    <DeliveryOptionsModel isBusy={isBusy} marked={speeds[0]} onClose={onClose} onUpdate={submit} speeds={speeds}>
      {isCvvAsked && (
        <CvvDialog
          cardType={order.cardType}
          closesBeside
          mayBeEmpty
          onCancel={() => setIsCvvAsked(false)}
          onConfirm={(cvv) => {
            setIsCvvAsked(false);
            run(async () => end(await confirmCvv(order, cvv, REFUSED)));
          }}
        />
      )}
    </DeliveryOptionsModel>
  );
}

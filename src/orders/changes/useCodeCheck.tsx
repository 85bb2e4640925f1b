import { useState } from 'react';
import { useBusy } from '#/ui/buttons/useBusy';
import { useIsThere } from '#/ui/overlays/useIsThere';
import type { OrderDetailsRecord } from '../placedOrder';
import { CvvDialog } from './CvvDialog';
import { confirmCvv, isCvvNeeded } from './confirmCvv';
import { REFUSED, type Refusal } from './refusal';

type CodeCheck = {
  order: OrderDetailsRecord;
  /** Of the card that pays now. */
  cardType?: string;
  /** A press beside the dialog cancels, too. */
  closesBeside?: boolean;
  /** Only now can a success be told. */
  onEnd: (refusal: Refusal) => void;
};

const NOT_CONFIRMED = "Your order has changed, but your card's security code hasn't been confirmed.";

/**
 * After an accepted change, the gateway may want the card's security code. The dialog that asks for it stands among the
 * children of the sheet in which the change was made.
 */
export function useCodeCheck({ order, cardType = order.cardType, closesBeside, onEnd }: CodeCheck) {
  const [isAsked, setIsAsked] = useState(false);
  const { isBusy, run } = useBusy();
  const isThere = useIsThere();

  /** Gives whether the customer is asked. */
  async function check() {
    // When nobody says whether it is needed, it is.
    const isNeeded = (await isCvvNeeded(order)) !== false;
    const canAsk = isNeeded && isThere();
    if (canAsk) setIsAsked(true);
    else onEnd(isNeeded ? NOT_CONFIRMED : null);
    return canAsk;
  }

  const dialog = isAsked && (
    <CvvDialog
      cardType={cardType}
      closesBeside={closesBeside}
      mayBeEmpty
      onCancel={() => setIsAsked(false)}
      onConfirm={(cvv) => {
        setIsAsked(false);
        run(async () => onEnd(await confirmCvv(order, cvv, REFUSED)));
      }}
    />
  );
  return { check, dialog, isConfirming: isBusy };
}

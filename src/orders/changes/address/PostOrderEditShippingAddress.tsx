/*
 * Leads a placed order through up to three steps: a new address, a speed for it, and the card's
 * security code where that is asked for. The speeds state decides which sheet is shown, and the
 * code dialog is drawn inside whichever one is open. Each step changes the order at once, so
 * onChanged is called along the way and not just at the end. Refusals and the result of the code
 * check come together in end.
 */
import { useState } from 'react';
import type { DeliveryOption } from '#/cart/delivery/deliveryOptions';
import { Constant } from '#/core/validation/constant';
import { useOpening } from '#/navigation/useOpening';
import { useBusy } from '#/ui/buttons/useBusy';
import type { OrderDetailsRecord } from '../../placedOrder';
import { isDelivery } from '../../rules';
import type { Refusal } from '../refusal';
import { DeliveryOptionsModel } from '../speed/DeliveryOptionsModel';
import { changeSpeed, loadSpeeds, SPEED_CHANGED } from '../speed/speeds';
import { useCodeCheck } from '../useCodeCheck';
import { useOrderToast } from '../useOrderToast';
import { EditAddressSheet } from './EditAddressSheet';
import { sendToNewAddress, sendToSavedAddress } from './sendElsewhere';

type PostOrderEditShippingAddressProps = {
  order: OrderDetailsRecord;
  onClose: () => void;
  /** The order has to be loaded anew. */
  onChanged: () => void;
};

/**
 * The closing message when no speed was chosen, either because none was offered or because the
 * customer had left the sheet.
 */
const ADDRESS_CHANGED = 'Shipping address updated.';

/** Sends a placed order elsewhere. How fast it travels there is chosen anew, and then its card may be confirmed. */
export function PostOrderEditShippingAddress({ order, onClose, onChanged }: PostOrderEditShippingAddressProps) {
  /** To the new address; null when they can't be had. */
  const [speeds, setSpeeds] = useState<DeliveryOption[] | null>();
  const { isBusy, run } = useBusy();
  const { tellAndClose, tellProblemInSheet } = useOrderToast();
  const opening = useOpening({ onClose, onProblem: tellProblemInSheet, subject: 'Your order' });
  // The check reports its result to end, just as a refused speed does. As a function declaration,
  // end can be passed here before it is written.
  const code = useCodeCheck({ order, closesBeside: true, onEnd: end });

  // Reloads the order even after a refusal, since an earlier step may have changed it.
  function end(refusal: Refusal) {
    onChanged();
    // It can be tried again.
    if (refusal) opening.tell(refusal);
    else opening.close(speeds ? SPEED_CHANGED : ADDRESS_CHANGED);
  }

  async function goOn(refusal: Refusal) {
    // This refusal alone closes the sheet and skips the reload. Others leave it open through end.
    if (refusal === Constant.CantShipToCountryMessage) return tellAndClose(opening, refusal);
    if (refusal) return end(refusal);
    // The customer may have dismissed the sheet while the address was being sent. Then no speeds
    // are offered, and the change of address is just reported.
    if (opening.isThere()) await offerSpeeds();
    else opening.close(ADDRESS_CHANGED);
    // The order has the address already, whatever the customer does now.
    onChanged();
  }

  async function offerSpeeds() {
    const parcel = order.groups.find(isDelivery);
    const offered = parcel ? await loadSpeeds(order, parcel) : [];
    // An empty list, also used when no group is delivered, skips the speed step and goes to the
    // code check. Null has no length, so it isn't equal to 0 and is stored, which opens the speed
    // sheet with its retry.
    if (offered?.length === 0) await code.check();
    else setSpeeds(offered);
  }

  const choose = (speed: DeliveryOption) =>
    run(async () => {
      const refusal = await changeSpeed(order, speed);
      if (refusal) return end(refusal);
      // The speed is on the order by now, so the order is reloaded when the check returns true.
      if (await code.check()) onChanged();
    });

  // Compared with undefined on purpose: null must reach the speed sheet below, where loading can
  // be tried again.
  if (speeds === undefined) {
    return (
      <EditAddressSheet
        isWaiting={code.isConfirming}
        onClose={onClose}
        onUseSaved={async (address) => goOn(await sendToSavedAddress(order, address))}
        onUseTyped={async (address) => goOn(await sendToNewAddress(order, address))}
      >
        {code.dialog}
      </EditAddressSheet>
    );
  }
  return (
    <DeliveryOptionsModel
      isBusy={isBusy || code.isConfirming}
      marked={speeds?.[0]}
      onClose={onClose}
      onRetry={offerSpeeds}
      onUpdate={choose}
      speeds={speeds}
    >
      {code.dialog}
    </DeliveryOptionsModel>
  );
}

/*
 * Takes a new address for a placed order and then offers the speeds for it. Signed-in customers
 * choose from their address book, guests type an address, and both paths meet in finish. Once
 * speeds are set, the speed sheet replaces the address sheet.
 */
import { useState } from 'react';
import { sessionState } from '#/auth/session/sessionState';
import type { DeliveryOption } from '#/checkout/deliveryOptions';
import { ADD_ADDRESS, VerifyShippingAddressScreen } from '#/payment/address/VerifyShippingAddressScreen';
import type { OrderDetailsRecord } from '../placedOrder';
import { sendToNewAddress, sendToSavedAddress } from './changeRequests';
import { DeliveryOptionsModel } from './DeliveryOptionsModel';
import { SavedAddressSheet } from './SavedAddressSheet';
import { loadSpeeds } from './speeds';
import { useOrderToast } from './useOrderToast';

type PostOrderEditShippingAddressProps = { order: OrderDetailsRecord; onClose: () => void; onChanged: () => void };

/** Sends a placed order elsewhere. How fast it travels there is chosen anew. */
export function PostOrderEditShippingAddress({ order, onClose, onChanged }: PostOrderEditShippingAddressProps) {
  const isGuest = !sessionState.getState().atgProfile?.atgUserId;
  const [speeds, setSpeeds] = useState<DeliveryOption[] | null>(null);
  const { tellSuccess, tellProblem } = useOrderToast();

  // The request is already under way when it gets here. It resolves to the text of a refusal, or
  // to null when the address was taken.
  async function finish(asked: Promise<string | null>) {
    const refusal = await asked;
    if (refusal) {
      onClose();
      return tellProblem(refusal);
    }
    // Called before the speeds are loaded, because the order has its new address even if the
    // customer leaves the next sheet without choosing.
    onChanged();
    // Speeds are asked for the first group that is neither picked up nor delivered electronically.
    // An order without such a group has nothing to offer and ends here.
    const group = order.groups.find(({ bopis, electronic }) => !bopis && !electronic);
    const offered = group ? await loadSpeeds(order, group) : [];
    if (offered.length > 0) return setSpeeds(offered);
    onClose();
    tellSuccess('Shipping method updated.');
  }

  if (speeds) return <DeliveryOptionsModel onChanged={onChanged} onClose={onClose} order={order} speeds={speeds} />;
  if (!isGuest) {
    return (
      <SavedAddressSheet
        onChoose={(address) => finish(sendToSavedAddress(order, address))}
        onClose={onClose}
        present={order.shippingAddress}
      />
    );
  }
  return (
    <VerifyShippingAddressScreen
      add
      handleModalClose={onClose}
      handleVerifyDoneBtn={(address) => finish(sendToNewAddress(order, address))}
      isFromDelivery
      isGuest
      open
      returnAddress
      viewToDisplay={ADD_ADDRESS}
    />
  );
}

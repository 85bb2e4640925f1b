import { useState } from 'react';
import type { DeliveryOption } from '#/checkout/deliveryOptions';
import { Constant } from '#/core/validation/constant';
import type { OrderDetailsRecord } from '../../placedOrder';
import type { Refusal } from '../refusal';
import { loadSpeeds, SPEED_CHANGED } from '../speed/speeds';
import { useOrderToast } from '../useOrderToast';
import { EditAddressSheet } from './EditAddressSheet';
import { NewAddressSpeed } from './NewAddressSpeed';
import { sendToNewAddress, sendToSavedAddress } from './sendElsewhere';

type PostOrderEditShippingAddressProps = { order: OrderDetailsRecord; onClose: () => void; onChanged: () => void };

/** Sends a placed order elsewhere. How fast it travels there is chosen anew. */
export function PostOrderEditShippingAddress({ order, onClose, onChanged }: PostOrderEditShippingAddressProps) {
  const [speeds, setSpeeds] = useState<DeliveryOption[] | null>(null);
  const { tellSuccess, tellProblem, tellProblemInSheet } = useOrderToast();

  async function finish(refusal: Refusal) {
    if (refusal === Constant.CantShipToCountryMessage) {
      onClose();
      return tellProblem(refusal);
    }
    if (refusal) {
      // It can be mended, or tried again. After a lost reply, the order may have changed.
      onChanged();
      return tellProblemInSheet(refusal);
    }
    const group = order.groups.find(({ bopis, electronic }) => !bopis && !electronic);
    const offered = group ? await loadSpeeds(order, group) : [];
    onChanged();
    if (offered.length > 0) return setSpeeds(offered);
    onClose();
    tellSuccess(SPEED_CHANGED);
  }

  if (speeds) return <NewAddressSpeed onChanged={onChanged} onClose={onClose} order={order} speeds={speeds} />;
  return (
    <EditAddressSheet
      onClose={onClose}
      onUseSaved={async (address) => finish(await sendToSavedAddress(order, address))}
      onUseTyped={async (address) => finish(await sendToNewAddress(order, address))}
    />
  );
}

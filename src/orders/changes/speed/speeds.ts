import type { DeliveryOption } from '#/checkout/deliveryOptions';
import { useShopContext } from '#/checkout/ShopContext';
import type { OrderDetailsRecord, OrderShippingGroup } from '../../placedOrder';
import { orderEmail } from '../../rules';
import { REFUSED, type Refusal } from '../refusal';

const GROUP_PREFIX = '01-QFHSG-';

export const SPEED_CHANGED = 'Shipping method updated.';
export const SPEED_UNCLEAR = 'Error updating shipping method. Please try again later.';

/** How a shipment can still travel, in the order in which that is shown; nothing when that can't be had. */
export async function loadSpeeds({ orderNumber }: OrderDetailsRecord, { shippingGroupID = '' }: OrderShippingGroup) {
  const options = await useShopContext
    .getState()
    .getPostOrderDeliveryOptionsAction({ isPostOrder: true, orderNumber })
    .catch(() => undefined);
  const speeds = options?.[shippingGroupID.replace(GROUP_PREFIX, '')] ?? [];
  return [...speeds].sort((one, other) => (one.shippingMethodId < other.shippingMethodId ? -1 : 1));
}

/** What the gateway has against a speed. Without its answer, the shipment may travel by it all the same. */
export async function changeSpeed(order: OrderDetailsRecord, speed: DeliveryOption): Promise<Refusal> {
  const isAccepted = await useShopContext
    .getState()
    .updateDeliveryOptionsPostOrder({
      shippingGroupID: speed.shipMethodId ?? '',
      shipMethodId: speed.shippingMethodId,
      orderId: order.orderNumber,
      email: orderEmail(order),
    })
    .catch(() => null);
  if (isAccepted === null) return SPEED_UNCLEAR;
  return isAccepted ? null : REFUSED;
}

/** The speed by which an order most likely travels. It doesn't say, but what its shipping costs gives a hint. */
export function likelySpeed(speeds: DeliveryOption[], { summary }: OrderDetailsRecord): DeliveryOption | undefined {
  const { shippingAmount = Number.POSITIVE_INFINITY } = summary;
  if (shippingAmount < 6) return speeds[0];
  return speeds[shippingAmount < 10 ? 1 : 2];
}

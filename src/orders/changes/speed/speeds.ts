import { updateDeliveryOptionsModifiedOrder } from '#/cart/calls/deliveryCalls';
import type { DeliveryOption } from '#/cart/delivery/deliveryOptions';
import { useShopContext } from '#/checkout/ShopContext';
import { NOT_ARRIVED } from '#/core/change';
import type { OrderDetailsRecord, OrderShippingGroup } from '../../placedOrder';
import { isDelivery, orderEmail } from '../../rules';
import { changeOrder, REFUSED, type Refusal } from '../refusal';

const GROUP_PREFIX = '01-QFHSG-';

export const SPEED_CHANGED = 'Shipping method updated.';
export const SPEED_UNCLEAR = 'Error updating shipping method. Please try again later.';

/** How a shipment can still travel, in the order in which that is shown; null when that can't be had. */
export async function loadSpeeds({ orderNumber }: OrderDetailsRecord, { shippingGroupID = '' }: OrderShippingGroup) {
  const options = await useShopContext
    .getState()
    .getPostOrderDeliveryOptionsAction({ isPostOrder: true, orderNumber })
    .catch(() => undefined);
  if (!options) return null;
  const speeds = options[shippingGroupID.replace(GROUP_PREFIX, '')] ?? [];
  return [...speeds].sort((one, other) => (one.shippingMethodId < other.shippingMethodId ? -1 : 1));
}

/** What the gateway has against a speed. */
export async function changeSpeed(order: OrderDetailsRecord, speed: DeliveryOption): Promise<Refusal> {
  const choice = {
    shippingGroupID: speed.shipMethodId ?? '',
    shipMethodId: speed.shippingMethodId,
    orderId: order.orderNumber,
    email: orderEmail(order),
  };
  const outcome = await changeOrder(order, {
    send: () => updateDeliveryOptionsModifiedOrder(choice),
    judge: ({ data }) => ({ success: Boolean(data?.successMsg) }),
    isIn: (present) => travelsAt(speed, present, order),
  });
  if (outcome.kind === 'done') return null;
  return outcome.kind === 'refused' && outcome.code !== NOT_ARRIVED ? REFUSED : SPEED_UNCLEAR;
}

/** An order doesn't name its speed. The price of its shipping gives it away, if that differs and is for one parcel. */
function travelsAt({ shippingPrice }: DeliveryOption, present: OrderDetailsRecord, former: OrderDetailsRecord) {
  const isTold = shippingPrice !== former.summary.shippingAmount && present.groups.filter(isDelivery).length === 1;
  return isTold ? present.summary.shippingAmount === shippingPrice : undefined;
}

/** The speed by which an order most likely travels. It doesn't say, but what its shipping costs gives a hint. */
export function likelySpeed(speeds: DeliveryOption[], { summary }: OrderDetailsRecord): DeliveryOption | undefined {
  const { shippingAmount = Number.POSITIVE_INFINITY } = summary;
  if (shippingAmount < 6) return speeds[0];
  return speeds[shippingAmount < 10 ? 1 : 2];
}

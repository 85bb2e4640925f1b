import type { DeliveryOption, DeliveryOptionsByShippingGroup } from '#/checkout/deliveryOptions';
import type { OrderDetailsRecord, OrderShippingGroup } from '../placedOrder';

const GROUP_PREFIX = '01-QFHSG-';

/** How a shipment can travel, in the order in which that is shown. */
export const speedsOf = ({ shippingGroupID = '' }: OrderShippingGroup, options: DeliveryOptionsByShippingGroup) =>
  [...(options[shippingGroupID.replace(GROUP_PREFIX, '')] ?? [])].sort((one, other) =>
    one.shippingMethodId < other.shippingMethodId ? -1 : 1,
  );

/** The speed by which an order most likely travels. It doesn't say, but what its shipping costs gives a hint. */
export function likelySpeed(speeds: DeliveryOption[], { summary }: OrderDetailsRecord): DeliveryOption | undefined {
  const { shippingAmount = Number.POSITIVE_INFINITY } = summary;
  if (shippingAmount < 6) return speeds[0];
  return speeds[shippingAmount < 10 ? 1 : 2];
}

export const speedLabelOf = ({ displayName, shippingPrice }: DeliveryOption) =>
  `${displayName} - ${shippingPrice === 0 ? 'FREE' : `$${shippingPrice}`}`;

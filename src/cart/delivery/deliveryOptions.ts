import type { DeliveryOptionsReply } from '../calls/deliveryCalls';

/** How the customer gets a product: from a store, or sent home. */
export enum DELIVERY_OPTIONS {
  BOPIS,
  ONLINE,
}

/** One speed at which a parcel can travel. */
export type DeliveryOption = {
  /** Chooses the speed, and stands on its parcel afterwards. */
  shippingMethodId: string;
  /** When it arrives. May hold markup. */
  deliveryPromise: string;
  displayName: string;
  /** In dollars; 0 is free. */
  shippingPrice: number;
  /** Names the parcel when the speed of a placed order is changed. */
  shipMethodId?: string;
};

/** The speeds of each parcel, by the id of its shipping group. */
export type DeliveryOptionsByShippingGroup = Record<string, DeliveryOption[]>;

/**
 * Of speeds with the same id, the last one counts; so does the last of several lists for a parcel. Raises for a reply that
 * tells nothing of speeds.
 */
export function parseCartDeliveryOptionFromResponse(body: DeliveryOptionsReply | null): DeliveryOptionsByShippingGroup {
  const groups = body?.response?.deliverySpeedList;
  if (!groups) throw new Error('The reply holds no delivery speeds');
  return Object.fromEntries(
    groups.map(({ originalSGId, shipMethodId, deliverySpeed }) => [
      originalSGId,
      deliverySpeed
        .filter(({ id }, place) => deliverySpeed.findLastIndex((speed) => speed.id === id) === place)
        .map(({ id, deliveryPromise, displayName, shippingPrice }) => ({
          shippingMethodId: id,
          deliveryPromise: deliveryPromise.replaceAll(':', '').trim(),
          displayName,
          shippingPrice,
          shipMethodId,
        })),
    ]),
  );
}

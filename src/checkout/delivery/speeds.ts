import { useCartContext } from '#/cart/CartContext';
import type { DeliveryOptionsByShippingGroup } from '#/cart/delivery/deliveryOptions';
import { areSpeedsKnown, missingSpeedOf, parcelsOf } from '#/cart/delivery/parcels';
import type { CartData } from '#/cart/order/cartData';
import { whilePriceIsOpen } from '#/cart/order/openPrice';
import { useShopContext } from '../ShopContext';
import { type CheckoutVisit, useVisitState } from '../visit/checkoutVisit';

/** What has become of the speeds that parcels were given without the customer, each by its choice. */
export type ProvidedSpeeds = Record<string, 'underWay' | 'taken' | 'failed'>;

const missingChoices = (cart: CartData, options?: DeliveryOptionsByShippingGroup | null) =>
  parcelsOf(cart).flatMap((group) => {
    const speed = missingSpeedOf(group, options?.[group.id]);
    return speed ? [{ shippingMethodId: speed.shippingMethodId, shippingGroupId: group.id }] : [];
  });

/** Gives a speed to each parcel that has none. What the gateway refuses, or takes without effect, isn't sent for ever. */
export function provideSpeeds(visit: CheckoutVisit) {
  const { cartDeliveryOptions, setCartItemShippingMethods } = useShopContext.getState();
  for (const choice of missingChoices(useCartContext.getState().cartData, cartDeliveryOptions.data)) {
    const key = JSON.stringify(choice);
    const note = (outcome: ProvidedSpeeds[string]) =>
      visit.setState(({ providedSpeeds }) => ({ providedSpeeds: { ...providedSpeeds, [key]: outcome } }));
    if (visit.getState().providedSpeeds[key]) continue;
    note('underWay');
    setCartItemShippingMethods(choice).then((isSet) => {
      // Of a choice from before the speeds were loaded anew, nothing is left to know.
      if (visit.getState().providedSpeeds[key]) note(isSet ? 'taken' : 'failed');
    });
  }
}

/** Loads how fast the order can travel, and gives every parcel a speed anew. */
export function loadSpeeds(visit: CheckoutVisit) {
  visit.setState({ providedSpeeds: {} });
  return useShopContext.getState().getCartDeliveryOptions();
}

/**
 * Loads anew what an order costs and by which day it arrives, where that may have changed since the customer has read it.
 * Nobody can order meanwhile, nor while it can't be had.
 */
export async function renewOrder(visit: CheckoutVisit) {
  const renewing = Promise.all([useCartContext.getState().refreshCart({ isQuiet: true }), loadSpeeds(visit)]);
  await whilePriceIsOpen(renewing);
  const { status } = useShopContext.getState().cartDeliveryOptions;
  if (status === 'failed') useShopContext.setState({ cartDeliveryOptions: { data: null, status } });
}

/** Whether the customer can see how fast everything travels; when something is missing, what. */
export function useSpeedsInSight(): 'seen' | 'coming' | 'notLoaded' | 'notSet' {
  const cart = useCartContext(({ cartData }) => cartData);
  const { data, status } = useShopContext(({ cartDeliveryOptions }) => cartDeliveryOptions);
  const provided = useVisitState(({ providedSpeeds }) => providedSpeeds);
  if (!areSpeedsKnown(cart, data)) return status === 'failed' ? 'notLoaded' : 'coming';
  const missing = missingChoices(cart, data).map((choice) => provided[JSON.stringify(choice)] ?? 'underWay');
  if (missing.includes('failed')) return 'notSet';
  return missing.includes('underWay') ? 'coming' : 'seen';
}

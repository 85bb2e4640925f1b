import { useEffect, useRef } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { missingSpeedOf, parcelsOf } from '#/cart/delivery/parcels';
import { useShopContext } from '../ShopContext';

/** Loads the speeds for where the order goes, and gives each parcel one. */
export function useDeliverySpeeds() {
  const address = useCartContext(({ userShippingAddress }) => userShippingAddress);
  const shippingGroups = useCartContext(({ cartData }) => cartData.shippingGroups);
  const options = useShopContext(({ cartDeliveryOptions }) => cartDeliveryOptions.data);
  /** A speed that the gateway has taken without effect isn't sent for ever. */
  const sent = useRef(new Set<string>());

  // biome-ignore lint/correctness/useExhaustiveDependencies: elsewhere the speeds are others
  useEffect(() => {
    sent.current.clear();
    useShopContext.getState().getCartDeliveryOptions();
  }, [address]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a parcel may have come
  useEffect(() => {
    for (const group of parcelsOf(useCartContext.getState().cartData)) {
      const speed = missingSpeedOf(group, options?.[group.id]);
      const choice = speed && { shippingMethodId: speed.shippingMethodId, shippingGroupId: group.id };
      const key = JSON.stringify(choice);
      if (!choice || sent.current.has(key)) continue;
      sent.current.add(key);
      useShopContext
        .getState()
        .setCartItemShippingMethods(choice)
        .then((isSet) => {
          if (!isSet) sent.current.delete(key);
        });
    }
  }, [shippingGroups, options]);
}

import { useEffect } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { areSpeedsKnown } from '#/cart/delivery/parcels';
import { useShopContext } from '../ShopContext';
import { useCheckoutVisit } from '../visit/checkoutVisit';
import { loadSpeeds, provideSpeeds } from './speeds';

/** Loads the speeds for where the order goes, and gives each parcel one. */
export function useDeliverySpeeds() {
  const visit = useCheckoutVisit();
  const address = useCartContext(({ userShippingAddress }) => userShippingAddress);
  const shippingGroups = useCartContext(({ cartData }) => cartData.shippingGroups);
  const { data: options, status } = useShopContext(({ cartDeliveryOptions }) => cartDeliveryOptions);

  // biome-ignore lint/correctness/useExhaustiveDependencies: elsewhere the speeds are others
  useEffect(() => {
    loadSpeeds(visit);
  }, [visit, address]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a parcel may have come since they were asked for
  useEffect(() => {
    const { data, status } = useShopContext.getState().cartDeliveryOptions;
    if (status === 'loaded' && !areSpeedsKnown(useCartContext.getState().cartData, data)) loadSpeeds(visit);
  }, [visit, shippingGroups, status]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may leave a parcel without a speed
  useEffect(() => {
    if (status !== 'loading') provideSpeeds(visit);
  }, [visit, shippingGroups, options, status]);
}

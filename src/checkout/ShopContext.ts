import { useEffect } from 'react';
import { createHolder } from '#/core/holders/createHolder';
import { useCustomer } from '#/customer/customer';
import {
  type DeliveryOperations,
  type DeliveryState,
  deliveryOperations,
  initialDeliveryState,
} from './deliveryOperations';
import { type PickupOperations, pickupOperations } from './pickupOperations';

/** How the open order and placed ones can travel. */
type ShopContextValue = DeliveryState & DeliveryOperations & PickupOperations;

declare module '#/core/holders/createHolder' {
  interface Holders {
    shop: ShopContextValue;
  }
}

export const { Provider: ShopContextProvider, useHolder: useShopContext } = createHolder(
  'shop',
  (set, get) => ({
    ...initialDeliveryState,
    ...deliveryOperations({ set, get }),
    ...pickupOperations,
  }),
  { useEffects: useShopEffects },
);

/** A guest who signs in brings nothing along: the speeds are those of the customer's own order. */
function useShopEffects() {
  const userId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has another order
  useEffect(() => useShopContext.setState(initialDeliveryState), [userId]);
}

import { useEffect } from 'react';
import { createHolder } from '#/core/holders/createHolder';
import { useCustomer } from '#/customer/customer';
import { type CardOperations, type CardState, cardOperations, initialCardState } from '#/payment/cardOperations';
import {
  type DeliveryOperations,
  type DeliveryState,
  deliveryOperations,
  initialDeliveryState,
} from './deliveryOperations';
import { type PickupOperations, pickupOperations } from './pickupOperations';

/** How the open order and placed ones can travel, and the customer's payment cards. */
export type ShopContextValue = DeliveryState & DeliveryOperations & PickupOperations & CardState & CardOperations;

declare module '#/core/holders/createHolder' {
  interface Holders {
    shop: ShopContextValue;
  }
}

export const { Provider: ShopContextProvider, useHolder: useShopContext } = createHolder(
  'shop',
  (setState) => ({
    ...initialDeliveryState,
    ...deliveryOperations(setState),
    ...pickupOperations,
    ...initialCardState,
    ...cardOperations(setState),
  }),
  { useEffects: useShopEffects },
);

/** A guest who signs in brings nothing along: the cards and speeds are the customer's own. */
function useShopEffects() {
  const userId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other cards
  useEffect(() => useShopContext.setState({ ...initialDeliveryState, ...initialCardState }), [userId]);
}

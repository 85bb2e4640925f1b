import { useCartContext } from '#/cart/CartContext';
import type { CartItemData } from '#/cart/order/cartData';
import type { AvailabilityStatus } from '#/catalog/availability';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { showError } from '#/navigation/showError';
import { useBopisContext } from '#/stores/BopisContext';
import { useStoresContext } from '#/stores/StoresContext';
import { isStoreChosen, type StoreDetails } from '#/stores/storeDetails';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.CART__SELECT_STORE]: {
      ean: string;
      availabilityStatus: AvailabilityStatus;
      changeStoreCallback(store: StoreDetails): void;
    };
  }
}

/**
 * Where an item would be picked up. What is picked up already lies in the order's store, whatever the customer has chosen
 * elsewhere since.
 */
export function usePickupStoreOf({ shipItem, storePickUpDetails }: CartItemData): StoreDetails | undefined {
  const chosen = useBopisContext(({ bopisStore }) => bopisStore);
  const favorite = useStoresContext(({ favoriteStore }) => favoriteStore);
  const own = [chosen, favorite];
  return (shipItem ? [...own, storePickUpDetails] : [storePickUpDetails, ...own]).find(isStoreChosen);
}

/** Leads to the choice of a store for an item, and from there back to the cart. */
export const openStoreChoice = ({ ean }: CartItemData, changeStoreCallback: (store: StoreDetails) => void) =>
  navigate(Routes.CART__SELECT_STORE, { ean, availabilityStatus: 'inStock', changeStoreCallback });

/** Makes a store the customer's, and has the item picked up there with all others that are picked up. */
export async function moveToStore({ id }: CartItemData, store: StoreDetails) {
  const isTaken = await useBopisContext.getState().setBopisStoreAction(store);
  if (isTaken) await useCartContext.getState().setItemPickupStoreAction({ itemId: id, store });
  else showError('cart', useBopisContext.getState().storeRefusal);
}

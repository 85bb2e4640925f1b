import { useCartContext } from '#/cart/CartContext';
import type { CartContextValue } from '#/cart/cartContextValue';
import { change, problemOf } from '#/core/change';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { type ErrorTexts, showError } from '#/navigation/showError';
import { nameInAccount } from '#/stores/ownStore';
import { populateStoreDetails } from '#/stores/pickupService';
import { type StoresContextValue, useStoresContext } from '#/stores/StoresContext';
import { initialBopisStore, isStoreChosen, type StoreDetails } from '#/stores/storeDetails';

// An order has one store for all that is picked up. As long as nothing is, that is the customer's own.

type Cart = Pick<CartContextValue, 'cartData'>;
type Stores = Pick<StoresContextValue, 'favoriteStore' | 'movingTo' | 'stores'>;

const firstPickupItem = ({ cartData }: Cart) => cartData.items.find(({ shipItem }) => !shipItem);
const storeOfOrder = (cart: Cart) => firstPickupItem(cart)?.storePickUpDetails;

function choose({ favoriteStore, movingTo, stores }: Stores, ofOrder?: StoreDetails) {
  const store = [movingTo, ofOrder, favoriteStore].find(isStoreChosen) ?? initialBopisStore;
  // The order tells neither the hours of its store nor its place.
  if (store !== ofOrder) return store;
  return favoriteStore?.id === store.id ? favoriteStore : (stores[store.id]?.data ?? store);
}

/** Where the customer picks up; without a store, that has the id "0". */
export const pickupStore = () => choose(useStoresContext.getState(), storeOfOrder(useCartContext.getState()));

export function usePickupStore() {
  const ofOrder = useCartContext(storeOfOrder);
  return useStoresContext((stores) => choose(stores, ofOrder));
}

/** Waits for an order that is still on its way, as it is after a start or a sign-in. False when it can't be had. */
export async function isCartKnown() {
  const { cartLoad, refreshCart } = useCartContext.getState();
  return cartLoad.status === 'loaded' || refreshCart({ isQuiet: true, needsNoPrice: true });
}

/** Whether something would move with the customer to another store, or may: then they are asked before. */
export async function doesPickupMove() {
  const hasPickup = () => firstPickupItem(useCartContext.getState()) !== undefined;
  return hasPickup() || !(await isCartKnown()) || hasPickup();
}

/**
 * Has everything picked up at another store, which becomes the customer's own. They know what moves along; `itemId` comes
 * to it when nothing was picked up before. False when that fails, of which the customer learns.
 */
export async function changePickupStore(store: StoreDetails, itemId?: string): Promise<boolean> {
  const cart = useCartContext.getState();
  const movedId = itemId ?? firstPickupItem(cart)?.id;
  if (movedId) {
    useStoresContext.setState({ movingTo: store });
    await cart.setItemPickupStoreAction({ itemId: movedId, store });
    // They have chosen another one meanwhile, or have left.
    if (useStoresContext.getState().movingTo !== store) return false;
    useStoresContext.setState({ movingTo: undefined });
    if (storeOfOrder(useCartContext.getState())?.id !== store.id) return false;
  }
  const problem = await useStoresContext.getState().setFavoriteStore(store);
  if (problem) showError('cart', { body: problem });
  return !problem;
}

const NO_PICKUP_HERE = 'The store id provided is invalid or not eligible for BOPIS, kindly provide a valid store id.';

const pickupUnavailable: ErrorTexts = {
  title: 'Pick Up in Store is Currently Unavailable',
  body: "We're sorry for the inconvenience. Please try again later.",
};

/**
 * Goes before everything that is put into the order for pickup: the first such item lands in the store that the gateway was
 * told last. False when it can't be picked up where the customer thinks, of which they learn.
 */
export async function preparePickup(): Promise<boolean> {
  // Without knowing the order, nobody can say what else would move.
  if (!(await isCartKnown())) {
    showError('cart', { body: TRY_AGAIN_LATER });
    return false;
  }
  if (isStoreChosen(storeOfOrder(useCartContext.getState()))) return true;
  const { id } = pickupStore();
  // Whether or not the gateway has heard it, it will be told again at the next try.
  const outcome = await change(() => populateStoreDetails(id), { hasHappened: () => false });
  const body = problemOf(outcome);
  if (body) showError('cart', body === NO_PICKUP_HERE ? pickupUnavailable : { body });
  // The gateway makes it the store of the account, too.
  else nameInAccount(id);
  return outcome.kind === 'done';
}

import { fetchAtgAccountDetails } from '#/auth/session/accountRefresh';
import { sessionState } from '#/auth/session/sessionState';
import { useCartContext } from '#/cart/CartContext';
import { showError } from '#/navigation/showError';
import { useBopisContext } from '#/stores/BopisContext';
import { useStoresContext } from '#/stores/StoresContext';
import type { StoreDetails } from '#/stores/storeDetails';

const NOT_SAVED = {
  title: 'Something went wrong',
  body: 'This store could not be set as your favourite right now. Please try again later',
};

/** Makes a store the customer's own, where they also pick up. */
export async function chooseStore(store: StoreDetails) {
  const isSignedIn = Boolean(sessionState.getState().atgProfile?.atgUserId);
  if (isSignedIn) {
    const isSaved = await useStoresContext.getState().setFavoriteStore(store);
    if (!isSaved) return showError('cart', NOT_SAVED);
    await fetchAtgAccountDetails();
    // What lies in the cart already is picked up where it was meant to be.
    if (useCartContext.getState().cartData.items.some(({ shipItem }) => !shipItem)) return;
  }
  const isTaken = await useBopisContext.getState().setBopisStoreAction(store);
  if (!isTaken) showError('cart', useBopisContext.getState().storeRefusal);
}

import { useCartContext } from '#/cart/CartContext';
import { useApi } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { customerId } from '#/customer/customer';
import { type ErrorTexts, showError } from '#/navigation/showError';
import { useBopisContext } from '#/stores/BopisContext';
import { setGuestFavoriteStoreIdAction } from '#/stores/favoriteStore';
import { useStoresContext } from '#/stores/StoresContext';
import type { StoreDetails } from '#/stores/storeDetails';

const NOT_SAVED = {
  title: 'Something went wrong',
  body: 'This store could not be set as your favourite right now. Please try again later',
};

/** Whether some store is becoming the customer's, on whichever screen they have chosen it. */
export const useIsChoosingStore = () =>
  useApi(({ apiState }) => apiState.setStore.requestStatus === RequestStatus.FETCHING);

/** Makes a store the customer's own, where they also pick up. One choice at a time: a second one is dropped. */
export async function chooseStore(store: StoreDetails) {
  const { apiState, fetching, success, failed } = useApi.getState();
  if (apiState.setStore.requestStatus === RequestStatus.FETCHING) return;
  fetching('setStore');
  const error = await makeOwn(store).catch(() => NOT_SAVED);
  if (!error) return success('setStore');
  failed('setStore', error.title);
  showError('cart', error);
}

/** Gives what to tell the customer when something is in the way. */
async function makeOwn(store: StoreDetails): Promise<ErrorTexts | undefined> {
  const isSignedIn = Boolean(customerId());
  if (isSignedIn) {
    const isSaved = await useStoresContext.getState().setFavoriteStore(store);
    if (!isSaved) return NOT_SAVED;
    await fetchAtgAccountDetails();
    // What lies in the cart already is picked up where it was meant to be.
    if (useCartContext.getState().cartData.items.some(({ shipItem }) => !shipItem)) return;
  } else setGuestFavoriteStoreIdAction(store.id);
  const isTaken = await useBopisContext.getState().setBopisStoreAction(store);
  return isTaken ? undefined : useBopisContext.getState().storeRefusal;
}

import { useCustomer } from '#/customer/customer';
import { useBopisContext } from './BopisContext';
import { useStoresContext } from './StoresContext';
import { isStoreChosen } from './storeDetails';
import { fetchStore } from './storeGateway';

/** Makes a store the customer's own: the one where they pick up. False when there is no such store. */
export async function setFavoriteStoreAction(storeId: string) {
  const store = await fetchStore(storeId);
  return store ? useBopisContext.getState().setBopisStoreAction(store) : false;
}

/** Keeps a guest's choice for the account in which they may sign in from the store finder. Without an id it is forgotten. */
export const setGuestFavoriteStoreIdAction = (favoriteStoreIdAsGuest?: string) =>
  useStoresContext.setState({ favoriteStoreIdAsGuest });

/** Customers who haven't chosen a pickup store pick up at the one that their account names. */
export async function fetchFavoriteStoreAction() {
  const storeId = useCustomer.getState().atgProfile?.favoriteStoreId;
  const hasStore = () => isStoreChosen(useBopisContext.getState().bopisStore);
  if (!storeId || hasStore()) return;
  const store = await fetchStore(storeId);
  // Meanwhile they may have chosen another one, or left.
  const isStillTheirs = useCustomer.getState().atgProfile?.favoriteStoreId === storeId;
  if (store && isStillTheirs && !hasStore()) await useBopisContext.getState().setBopisStoreAction(store);
}

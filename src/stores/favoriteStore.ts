import { useStoresContext } from './StoresContext';
import { fetchStore } from './storeGateway';

/** Makes a store the customer's own, by its id. False when that can't be done. */
export async function setFavoriteStoreAction(storeId: string) {
  const store = await fetchStore(storeId);
  return store !== null && (await useStoresContext.getState().setFavoriteStore(store)) === undefined;
}

/** Keeps a guest's choice for the account in which they may sign in from the store finder. Without an id it is forgotten. */
export const setGuestFavoriteStoreIdAction = (chosenStoreId?: string) => useStoresContext.setState({ chosenStoreId });

/** @public */ export const fetchFavoriteStoreAction = () => useStoresContext.getState().getFavoriteStore();

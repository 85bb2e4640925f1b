import { sessionState } from '#/auth/session/sessionState';
import { useBopisContext } from './BopisContext';
import { fetchStore } from './storeGateway';

/** Makes a store the customer's own: the one where they pick up. False when there is no such store. */
export async function setFavoriteStoreAction(storeId: string) {
  const store = await fetchStore(storeId);
  return store ? useBopisContext.getState().setBopisStoreAction(store) : false;
}

/** Makes the store that the customer's account names the one for pickup, unless they choose another meanwhile. */
export async function fetchFavoriteStoreAction() {
  const favoriteId = () => sessionState.getState().atgProfile?.favoriteStoreId;
  const storeId = favoriteId();
  const { bopisStore } = useBopisContext.getState();
  if (!storeId || storeId === bopisStore.id) return;
  const store = await fetchStore(storeId);
  const isStillWanted = favoriteId() === storeId && useBopisContext.getState().bopisStore === bopisStore;
  if (store && isStillWanted) await useBopisContext.getState().setBopisStoreAction(store);
}

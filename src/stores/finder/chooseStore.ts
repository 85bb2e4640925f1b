import { showError } from '#/navigation/showError';
import { isStoreBeingSet } from '#/stores/ownStore';
import { useStoresContext } from '#/stores/StoresContext';
import type { StoreDetails } from '#/stores/storeDetails';

/** Makes a store the customer's own. One choice at a time: a second one is dropped. */
export async function chooseStore(store: StoreDetails) {
  if (isStoreBeingSet()) return;
  const body = await useStoresContext.getState().setFavoriteStore(store);
  if (body) showError('cart', { title: 'Something went wrong', body });
}

import { useEffect } from 'react';
import { logDanger } from '#/core/log/console';
import { useCustomer } from '#/customer/customer';
import { currentPosition } from '#/platform/location';
import { useBopisContext } from '#/stores/BopisContext';
import { fetchNearestStore } from '#/stores/pickupService';
import { useStoresContext } from '#/stores/StoresContext';
import { isStoreChosen, type StoreDetails } from '#/stores/storeDetails';
import { fetchStore } from '#/stores/storeGateway';

/** The store that product pages speak of: the one chosen for pickup, or else the favourite. */
const oneOf = (chosen: StoreDetails, favorite?: StoreDetails) =>
  isStoreChosen(chosen) ? chosen : (favorite ?? chosen);

export const pickupStore = () =>
  oneOf(useBopisContext.getState().bopisStore, useStoresContext.getState().favoriteStore);

export function usePickupStore() {
  const chosen = useBopisContext(({ bopisStore }) => bopisStore);
  const favorite = useStoresContext(({ favoriteStore }) => favoriteStore);
  return oneOf(chosen, favorite);
}

/** Makes the favourite store the one for pickup while none is chosen. Pages that lie beneath another leave it alone. */
export function usePickupStoreUpkeep(isFocused: boolean) {
  const isMissing = useBopisContext(({ bopisStore }) => !isStoreChosen(bopisStore));
  const favorite = useStoresContext(({ favoriteStore }) => favoriteStore);
  useEffect(() => {
    if (!isFocused || !isMissing) return;
    if (favorite?.id) useBopisContext.getState().setBopisStoreAction(favorite).catch(logFailure);
    else useStoresContext.getState().getFavoriteStore().catch(logFailure);
  }, [isFocused, isMissing, favorite]);
}

const logFailure = (error: unknown) => logDanger(`The pickup store can't be set: ${error}`);

/**
 * Chooses the nearest store that hands out orders for a customer who has none. Nobody is asked for their position when it
 * wouldn't matter. Gives whether there is a store now, or will be the favourite in a moment.
 */
export async function locateNearestStore() {
  const hasStore = () => isStoreChosen(pickupStore()) || Boolean(useCustomer.getState().atgProfile?.favoriteStoreId);
  if (hasStore()) return true;
  const position = await currentPosition();
  if (!position) return false;
  const nearest = await fetchNearestStore(position);
  const store = nearest && (await fetchStore(nearest.id));
  // Meanwhile the customer may have chosen one.
  if (store && !hasStore()) await useBopisContext.getState().setBopisStoreAction(store);
  return hasStore();
}

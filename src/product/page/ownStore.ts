import { useEffect } from 'react';
import { pickupStore, usePickupStore } from '#/cart/delivery/pickupStore';
import { useCustomer } from '#/customer/customer';
import { waitIfAppLaunchInProgress } from '#/customer/session/launchGate';
import { currentPosition } from '#/platform/location';
import { fetchNearestStore } from '#/stores/pickupService';
import { useStoresContext } from '#/stores/StoresContext';
import { isStoreChosen } from '#/stores/storeDetails';
import { fetchStore } from '#/stores/storeGateway';
import { useStoreDetails } from '#/stores/useStoreDetails';

/** Sees to it that what the account or the order names is known in full. Pages that lie beneath another leave it alone. */
export function usePickupStoreUpkeep(isFocused: boolean) {
  const store = usePickupStore();
  const isMissing = !isStoreChosen(store);
  useEffect(() => {
    if (isFocused && isMissing) useStoresContext.getState().getFavoriteStore();
  }, [isFocused, isMissing]);
  useStoreDetails(isFocused && !isMissing && !store.hours ? store.id : '');
}

/**
 * Takes the nearest store that hands out orders for the store of a customer who has none. Nobody is asked for their position
 * when it wouldn't matter. Gives whether there is a store now, or will be that of the account in a moment.
 */
export async function locateNearestStore() {
  await waitIfAppLaunchInProgress();
  const hasStore = () => isStoreChosen(pickupStore()) || Boolean(useCustomer.getState().atgProfile?.favoriteStoreId);
  if (hasStore()) return true;
  const position = await currentPosition();
  if (!position) return false;
  const nearest = await fetchNearestStore(position);
  const store = nearest && (await fetchStore(nearest.id));
  // Meanwhile the customer may have chosen one.
  if (store && !hasStore()) useStoresContext.setState({ favoriteStore: store });
  return hasStore();
}

import { useEffect } from 'react';
import { useBopisContext } from '#/stores/BopisContext';
import { useStoresContext } from '#/stores/StoresContext';

/** Until the customer chooses a store to pick up at, it is their favourite one. */
export function useFavoriteStoreForPickup() {
  const favoriteStore = useStoresContext((stores) => stores.favoriteStore);
  useEffect(() => {
    const { bopisStore, setBopisStoreAction } = useBopisContext.getState();
    if (favoriteStore?.id && !bopisStore.name) setBopisStoreAction(favoriteStore);
  }, [favoriteStore]);
}

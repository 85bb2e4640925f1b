import { getBopis } from '#/core/holders/accessors';
import type { ActionFunction } from '#/core/store/actions';
import { fetchStore } from './storeGateway';

/** Makes a store the customer's own: the one where they pick up. False when there is no such store. */
export const setFavoriteStoreAction =
  (storeId: string): ActionFunction<Promise<boolean | undefined>> =>
  async () => {
    const store = await fetchStore(storeId);
    return store ? getBopis()?.setBopisStoreAction(store) : false;
  };

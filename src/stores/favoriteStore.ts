import type { ActionFunction } from '#/core/store/actions';
import { useBopisContext } from '#/stores/BopisContext';
import { fetchStore } from './storeGateway';

/** Makes a store the customer's own: the one where they pick up. False when there is no such store. */
export const setFavoriteStoreAction =
  (storeId: string): ActionFunction<Promise<boolean | undefined>> =>
  async () => {
    const store = await fetchStore(storeId);
    return store ? useBopisContext.getState().setBopisStoreAction(store) : false;
  };

import { getBopis } from '#/core/holders/accessors';
import { axiosStore } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import type { ActionFunction } from '#/core/store/actions';
import type { StoreDetails } from './storeDetails';

type StoreReply = { data?: Record<string, StoreDetails | null> };

async function fetchStore(storeId: string): Promise<StoreDetails | null> {
  // The id becomes part of the query's text, so only digits may come here.
  if (!/^\d+$/.test(storeId)) return null;
  const { ok, data } = await makeApiRequest<StoreReply>(axiosStore, {
    method: 'POST',
    endpoint: '/store-event/graphql',
    data: { query: `query { store${storeId}: store(id: ${storeId}) { id name } }` },
  });
  return (ok && Object.values(data?.data ?? {})[0]) || null;
}

/** Makes a store the customer's own: the one where they pick up. Gives false when there is no such store. */
export const setFavoriteStoreAction =
  (storeId: string): ActionFunction<Promise<boolean>> =>
  async () => {
    const store = await fetchStore(storeId);
    if (store) getBopis()?.setBopisStoreAction(store);
    return store !== null;
  };

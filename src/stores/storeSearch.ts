import type { StateCreator } from 'zustand';
import { RequestStatus } from '#/core/store/requestStatus';
import type { Position } from '#/platform/location';
import { type BopisStoreResult, findStoresByText, findStoresNear } from './pickupService';
import type { StoreDetails } from './storeDetails';
import { fetchStores } from './storeGateway';

/** A search for stores. Each search takes the place of the one before, however late that one answers. */
export type StoreSearch = {
  /** What the latest search has found, in its order; nothing when it failed. */
  stores: StoreDetails[];
  /** Null until the first search. */
  status: RequestStatus | null;
  searchStoreWithQuery(text: string): Promise<void>;
  /** Keeps the stores that only the pickup service knows; they lack a place. */
  searchStoreWithQueryBOPIS(text: string): Promise<void>;
  searchSingleStoreWithQuery(storeId: string): Promise<void>;
  searchStoreWithLocation(position: Position): Promise<void>;
  /** Repeats the latest search, which has failed. */
  searchAgain(): Promise<void>;
};

type Search = () => Promise<StoreDetails[] | null>;

export const storeSearch: StateCreator<StoreSearch> = (set) => {
  let latest: Search = async () => [];

  async function run(search: Search) {
    latest = search;
    set({ status: RequestStatus.FETCHING });
    const stores = await search().catch(() => null);
    if (latest !== search) return;
    set({ stores: stores ?? [], status: stores ? RequestStatus.SUCCESS : RequestStatus.FAILED });
  }

  return {
    stores: [],
    status: null,
    searchStoreWithQuery: (text) => run(async () => withDetails(await findStoresByText(text))),
    searchStoreWithQueryBOPIS: (text) => run(async () => withDetails(await findStoresByText(text), (store) => store)),
    searchSingleStoreWithQuery: (storeId) =>
      run(async () => {
        const stores = await fetchStores([storeId]);
        return stores && Object.values(stores);
      }),
    searchStoreWithLocation: (position) => run(async () => withDetails(await findStoresNear(position))),
    // A search of its own: the failed one may still be on its way.
    searchAgain: () => run(latest.bind(null)),
  };
};

/** Asks for the details of all stores at once. One without details is left out, or what `otherwise` makes of it. */
async function withDetails(
  located: BopisStoreResult[] | null,
  otherwise: (store: BopisStoreResult) => StoreDetails | [] = () => [],
) {
  const details = located && (await fetchStores(located.map(({ id }) => id)));
  return details && located.flatMap((store) => details[store.id] ?? otherwise(store));
}

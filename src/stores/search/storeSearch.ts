import type { StateCreator } from 'zustand';
import { useApi } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';
import type { Position } from '#/platform/location';
import { type BopisStoreResult, findStoresByText, findStoresNear } from '#/stores/pickupService';
import type { StoreDetails } from '#/stores/storeDetails';
import { fetchStores } from '#/stores/storeGateway';

/** A search for stores. Each search takes the place of the one before, however late that one answers. */
export type StoreSearch = {
  /** What the latest search has found, in its order; nothing when it failed. */
  stores: StoreDetails[];
  /** Null until the first search. */
  status: RequestStatus | null;
  /** The point around which the stores were searched; none when they were searched by a text. */
  around: Position | null;
  /** Where the customer is, as far as that is known. */
  position: Position | null;
  /** From where distances count: the customer's position, or another place where they wanted to look. */
  userLocation: Position | null;
  searchStoreWithQuery(text: string): Promise<void>;
  /** Keeps the stores that only the pickup service knows; they lack a place. */
  searchStoreWithQueryBOPIS(text: string): Promise<void>;
  searchSingleStoreWithQuery(storeId: string): Promise<void>;
  searchStoreWithLocation(point: Position): Promise<void>;
  /** The same, and distances count from there. */
  searchNearby(userLocation: Position): Promise<void>;
  /** Repeats the latest search, which has failed. */
  searchAgain(): Promise<void>;
};

type Search = () => Promise<StoreDetails[] | null>;

export const storeSearch: StateCreator<StoreSearch> = (set, get) => {
  let searchAgain = async () => {};

  async function run(search: Search, around: Position | null = null) {
    const { fetching, success, failed } = useApi.getState();
    const again = () => run(search, around);
    searchAgain = again;
    set({ status: RequestStatus.FETCHING });
    fetching('storeSearch');
    const stores = await search().catch(() => null);
    if (searchAgain !== again) return;
    set({ around, stores: stores ?? [], status: stores ? RequestStatus.SUCCESS : RequestStatus.FAILED });
    stores ? success('storeSearch') : failed('storeSearch');
  }

  return {
    stores: [],
    status: null,
    around: null,
    position: null,
    userLocation: null,
    searchStoreWithQuery: (text) => run(async () => withDetails(await findStoresByText(text))),
    searchStoreWithQueryBOPIS: (text) => run(async () => withDetails(await findStoresByText(text), (store) => store)),
    searchSingleStoreWithQuery: (storeId) =>
      run(async () => {
        const stores = await fetchStores([storeId]);
        return stores && Object.values(stores);
      }),
    searchStoreWithLocation: (point) => run(async () => withDetails(await findStoresNear(point)), point),
    searchNearby(userLocation) {
      set({ userLocation });
      return get().searchStoreWithLocation(userLocation);
    },
    searchAgain: () => searchAgain(),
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

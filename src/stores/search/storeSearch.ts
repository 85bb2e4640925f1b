import type { StateCreator } from 'zustand';
import { fieldOf, type Load, loadInto } from '#/core/load';
import { openMissingSession } from '#/customer/session/firstSession';
import type { Position } from '#/platform/location';
import { type BopisStoreResult, findStoresByText, findStoresNear } from '#/stores/pickupService';
import type { StoreDetails } from '#/stores/storeDetails';
import { fetchStores } from '#/stores/storeGateway';

type Found = {
  /** In the order of the search. */
  stores: StoreDetails[];
  /** The point around which they were searched; none when they were searched by a text. */
  around: Position | null;
};

/** A search for stores. Each search takes the place of the one before, however late that one answers. */
export type StoreSearch = {
  /** Absent until the first search. */
  found?: Load<Found>;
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

const nothing: Found = { stores: [], around: null };

/** What the latest search that had an answer has found. */
export const foundStores = ({ found }: StoreSearch) => found?.data ?? nothing;

type Search = () => Promise<StoreDetails[] | null>;

export const storeSearch: StateCreator<StoreSearch> = (set, get) => {
  let searchAgain = async () => {};

  async function run(search: Search, around: Position | null = null) {
    searchAgain = () => run(search, around);
    const ask = async () => {
      // The stores' services are asked nothing for somebody without a session.
      await openMissingSession();
      const stores = await search();
      return stores && { stores, around };
    };
    await loadInto(fieldOf(get, set, 'found'), ask, 'storeSearch');
  }

  return {
    position: null,
    userLocation: null,
    searchStoreWithQuery: (text) => run(() => findStores(text)),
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

/** The stores in or at what a text names; null when they can't be had. */
export const findStores = async (text: string) => withDetails(await findStoresByText(text));

/** Asks for the details of all stores at once. One without details is left out, or what `otherwise` makes of it. */
async function withDetails(
  located: BopisStoreResult[] | null,
  otherwise: (store: BopisStoreResult) => StoreDetails | [] = () => [],
) {
  const details = located && (await fetchStores(located.map(({ id }) => id)));
  return details && located.flatMap((store) => details[store.id] ?? otherwise(store));
}

import type { Position } from '#/platform/location';
import { orderStoresByDistance, withoutStore } from '#/stores/distance';
import type { StoreDetails } from '#/stores/storeDetails';

/** A line of the list: a title that stays in view above its stores, a store, or words in place of stores. */
export type StoreRow =
  | { kind: 'title'; key: string; text: string; ownStoreId?: string }
  | { kind: 'store'; key: string; store: StoreDetails; isOwn: boolean }
  | { kind: 'noStores'; key: string };

type Found = {
  stores: StoreDetails[];
  /** Where the customer is, when the stores are those around them. */
  nearbyOf: Position | null;
  favoriteStore?: StoreDetails;
};

/** The customer's own store, then the others: around the customer the nearest first, else in the order of the search. */
export function storeRows({ stores, nearbyOf, favoriteStore }: Found): StoreRow[] {
  const others = orderStoresByDistance(withoutStore(stores, favoriteStore), nearbyOf);
  return [
    ...(favoriteStore ? ownRows(favoriteStore) : []),
    { kind: 'title', key: 'others', text: titleOf({ stores, nearbyOf, favoriteStore }) },
    ...others.map((store): StoreRow => ({ kind: 'store', key: store.id, store, isOwn: false })),
    ...(others.length === 0 ? [{ kind: 'noStores', key: 'none' } as const] : []),
  ];
}

function titleOf({ stores, nearbyOf, favoriteStore }: Found) {
  if (nearbyOf) return stores.length > 0 ? 'Nearby Stores' : 'No Stores Nearby';
  return stores.some(({ id }) => id === favoriteStore?.id) ? 'Nearby Stores' : 'Q&F Stores';
}

const ownRows = (store: StoreDetails): StoreRow[] => [
  { kind: 'title', key: 'own', text: 'My Q&F Store', ownStoreId: store.id },
  { kind: 'store', key: store.id, store, isOwn: true },
];

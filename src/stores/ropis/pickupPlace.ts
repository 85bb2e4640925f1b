import type { StoreDetails } from '#/stores/storeDetails';

/** Whether a store is known well enough to send the customer there. Before any choice there is none. */
export const isPickupPlace = ({ id, name, address, city, state }: StoreDetails) =>
  Boolean(id && name && address && city && state);

/** Whether a store puts things aside: it must say when they can be fetched. */
export const hasBopisStore = (store: StoreDetails) => isPickupPlace(store) && Boolean(store.hours);

/*
 * Makes a shared holder out of storeSearch; the name declared in Holders must match the one given
 * to createHolder.
 */
import { createHolder } from '#/core/holders/createHolder';
import { type StoreSearch, storeSearch } from './storeSearch';

declare module '#/core/holders/createHolder' {
  interface Holders {
    storesSearch: StoreSearch;
  }
}

/** The search of the store finder. */
export const { Provider: StoresSearchContextProvider, useHolder: useStoresSearchContext } = createHolder(
  'storesSearch',
  storeSearch,
);

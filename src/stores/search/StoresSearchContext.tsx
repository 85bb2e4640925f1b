import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import { type StoreSearch, storeSearch } from './storeSearch';

const StoresSearchContext = createContext<StoreApi<StoreSearch> | null>(null);

/** Gives a screen a search of its own: a choice of stores may lie over the store finder. */
export function StoresSearchContextProvider({ children }: PropsWithChildren) {
  const [search] = useState(() => createStore(storeSearch));
  return <StoresSearchContext value={search}>{children}</StoresSearchContext>;
}

export function useStoresSearchContext<Selected>(select: (search: StoreSearch) => Selected): Selected {
  return useStore(useSearchStore(), select);
}

/** The search itself, for what must know its latest data. */
export function useSearchStore() {
  const search = useContext(StoresSearchContext);
  if (!search) throw new Error('This belongs on a screen that searches for stores');
  return search;
}

import { useEffect } from 'react';
import { onCustomerLeaving } from '#/core/customer';
import { createHolder } from '#/core/holders/createHolder';
import { keyValue } from '#/platform/keyValue';

const STORAGE_KEY = 'RECENT_SEARCH_TERMS';
const MOST_TERMS = 8;

/** `time` in milliseconds since 1970. */
type RecentSearch = { term: string; time: number };

/** The customer's last searches, newest first. The device remembers them. */
export type RecentSearchContextValue = {
  terms: RecentSearch[];
  addTerm(search: RecentSearch): void;
  clearTerms(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    recentSearches: RecentSearchContextValue;
  }
}

export const { Provider: RecentSearchContextProvider, useHolder: useRecentSearches } = createHolder(
  'recentSearches',
  (set, get) => {
    const keep = (terms: RecentSearch[]) => {
      set({ terms });
      keyValue.set(STORAGE_KEY, JSON.stringify(terms)).catch(() => {});
    };
    return {
      terms: [],
      addTerm(search) {
        const others = get().terms.filter(({ term }) => term !== search.term);
        keep([search, ...others].slice(0, MOST_TERMS));
      },
      clearTerms: () => keep([]),
    };
  },
  { useEffects: useStoredTerms },
);

onCustomerLeaving(() => useRecentSearches.getState().clearTerms());

function useStoredTerms() {
  useEffect(() => {
    loadTerms().then((terms) => useRecentSearches.setState({ terms }));
  }, []);
}

async function loadTerms(): Promise<RecentSearch[]> {
  try {
    return JSON.parse((await keyValue.get(STORAGE_KEY)) || '[]');
  } catch {
    return [];
  }
}

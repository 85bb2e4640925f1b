/*
 * Keeps the customer's recent searches in a holder and mirrors them to the device's storage.
 * Changes go through `keep`, which updates memory first and then writes. At start the stored terms
 * are read once and taken over only if nothing has changed meanwhile.
 */
import { useEffect } from 'react';
import { onCustomerLeaving } from '#/core/customer';
import { createHolder } from '#/core/holders/createHolder';
import { keyValue } from '#/platform/keyValue';

const STORAGE_KEY = 'RECENT_SEARCH_TERMS';
const MOST_TERMS = 8;

/** `time` in milliseconds since 1970. */
type RecentSearch = { term: string; time: number };

/** The customer's last searches, newest first. The device remembers them. */
type RecentSearchContextValue = {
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
    // The write is not awaited and its failure is ignored: the searches then still work until the
    // app closes.
    const keep = (terms: RecentSearch[]) => {
      set({ terms });
      keyValue.set(STORAGE_KEY, JSON.stringify(terms)).catch(() => {});
    };
    return {
      terms: [],
      addTerm(search) {
        // A repeated term moves to the front with its new time instead of standing twice. The
        // comparison is exact, so 'Ring' and 'ring' are two terms.
        const others = get().terms.filter(({ term }) => term !== search.term);
        // The newest comes first, so a ninth term pushes out the oldest.
        keep([search, ...others].slice(0, MOST_TERMS));
      },
      clearTerms: () => keep([]),
    };
  },
  { useEffects: useStoredTerms },
);

// Registered when the module loads, so it works without the provider being mounted. Clearing also
// overwrites the stored terms with an empty list.
onCustomerLeaving(() => useRecentSearches.getState().clearTerms());

function useStoredTerms() {
  useEffect(() => {
    // Remembers the array itself: `keep` sets a new one each time, so even clearing an empty list
    // counts as a change.
    const { terms: termsAtStart } = useRecentSearches.getState();
    loadTerms().then((terms) => {
      // Whoever searches before the device has answered keeps that.
      if (useRecentSearches.getState().terms === termsAtStart) useRecentSearches.setState({ terms });
    });
  }, []);
}

/**
 * Catches its own failures, which is why the caller needs no `catch`. Unreadable or absent content
 * gives an empty list.
 */
async function loadTerms(): Promise<RecentSearch[]> {
  try {
    const stored: unknown = JSON.parse((await keyValue.get(STORAGE_KEY)) || '[]');
    // Checks only that it is a list, not what its entries look like.
    return Array.isArray(stored) ? stored : [];
  } catch {
    return [];
  }
}

import { useEffect, useState } from 'react';
import { type StoreSearchSuggestions, type StoreSuggestion, storeSearchSuggestions } from '#/stores/pickupService';

/** How long the customer has to pause before a text is worth a request, in milliseconds. */
export const SEARCH_DEBOUNCE_DELAY = 500;

export type Suggestions = Partial<StoreSearchSuggestions> & { zip?: StoreSuggestion[] };

/** What a text that is being typed may mean; null while nothing is typed, or nothing has come yet. */
export function useSuggestions(text: string) {
  const [suggestions, setSuggestions] = useState<Suggestions | null>(null);
  useEffect(() => {
    if (!text) return setSuggestions(null);
    let isWanted = true;
    const timer = setTimeout(async () => {
      const found = await storeSearchSuggestions(text).catch(() => null);
      const zip = /^\d{5}$/.test(text) ? { zip: [{ term: text, bopisQuery: text }] } : null;
      // What stands there is better than nothing.
      if (isWanted) setSuggestions((former) => zip ?? found ?? former);
    }, SEARCH_DEBOUNCE_DELAY);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [text]);
  return suggestions;
}

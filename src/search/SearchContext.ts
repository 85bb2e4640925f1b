import { createHolder } from '#/core/holders/createHolder';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { logDanger } from '#/core/log/console';
import { makeLatest } from './latestOnly';
import {
  fetchSearchLookAhead,
  normalizeSearchLookAheadResponseData,
  type SearchLookAheadResult,
} from './replies/typeAhead';

/** A search that another screen hands to the search tab. */
export type HomeSearchKeyword = {
  searchTerm?: string;
  /** The refinement that a suggestion brings along. */
  filterTerm?: string;
  /** What the chosen suggestion was called; the field shows it without its first word. */
  searchName?: string;
  /** Asks the search tab to begin anew instead. */
  clearSearch?: boolean;
};

type SearchContextValue = {
  homeSearchKeyword: HomeSearchKeyword;
  /** Hands a search over. Each record counts once, so the same words can be searched again. */
  setHomeSearchKeyword(keyword: HomeSearchKeyword): void;
  /** For the search tab: the record handed over, unless it has been taken before. */
  takeHomeSearchKeyword(): HomeSearchKeyword | undefined;
  /** What the typed text may mean. Nothing when that can't be had, or when a newer text has been asked about. */
  getSearchAutocomplete(text: string): Promise<SearchLookAheadResult | undefined>;
  /** Nobody waits for that any more: the gateway is free for what the customer wants instead. */
  dropSearchAutocomplete(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    search: SearchContextValue;
  }
}

export const { Provider: SearchContextProvider, useHolder: useSearchContext } = createHolder('search', (set, get) => {
  let taken: HomeSearchKeyword | undefined;
  const asked = makeLatest();

  return {
    homeSearchKeyword: {},
    setHomeSearchKeyword: (homeSearchKeyword) => set({ homeSearchKeyword }),

    takeHomeSearchKeyword() {
      const { homeSearchKeyword } = get();
      if (homeSearchKeyword === taken) return undefined;
      taken = homeSearchKeyword;
      return homeSearchKeyword;
    },

    async getSearchAutocomplete(text) {
      const signal = asked.begin();
      const { ok, data } = await fetchSearchLookAhead(text, signal).catch(getStandardFailureAPIResponse);
      if (!ok || signal.aborted) return undefined;
      try {
        return normalizeSearchLookAheadResponseData(data);
      } catch (error) {
        logDanger(`Unreadable suggestions: ${error}`);
        return undefined;
      }
    },

    dropSearchAutocomplete: asked.drop,
  };
});

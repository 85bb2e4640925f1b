import { createStore } from 'zustand';
import { useRecentSearches } from '#/search/RecentSearchContext';
import type { SearchLookAheadResult } from '#/search/replies/typeAhead';
import { type HomeSearchKeyword, useSearchContext } from '#/search/SearchContext';
import { suggestionRows } from './suggestionRows';

/** How long the customer pauses before the app asks what they may mean, in milliseconds. */
export const SEARCH_DEBOUNCE_DELAY = 500;

/** What stands below the search field. */
export const SearchContentType = { HISTORY: 'history', AUTOCOMPLETE: 'autocomplete', RESULTS: 'result' } as const;
type SearchContentType = (typeof SearchContentType)[keyof typeof SearchContentType];

/** What the results are of. Each record is a search of its own, also for the same words. */
type SubmittedSearch = { searchTerm: string; filterTerm: string };

/** A suggestion or an earlier search. The field shows `searchName` without its first word, such as "Shop". */
export type ChosenSearch = { searchTerm: string; filterTerm?: string; searchName?: string };

/** What one search screen knows and does. The results always belong to the words in the field. */
export type SearchVisit = {
  contentType: SearchContentType;
  /** What stands in the field. */
  text: string;
  search: SubmittedSearch;
  suggestions?: { text: string; found: SearchLookAheadResult };
  /** The search comes from another screen, to which the way back leads. */
  isHandedOver: boolean;
  /** An empty text clears the field. */
  type(text: string): void;
  submit(): void;
  choose(choice: ChosenSearch): void;
  handOver(keyword: HomeSearchKeyword): void;
  /** Takes back what has been typed since the last search. */
  cancel(): void;
  /** A search has led to another screen: nothing of it stays below the field. */
  showHistory(): void;
  /** The screen has gone. */
  end(): void;
};

const { HISTORY, AUTOCOMPLETE, RESULTS } = SearchContentType;

const noSearch: SubmittedSearch = { searchTerm: '', filterTerm: '' };
const nothing = { contentType: HISTORY, text: '', search: noSearch, suggestions: undefined, isHandedOver: false };

export const createSearchVisit = () =>
  createStore<SearchVisit>()((set, get) => {
    let pause: ReturnType<typeof setTimeout> | undefined;
    /** Its results come back with CANCEL. */
    let lastSearch: ChosenSearch | undefined;
    let isEdited = false;

    /** While nothing can be suggested, the earlier searches are the next best. */
    function suggestFor(text: string, suggestions = get().suggestions) {
      const hasRows = suggestionRows({ text, suggestions }).length > 0;
      set({ text, suggestions, contentType: hasRows ? AUTOCOMPLETE : HISTORY });
    }

    async function suggest() {
      const { text } = get();
      const found = await useSearchContext.getState().getSearchAutocomplete(text);
      const { text: typed, contentType } = get();
      // Whoever has typed on meanwhile sees what still fits.
      if (found && typed.startsWith(text) && contentType !== RESULTS) suggestFor(typed, { text, found });
    }

    function stopSuggesting() {
      clearTimeout(pause);
      useSearchContext.getState().dropSearchAutocomplete();
    }

    function search(choice: ChosenSearch) {
      stopSuggesting();
      isEdited = false;
      lastSearch = choice;
      const { searchTerm, filterTerm = '', searchName } = choice;
      const text = searchName ? withoutFirstWord(searchName) : searchTerm;
      set({ ...nothing, contentType: RESULTS, text, search: { searchTerm, filterTerm } });
    }

    function beginAnew() {
      stopSuggesting();
      isEdited = false;
      set(nothing);
    }

    return {
      ...nothing,

      type(text) {
        clearTimeout(pause);
        isEdited = true;
        if (text === '') return set(nothing);
        suggestFor(text);
        pause = setTimeout(suggest, SEARCH_DEBOUNCE_DELAY);
      },

      submit() {
        const term = get().text;
        search({ searchTerm: term });
        useRecentSearches.getState().addTerm({ term, time: Date.now() });
      },

      choose: search,

      handOver({ searchTerm, clearSearch, ...others }) {
        if (clearSearch) return beginAnew();
        if (!searchTerm) return;
        search({ searchTerm, ...others });
        set({ isHandedOver: true });
      },

      cancel() {
        if (!isEdited) return;
        if (lastSearch) search(lastSearch);
        else beginAnew();
      },

      showHistory() {
        lastSearch = undefined;
        set({ contentType: HISTORY, search: noSearch });
      },
      end: stopSuggesting,
    };
  });

const withoutFirstWord = (name: string) => name.split(' ').slice(1).join(' ');

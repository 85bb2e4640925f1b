import { createStore } from 'zustand';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useRecentSearches } from '#/search/RecentSearchContext';
import { useSearchContext } from '#/search/SearchContext';
import { type ChosenSearch, createSearchVisit } from '#/search/tab/searchVisit';

/** The home page changes back behind the search tab, when nobody looks any more; in milliseconds. */
const LEAVING_DELAY = 2000;

/** The search field of the home page. It takes over the screen, and the search tab shows what it finds. */
export function createHomeSearch() {
  /** What stands in the field, and what it may mean. */
  const words = createSearchVisit();
  const mode = createStore(() => ({ isSearching: false }));
  let leaving: ReturnType<typeof setTimeout> | undefined;

  const stay = () => clearTimeout(leaving);

  function enter() {
    stay();
    mode.setState({ isSearching: true });
  }

  function type(text: string) {
    stay();
    words.getState().type(text);
  }

  const clear = () => words.getState().type('');

  function leave() {
    stay();
    clear();
    mode.setState({ isSearching: false });
  }

  function search({ searchTerm, filterTerm = '', searchName = '' }: ChosenSearch) {
    useSearchContext.getState().setHomeSearchKeyword({ searchTerm, filterTerm, searchName });
    navigate(Routes.SEARCH_TAB);
    stay();
    clear();
    leaving = setTimeout(leave, LEAVING_DELAY);
  }

  function submit() {
    const { text } = words.getState();
    useRecentSearches.getState().addTerm({ term: text, time: Date.now() });
    search({ searchTerm: text });
  }

  /** The screen has gone. */
  function end() {
    stay();
    words.getState().end();
  }

  return { words, mode, enter, type, clear, leave, search, submit, end };
}

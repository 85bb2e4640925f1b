/*
 * Checks the home search from submit to the delayed change back, with navigation mocked and time
 * moved by hand. Both tests start from searchFor, which enters, types and submits.
 */
import { navigate } from '#/navigation/service';
import { useRecentSearches } from '#/search/RecentSearchContext';
import { useSearchContext } from '#/search/SearchContext';
import { createHomeSearch } from './homeSearch';

jest.mock('#/navigation/service');
jest.useFakeTimers();

function searchFor(text: string) {
  const search = createHomeSearch();
  search.enter();
  search.type(text);
  search.submit();
  return search;
}

test('a search goes to its own tab, and the home page changes back behind it', () => {
  const { mode, words, clear } = searchFor('emma');
  expect(navigate).toHaveBeenCalledWith('SearchTab');
  const handedOver = useSearchContext.getState().homeSearchKeyword;
  expect(handedOver).toEqual({ searchTerm: 'emma', filterTerm: '', searchName: '' });
  expect(useRecentSearches.getState().terms).toMatchObject([{ term: 'emma' }]);
  expect(words.getState().text).toBe('');

  // The keyboard goes.
  clear();
  // Unlike type, clear leaves the pending change alone, so 1999 ms are still short of the 2000 and
  // one more completes them.
  jest.advanceTimersByTime(1999);
  expect(mode.getState().isSearching).toBe(true);
  jest.advanceTimersByTime(1);
  expect(mode.getState().isSearching).toBe(false);
});

test('who comes back at once and types keeps what they type', () => {
  const { mode, words, type } = searchFor('emma');
  type('per');
  // Typing has cancelled the change, so even a wait far beyond 2000 ms alters nothing.
  jest.advanceTimersByTime(5000);
  expect(mode.getState().isSearching).toBe(true);
  expect(words.getState().text).toBe('per');
});

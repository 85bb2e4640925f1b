/*
 * Drives a search visit without any screen: the tests type, choose, submit and cancel, then look
 * at the state and at the rows made from it. Suggestions come from ask, whose promises stay open
 * until a test answers them, and fake timers stand for the pause in typing. Together they let a
 * test decide whether a reply comes before or after the next step.
 */
import { useRecentSearches } from '#/search/RecentSearchContext';
import type { SearchLookAheadResult } from '#/search/replies/typeAhead';
import { useSearchContext } from '#/search/SearchContext';
import { createSearchVisit, SEARCH_DEBOUNCE_DELAY } from './searchVisit';
import { suggestionRows } from './suggestionRows';

// Jest lifts this call above the imports, so the stores already find a storage that holds nothing.
jest.mock('#/platform/keyValue', () => ({ keyValue: { get: async () => null, set: async () => {} } }));

const none: SearchLookAheadResult = { pageLinkSuggestion: [], categorySuggestions: [], productSuggestions: [] };
const titles = (...terms: string[]): SearchLookAheadResult => ({
  ...none,
  productSuggestions: terms.map((searchTerm) => ({ searchTerm, searchUrl: '', filterTerm: '' })),
});

type Answer = (found?: SearchLookAheadResult) => void;
/**
 * Holds the resolvers in the order of asking: answers[0] settles the first request.
 */
let answers: Answer[];
const ask = jest.fn(() => new Promise<SearchLookAheadResult | undefined>((resolve) => answers.push(resolve)));

// The two contexts are shared by all tests here, so the stub is set and the terms are cleared each
// time. mockClear forgets the calls of ask but keeps what it does.
beforeEach(() => {
  jest.useFakeTimers();
  answers = [];
  ask.mockClear();
  useSearchContext.setState({ getSearchAutocomplete: ask });
  useRecentSearches.getState().clearTerms();
});

const begin = () => {
  const visit = createSearchVisit();
  // Types and lets the pause pass, so a request can go out. A plain type() leaves the timer
  // waiting.
  const typed = (text: string) => {
    visit.getState().type(text);
    jest.advanceTimersByTime(SEARCH_DEBOUNCE_DELAY);
  };
  // The fake timers don't move promises along; the two awaits give the visit's own steps after the
  // reply time to run. An index that was never asked for is passed over.
  const answer = async (index: number, found?: SearchLookAheadResult) => {
    answers[index]?.(found);
    await Promise.resolve();
    await Promise.resolve();
  };
  return { visit, typed, answer, state: visit.getState, shown: () => suggestionRows(visit.getState()) };
};

// "e" is overtaken before its pause ends, so only "em" is asked for. Its reply arrives when the
// field says "emm": "Emma" fits, "Remembrance" doesn't. Back at "em" both fit again without a new
// reply, and "emmx" leaves nothing to show.
test('asks after a pause, and shows what fits the words meanwhile', async () => {
  const { typed, answer, state, shown } = begin();
  state().type('e');
  typed('em');
  expect(ask.mock.calls).toEqual([['em']]);
  state().type('emm');
  await answer(0, titles('Emma', 'Remembrance'));
  expect(shown().map(({ label }) => label)).toEqual(['Emma']);
  expect(state().contentType).toBe('autocomplete');
  state().type('em');
  expect(shown()).toHaveLength(2);
  state().type('emmx');
  expect(state().contentType).toBe('history');
});

test('a late suggestion pushes nothing away', async () => {
  const { typed, answer, state } = begin();
  typed('cat');
  state().submit();
  await answer(0, titles('Cats'));
  expect(state()).toMatchObject({ contentType: 'result', search: { searchTerm: 'cat' } });
});

test('what is submitted doesn’t wait for suggestions that nobody needs any more', () => {
  const drop = jest.fn();
  useSearchContext.setState({ dropSearchAutocomplete: drop });
  const { typed, state } = begin();
  typed('cat');
  // Typing may have called drop already; only a call made by submit should count.
  drop.mockClear();
  state().submit();
  expect(drop).toHaveBeenCalled();
});

test('without suggestions the history stays', async () => {
  const { typed, answer, state } = begin();
  typed('cat');
  await answer(0);
  expect(state().contentType).toBe('history');
});

// With unchanged words CANCEL keeps the very same record, which toBe checks by identity. At the
// end the timers run out to show that no request was left waiting after "cats and d".
test('the results go as soon as the words change, and come back with CANCEL', () => {
  const { state } = begin();
  state().type('cats');
  state().submit();
  const first = state().search;
  state().cancel();
  expect(state().search).toBe(first);
  state().type('cats and d');
  expect(state().contentType).not.toBe('result');
  state().cancel();
  expect(state()).toMatchObject({ text: 'cats', contentType: 'result', search: { searchTerm: 'cats' } });
  jest.runAllTimers();
  expect(ask).not.toHaveBeenCalled();
});

test('CANCEL leads back to a chosen suggestion, but not to a search that has opened another screen', () => {
  const { state } = begin();
  state().choose({ searchTerm: 'emma', filterTerm: '8q8' });
  state().type('emm');
  state().cancel();
  expect(state()).toMatchObject({ text: 'emma', search: { searchTerm: 'emma', filterTerm: '8q8' } });
  state().showHistory();
  state().type('emm');
  state().cancel();
  expect(state()).toMatchObject({ text: '', contentType: 'history' });
});

test('CANCEL while typing a first search leaves an empty field over the history', () => {
  const { state } = begin();
  state().type('cats');
  state().cancel();
  expect(state()).toMatchObject({ text: '', contentType: 'history' });
});

// The field shows the name without its leading "Shop ", and choosing alone adds nothing to the
// recent terms. Submitting twice makes two records of the search but one remembered term, in the
// words of the field.
test('only what is submitted is remembered, and the same words are a new search', () => {
  const { state } = begin();
  state().choose({ searchTerm: 'half price', searchName: 'Shop All Remainders' });
  expect(state()).toMatchObject({ text: 'All Remainders', search: { searchTerm: 'half price', filterTerm: '' } });
  expect(useRecentSearches.getState().terms).toEqual([]);
  state().submit();
  const former = state().search;
  state().submit();
  expect(state().search).not.toBe(former);
  expect(useRecentSearches.getState().terms).toMatchObject([{ term: 'All Remainders' }]);
});

// Both pages have the same address. "8r6" counts as a key, so "half price" is taken from the
// address and the name goes along; "Sale" is searched as it stands.
test('a page whose term is a key searches the words in its address', () => {
  const page = (searchTerm: string) => ({
    name: 'Shop Sale',
    searchTerm,
    searchUrl: '/b/sale?s=half price',
    filterTerm: '',
  });
  const found = { ...none, pageLinkSuggestion: [page('8r6'), page('Sale')] };
  expect(suggestionRows({ text: 's', suggestions: { text: 's', found } }).map(({ choice }) => choice)).toEqual([
    { searchTerm: 'half price', searchName: 'Shop Sale', filterTerm: '' },
    { searchTerm: 'Sale', filterTerm: '' },
  ]);
});

/*
 * Dispatches the search actions to the app's store, with the in-memory client answering, and
 * checks what the selectors, the state and the log of calls then hold. A reset before each test
 * keeps results, records and calls from reaching the next one. The tests cover the keys of
 * results, paging, the records that come along, the different outcomes of a search, and two
 * searches that overlap.
 */
import { store } from '#/shell/start/store';
import { calls, failNext } from '../client/inMemory/client';
import {
  fetchMoreSearchResultsAction,
  fetchSearchResultsAction,
  searchResultsApiStatusActions,
  searchResultsApiStatusSelector,
} from './communitySearch';
import { matchSearchKey } from './resultKeys';
import { searchListingByTypeSelector } from './searchListings';
import { type SearchType, SearchTypesKeys } from './searchTypes';

jest.mock('#/community/client/yarnixRequest', () => jest.requireActual('#/community/client/inMemory/client'));

const { dispatch, getState } = store;
const found = (searchType: SearchType) => searchListingByTypeSelector(getState(), { searchType });

beforeEach(() => {
  dispatch({ type: '!reset' });
  // Emptied in place, because the client goes on writing to this same array.
  calls.length = 0;
});

// At least one character has to follow the colon, so "member:" names nobody, and "question:7"
// lacks the kind that is asked for.
test.each([
  ['member:42', '42'],
  ['member:', null],
  ['xmember:42', '42'],
  ['question:7', null],
])('%s as the key of a member names %s', (key, id) => {
  expect(matchSearchKey(key, SearchTypesKeys.READERS)).toBe(id);
});

test('readers are found page by page until a page isn’t full', async () => {
  const search = { query: 'reader', searchType: SearchTypesKeys.READERS };
  await dispatch(fetchSearchResultsAction(search));
  // With 45 readers and 20 to a page, the pages begin at 0, 20 and 40. The last brings 5, fewer
  // than 20, so the third request for more sends no call.
  for (let page = 0; page < 3; page++) await dispatch(fetchMoreSearchResultsAction(search));
  expect(calls.map(({ params }) => params)).toEqual(
    [0, 20, 40].map((from) => ({ q: 'reader', type: 'member', from, limit: 20 })),
  );
  expect(found(SearchTypesKeys.READERS).ids).toHaveLength(45);
  expect(getState().users.reader45?.profile?.name).toBe('Reader 45');
});

test('what is found comes with the records that show it', async () => {
  await dispatch(fetchSearchResultsAction({ query: 'moonstone', searchType: SearchTypesKeys.ANSWERS }));
  await dispatch(fetchSearchResultsAction({ query: 'class', searchType: SearchTypesKeys.CATEGORIES }));
  const { answers, questions, interests } = getState().communities;
  expect(answers[501]?.product?.name).toBe('The Moonstone');
  expect(questions[41]?.title).toContain('midnight');
  expect(interests[7]?.name).toBe('Classics');
});

test('a search that fails, one that nobody answers and one that finds nothing are three things', async () => {
  const searchType = SearchTypesKeys.QUESTIONS;
  const outcome = async (query: string) => {
    await dispatch(fetchSearchResultsAction({ query, searchType }));
    // The listing has `isClosed` only when it is true, hence the default.
    const { ids, isClosed = false } = found(searchType);
    return [searchResultsApiStatusSelector(getState(), { searchType }), ids.length, isClosed];
  };
  expect(await outcome('midnight')).toEqual(['success', 1, false]);
  failNext('refused');
  // The one result of the search before is gone too: a failure doesn't leave old results standing.
  expect(await outcome('midnight')).toEqual(['failed', 0, false]);
  failNext('cancelled');
  // A cancelled call counts as a success without results, and only `isClosed` tells it from a
  // search that found nothing.
  expect(await outcome('midnight')).toEqual(['success', 0, true]);
  expect(await outcome('xylophone')).toEqual(['success', 0, false]);
});

test('the results of a search that has given way to another are dropped', async () => {
  const searchType = SearchTypesKeys.READERS;
  const former = dispatch(fetchSearchResultsAction({ query: 'ben', searchType }));
  // Clearing the status is what gives up the first search while its call is still under way.
  dispatch(searchResultsApiStatusActions(searchType).actions.clear);
  const latest = dispatch(fetchSearchResultsAction({ query: 'cara', searchType }));
  // Both are awaited, so the former search has ended as well and its result would be among the ids
  // if it were kept.
  await Promise.all([latest, former]);
  expect(found(searchType).ids).toEqual(['member:cara']);
});

/*
 * Drives the real store and search actions with a faked book request, and reads the outcome from
 * the state. Replies are queued one by one, so their order has to match that of the requests. The
 * cases cover paging, a cancelled request and a reply that comes after its search has lost its
 * place.
 */
import { getCancelledAPIResponse } from '#/core/http/apiResponse';
import { store } from '#/shell/start/store';
import { yarnixBookSearchInstance } from '../client/yarnixRequest';
import {
  fetchMoreSearchResultsAction,
  fetchSearchResultsAction,
  searchResultsApiStatusActions,
} from './communitySearch';
import { hasBookResultsSelector } from './searchListings';
import { SearchTypesKeys } from './searchTypes';

jest.mock('../client/yarnixRequest', () => ({ yarnixBookSearchInstance: jest.fn() }));
const ask = jest.mocked(yarnixBookSearchInstance);

const search = { query: 'emma', searchType: SearchTypesKeys.BOOKS };
const found = () => store.getState().listings.search.books?.ids.length ?? 0;
/**
 * The eans start from 0 each time, so a page of 15 and one of 3 share three books, and the count
 * of 18 shows that the listing keeps repeats.
 */
const finds = (count: number) => {
  const data = Array.from({ length: count }, (_, index) => ({ ean: String(index), name: 'Emma' }));
  ask.mockResolvedValueOnce({ ok: true, status: 200, data, headers: {} });
};

beforeEach(() => {
  ask.mockReset();
  store.dispatch({ type: '!reset' });
});

test('results come page by page until one is short', async () => {
  finds(15);
  expect(await store.dispatch(fetchSearchResultsAction(search))).toBe(true);
  finds(3);
  await store.dispatch(fetchMoreSearchResultsAction(search));
  // The page before brought 3 books and was short, so this call sends no request and ask has been
  // called just twice.
  await store.dispatch(fetchMoreSearchResultsAction(search));
  expect(found()).toBe(18);
  expect(ask.mock.calls.map(([{ params }]) => params?.from)).toEqual([undefined, 15]);
  expect(store.getState()._legacybooks.booksList[2]?.name).toBe('Emma');
});

test('a search that comes to nothing leaves no older results and doesn’t hold up the next one', async () => {
  finds(1);
  await store.dispatch(fetchSearchResultsAction(search));
  ask.mockResolvedValueOnce(getCancelledAPIResponse());
  expect(await store.dispatch(fetchSearchResultsAction(search))).toBe(false);
  expect(hasBookResultsSelector(store.getState())).toBe(false);
  finds(1);
  expect(await store.dispatch(fetchSearchResultsAction(search))).toBe(true);
});

test.each([
  ['a newer one', true, 1],
  ['an emptied list', false, 0],
])('a search whose reply comes late doesn’t take the place of %s', async (_, isFollowed, count) => {
  let reply = () => {};
  ask.mockReturnValueOnce(
    new Promise((resolve) => {
      reply = () => resolve({ ok: true, status: 200, data: [{ ean: 'a' }, { ean: 'b' }], headers: {} });
    }),
  );
  const late = store.dispatch(fetchSearchResultsAction(search));
  // Ends the wait of the first search, which would otherwise keep the next one from starting.
  store.dispatch(searchResultsApiStatusActions(search.searchType).actions.clear);
  finds(1);
  if (isFollowed) await store.dispatch(fetchSearchResultsAction({ ...search, query: 'persuasion' }));
  reply();
  await late;
  // The late reply holds two books, so a count of 2 would mean that it was stored after all.
  expect(found()).toBe(count);
});

/*
 * Follows the loading of the whole feed by the requests it makes to the customer's backend. That
 * request function and the community's are replaced, while the store and the loaders do their
 * normal work. The tests check that lists already held aren't asked for again, that a late reply
 * isn't kept for a customer who has left, and that a change of interests reloads the feed only
 * when the community confirms it.
 */
import type { BookModel } from '#/catalog/bookModel';
import { forgetCustomer } from '#/core/customer';
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';
import { ownCall } from '#/core/http/ownCall';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import { store } from '#/shell/start/store';
import { updateMyFavoriteCommunitiesAction } from '../categories/updateFavorites';
import { yarnixRequest } from '../client/yarnixRequest';
import { setMyFavoriteCommunitiesAction } from '../me/myRelations';
import { useDiscoveryFeed } from './discoveryFeed';
import { fetchHomeContentAction } from './feed';

jest.mock('#/customer/profileBackend', () => ({ nodeJsApiRequest: jest.fn() }));
jest.mock('#/community/client/yarnixRequest', () => ({ yarnixRequest: jest.fn() }));
jest.mock('#/catalog/readingListSelectors', () => ({
  ...jest.requireActual('#/catalog/readingListSelectors'),
  excludeUserBooksSelector:
    () =>
    (_: unknown, { books }: { books: object }) =>
      books,
}));

const ask = jest.mocked(nodeJsApiRequest);
/**
 * Keeps only the query of each request, which names the lists or interests asked for.
 */
const asked = () => ask.mock.calls.map(([{ endpoint }]) => endpoint.split('?')[1]);
const reply = <Data>(data: Data): ApiResponse<Data> => ({ ok: true, status: 200, data, headers: {} });
const books = (ean: string) => ({ books: { [ean]: { ean } as BookModel } });

// mockReset also drops replies that were queued and not used, so they can't answer a request of
// the next test.
beforeEach(() => {
  ask.mockReset();
  jest.mocked(yarnixRequest).mockResolvedValue(getCancelledAPIResponse());
  forgetCustomer();
});

test('only the lists that are missing are asked for', async () => {
  // There are no interests yet, so the one request is for the lists for everybody. Its reply lacks
  // the bestsellers, which are therefore still missing in the next round.
  ask.mockResolvedValueOnce(reply({ newReleases: books('1'), comingSoon: books('2') }));
  await store.dispatch(fetchHomeContentAction());
  expect(asked()).toEqual(['contentIds=newReleases,bestsellers,comingSoon']);
  expect(useDiscoveryFeed.getState().discoveryLoading).toBe(false);

  store.dispatch(setMyFavoriteCommunitiesAction(['12', '40']));
  // Replies are used up in the order of the requests, and the one for interests is sent first.
  // This reply has nothing for interest 40.
  ask.mockResolvedValueOnce(reply({ 12: { books: { bestsellers: books('3').books } } }));
  ask.mockResolvedValueOnce(reply({ bestsellers: books('4') }));
  await store.dispatch(fetchHomeContentAction());
  expect(asked().slice(1)).toEqual(['interestIds=12,40', 'contentIds=bestsellers']);

  // Three requests came before this round. Only interest 40 is still without lists, and the
  // cancelled reply must leave the stored books untouched.
  ask.mockResolvedValueOnce(getCancelledAPIResponse());
  await store.dispatch(fetchHomeContentAction());
  expect(asked().slice(3)).toEqual(['interestIds=40']);
  expect(Object.keys(store.getState()._legacybooks.booksList)).toEqual(['1', '2', '3', '4']);
});

test('what comes after the customer has left is nobody’s', async () => {
  store.dispatch(setMyFavoriteCommunitiesAction(['12']));
  // The customer leaves while the request is under way, and the reply is a good one. It has to be
  // discarded because of whom it was for, not because it failed.
  ask.mockImplementation((options) =>
    ownCall(options, async () => {
      forgetCustomer();
      return reply({ 12: { books: { bestsellers: books('3').books } } });
    }),
  );
  await store.dispatch(fetchHomeContentAction());
  expect(store.getState()._legacybooks.booksByInterest).toEqual({});
});

test('the feed is loaded anew for new interests, and only once the community has them', async () => {
  // The community's reply is the cancelled one from beforeEach, so the change isn't confirmed and
  // no list may be requested.
  await store.dispatch(updateMyFavoriteCommunitiesAction(['12']));
  expect(ask).not.toHaveBeenCalled();
  forgetCustomer();

  // Empty-handed replies suffice here, since the test looks only at what was asked.
  ask.mockResolvedValue(getCancelledAPIResponse());
  jest.mocked(yarnixRequest).mockResolvedValue(reply([{ _id: '12' }]));
  await store.dispatch(updateMyFavoriteCommunitiesAction(['12']));
  expect(asked()).toContain('interestIds=12');
});

/*
 * Runs the real store and the discovery feed through a refused mark, an accepted one and its
 * removal. Only the call to the backend is replaced, so thunks, reducers and feed are tested
 * together.
 */
import type { BookModel } from '#/catalog/bookModel';
import { setBooksAction, setFeaturedRecommendationsAction } from '#/community/books/legacyBooksSlice';
import { booksOf } from '#/community/discovery/cards';
import { useDiscoveryFeed } from '#/community/discovery/discoveryFeed';
import { USER_SESSION_ESTABLISHED } from '#/customer/session/sessionActions';
import { store } from '#/shell/start/store';
import { clearMyNotInterestedList, setBookAsNotInterestedAction } from './notInterested';
import { updateNotInterestedList } from './profileCalls';

jest.mock('./profileCalls', () => ({
  ...jest.requireActual('./profileCalls'),
  updateNotInterestedList: jest.fn(),
}));

const reply = (data: object, ok = true) => ({ ok, status: ok ? 200 : 500, data, headers: {} });
const books = ['a', 'b'].map((ean) => ({ ean }) as BookModel);

/**
 * The EANs from both places that hold recommendations, the store and the feed's cards, which have
 * to stay in step.
 */
const recommended = () => [
  store.getState()._legacybooks.featuredRecommendations,
  useDiscoveryFeed.getState().cards.flatMap((card) => booksOf(card).map(({ ean }) => ean)),
];

test('a book that doesn’t interest the customer is recommended no more, until they take that back', async () => {
  store.dispatch({ type: USER_SESSION_ESTABLISHED, payload: { nodeJs: { nodeProfile: { cafeEnabled: true } } } });
  // Only this book is put in the store, because taking the mark back looks it up there to return
  // it to the feed.
  store.dispatch(setBooksAction({ a: books[0] as BookModel }));
  store.dispatch(setFeaturedRecommendationsAction(['a', 'b']));
  useDiscoveryFeed.getState().updateCard({ id: 'FEATURED_RECOMMENDATIONS', content: books });
  const send = jest.mocked(updateNotInterestedList);

  // A refused change must leave both lists as they were.
  send.mockResolvedValue(reply({}, false));
  await store.dispatch(setBookAsNotInterestedAction('a'));
  expect(recommended()).toEqual([
    ['a', 'b'],
    ['a', 'b'],
  ]);

  // The reply's keys become the stored list, which is why the later clearing sends `a` with null.
  send.mockResolvedValue(reply({ a: {} }));
  await store.dispatch(setBookAsNotInterestedAction('a'));
  expect(recommended()).toEqual([['b'], ['b']]);

  send.mockResolvedValue(reply({}));
  expect((await store.dispatch(clearMyNotInterestedList())).kind).toBe('done');
  expect(send).toHaveBeenLastCalledWith({ a: null });
  // A restored book goes to the end, not to its former place.
  expect(recommended()).toEqual([
    ['b', 'a'],
    ['b', 'a'],
  ]);
});

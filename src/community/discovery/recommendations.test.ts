/*
 * Tests how recommendations and search results reach the store, with the backends for
 * recommendations, book details and search replaced. The store starts with two books, so that the
 * tests can tell which details are requested and which are already there. Recommendations for one
 * book are kept under that book, those for several under the customer.
 */
import type { BookModel } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';
import { fetchRecommendedProducts } from '#/home/recommendedProducts';
import { store } from '#/shell/start/store';
import { searchBook } from '../books/bookCalls';
import { setBooksAction } from '../books/legacyBooksSlice';
import { fetchBookRecommendationsAction, searchBookAction } from './recommendations';

jest.mock('#/home/recommendedProducts', () => ({ fetchRecommendedProducts: jest.fn() }));
jest.mock('#/catalog/productDetails', () => ({ getBooksDetails: jest.fn() }));
jest.mock('#/community/books/bookCalls', () => ({
  ...jest.requireActual('#/community/books/bookCalls'),
  searchBook: jest.fn(),
}));
// Leaves out a fixed book in place of the reading list, so that the exclusion can be seen in the
// results.
jest.mock('#/catalog/readingListSelectors', () => ({
  // The customer has "mine".
  excludeUserBooksSelector:
    () =>
    (_: unknown, { books }: { books: Record<string, unknown> }) =>
      Object.fromEntries(Object.entries(books).filter(([ean]) => ean !== 'mine')),
}));

const reply = (data: unknown): ApiResponse<never> => ({ ok: true, status: 200, data: data as never, headers: {} });
/**
 * Sets a lasting reply, valid until the next call of recommends.
 */
const recommends = (...eans: string[]) =>
  jest.mocked(fetchRecommendedProducts).mockResolvedValue(reply({ recommendations: eans.map((ean) => ({ ean })) }));
const details = (...eans: string[]) =>
  reply({ response: { success: true, productDetails: eans.map((eanChar) => ({ eanChar })) } });
const stored = () => store.getState()._legacybooks;

// clearAllMocks resets the recorded calls but not the replies, so a test that depends on a reply
// sets its own.
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch({ type: '!reset' });
  store.dispatch(setBooksAction({ known: { ean: 'known' } as BookModel, mine: { ean: 'mine' } as BookModel }));
});

test('recommendations go to the one book, or to the customer, without the customer’s own books', async () => {
  // One book for each case: "known" and "mine" are in the store, so only the other two need
  // details. "mine" is then left out as the customer's own, and "gone" because no details come
  // back for it.
  recommends('known', 'mine', 'new', 'gone');
  jest.mocked(getBooksDetails).mockResolvedValue(details('new'));
  await store.dispatch(fetchBookRecommendationsAction(['a']));
  expect(getBooksDetails).toHaveBeenCalledWith(['new', 'gone']);
  // Sorted before comparing, so the test doesn't depend on the order.
  expect(stored().bookRecommendations.a?.toSorted()).toEqual(['known', 'new']);
  expect(stored().featuredRecommendations).toEqual([]);

  recommends('known', 'new');
  await store.dispatch(fetchBookRecommendationsAction(['a', 'b']));
  // Still the one call from before: "new" has been in the store since the first round, so no
  // details are missing.
  expect(getBooksDetails).toHaveBeenCalledTimes(1);
  expect(stored().featuredRecommendations.toSorted()).toEqual(['known', 'new']);
});

test('nothing is asked without a book, and nothing is kept for a customer who has left', async () => {
  await store.dispatch(fetchBookRecommendationsAction([]));
  expect(fetchRecommendedProducts).not.toHaveBeenCalled();

  recommends('known', 'new');
  // Without the details nothing is kept, not even "known", which the store already has.
  jest.mocked(getBooksDetails).mockResolvedValue(getCancelledAPIResponse());
  await store.dispatch(fetchBookRecommendationsAction(['a', 'b']));
  expect(stored().featuredRecommendations).toEqual([]);
});

test('a failed search leaves nothing of the one before', async () => {
  // A search leaves its result in two places, under the question and in the general list of
  // results, and both have to agree.
  const found = () => ({
    ofQuestion: stored().bookToQuestionSearchResults.q,
    list: store.getState().listings.bookLists.bookEANList.search_result?.ids,
  });
  jest.mocked(searchBook).mockResolvedValueOnce(reply([{ ean: '2' }, { ean: '1' }]));
  await store.dispatch(searchBookAction('q', 'emma'));
  expect(found()).toEqual({ ofQuestion: ['2', '1'], list: ['2', '1'] });
  // The second search fails. The entry of the question disappears and the list becomes empty, so
  // the earlier books can't pass for its result.
  jest.mocked(searchBook).mockResolvedValueOnce(getCancelledAPIResponse());
  await store.dispatch(searchBookAction('q', 'emma'));
  expect(found()).toEqual({ ofQuestion: undefined, list: [] });
});

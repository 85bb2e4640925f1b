/*
 * Runs the loaders against a real store holding the `pdp` and `_legacybooks` slices, with the
 * review client's two calls and the web store request mocked. Each test sets the reply, runs an
 * action and then looks at the slices or the holders. The store and the links between holders are
 * set up anew before each test.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { setRecentlyViewed } from '#/catalog/recentlyViewed';
import { getReviews, submitReviews } from '#/catalog/reviews/client';
import { _legacybooks } from '#/community/legacyBooksSlice';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useApi } from '#/core/holders/api';
import { linkHolders } from '#/core/holders/createHolder';
import { useFormContext } from '#/core/holders/forms';
import type { ActionFunction } from '#/core/store/actions';
import { noReviews } from '#/product/api/reviewsSummary';
import { fetchBooksAction } from './bookLoaders';
import { getBrowseDetailsAction, getReviewsAction, submitReviewAction } from './loaders';
import { pdpReducer, setReviews } from './pdpSlice';

// The rest of the review client stays real, so the normalizer and the form's name are tested along
// with the loaders.
jest.mock('#/catalog/reviews/client', () => ({
  ...jest.requireActual('#/catalog/reviews/client'),
  getReviews: jest.fn(),
  submitReviews: jest.fn(),
}));
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const makeStore = () => configureStore({ reducer: combineReducers({ pdp: pdpReducer, _legacybooks }) });
let store: ReturnType<typeof makeStore>;
/**
 * The cast is for the types alone: `configureStore` brings the thunk middleware that runs such
 * functions, but its `dispatch` is not typed for `ActionFunction`.
 */
const run = <Result>(action: ActionFunction<Result>) =>
  (store.dispatch as unknown as (action: ActionFunction<Result>) => Result)(action);
/**
 * Typed as `never` so that it fits whatever reply type a mocked call has to give.
 */
const reply = (data: unknown, ok = true) => ({ ok, status: ok ? 200 : 500, headers: {}, data }) as never;

beforeEach(() => {
  linkHolders();
  store = makeStore();
});

test('the form and the reviews of a product keep each other', async () => {
  const Fields = { contextdatavalue_ReaderType: { Options: [{ Label: 'Parent', Value: 'p', Selected: false }] } };
  jest.mocked(submitReviews).mockResolvedValue(reply({ HasErrors: false, Data: { Fields } }));
  // With `ProductId` alone the action asks for the form, whose options land beside the reviews.
  expect(await run(submitReviewAction({ ProductId: '1' }))).toBe(true);
  store.dispatch(setReviews({ ean: '1', reviews: { ...noReviews, reviewsCount: 3 } }));
  const entry = { reviewsCount: 3, submitReviewDetails: { readerTypes: [{ label: 'Parent' }] } };
  expect(store.getState().pdp.reviews?.['1']).toMatchObject(entry);
  // Form, reviews, form again: this order checks both directions, as either reducer could drop
  // what the other had stored.
  await run(submitReviewAction({ ProductId: '1' }));
  expect(store.getState().pdp.reviews?.['1']).toMatchObject(entry);
});

test('a refused review says what is wrong under each field', async () => {
  // The keys `a` and `b` differ from the field names on purpose: the messages have to be filed by
  // `Field`.
  const FieldErrors = { a: { Field: 'title', Message: 'Too short' }, b: { Field: 'rating', Message: 'Missing' } };
  jest.mocked(submitReviews).mockResolvedValue(reply({ HasErrors: true, FormErrors: { FieldErrors } }));
  expect(await run(submitReviewAction({ ProductId: '1' }))).toBe(false);
  expect(useFormContext.getState().formErrors.AddReviewForm?.errorMessage).toEqual([
    { formFieldId: 'title', error: 'Too short' },
    { formFieldId: 'rating', error: 'Missing' },
  ]);
});

// An empty `Includes` means there are no reviews and is stored as such. The other two replies say
// nothing about product 1, so nothing may be stored for it.
test.each([
  ['no reviews at all', { Includes: {} }, noReviews],
  ['another product', { Includes: { Products: { 2: {} } }, Results: [] }, undefined],
  ['nothing about products', { Results: [] }, undefined],
])('reviews that tell of %s', async (_, data, expected) => {
  jest.mocked(getReviews).mockResolvedValue(reply(data));
  await run(getReviewsAction('1'));
  // The slice starts as null, so an expected undefined shows that no entry was made.
  expect(store.getState().pdp.reviews?.['1']).toEqual(expected && { ...expected, submitReviewDetails: undefined });
});

test('twenty recently viewed products are enough', () => {
  const items = Array.from({ length: 25 }, (_, index) => ({ ean: String(index), itemImageUrl: '' }));
  store.dispatch(setRecentlyViewed(items));
  expect(store.getState().pdp.recentlyViewed).toEqual(items.slice(0, 20));
});

test('books are looked up in their order, eight at a time', async () => {
  // Collects the functions that answer the requests, so its length tells how many requests have
  // started.
  const finish: (() => void)[] = [];
  jest
    .mocked(atgApiRequest)
    .mockImplementation(
      ({ params }) =>
        new Promise((resolve) =>
          finish.push(() =>
            resolve(reply({ response: { success: true, productDetails: [{ eanChar: params?.eanList }] } })),
          ),
        ),
    );
  const eans = Array.from({ length: 10 }, (_, index) => `ean${index}`);
  // Resolves although no request has been answered yet, because the action only queues them.
  await run(fetchBooksAction(eans));
  expect(finish).toHaveLength(8);
  finish[3]?.();
  // Waiting for a timer lets the pending promise steps run, so the book is stored and the ninth
  // request starts before the checks.
  await new Promise((resolve) => setTimeout(resolve));
  expect(finish).toHaveLength(9);
  expect(Object.keys(store.getState()._legacybooks.booksList)).toEqual(['ean3']);
});

test("an author's page that can't be had ends as failed, also when the customer can't be signed in again", async () => {
  // The request rejects here instead of giving a reply that is not ok; the action must still
  // settle and record the failure.
  jest.mocked(atgApiRequest).mockRejectedValue(new Error('DID NOT LOGIN'));
  await run(getBrowseDetailsAction('/b/contributor/jane-austen'));
  expect(useApi.getState().apiState.browseDetails.requestStatus).toBe('failed');
});

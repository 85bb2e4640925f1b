/*
 * Follows replies of the reviews service into the shared holder, and from there into the hook and
 * the form's error messages. The two network calls are mocked and the holder is reset before each
 * test, so what it contains comes from the replies given in that test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useFormContext } from '#/core/holders/forms';
import { getReviews, submitReviews } from './client';
import { useProductReviews, useReviewsOf } from './productReviews';

// The rest of the client stays real, so replies pass through the actual `reviewsIn` and
// normalizer.
jest.mock('./client', () => ({
  ...jest.requireActual('./client'),
  getReviews: jest.fn(),
  submitReviews: jest.fn(),
}));

const reply = (data: unknown, ok = true) => ({ ok, status: ok ? 200 : 500, headers: {}, data }) as never;
/**
 * Taken once, these still work after each reset, because they write through the holder's `set`.
 */
const { getReviewsData, submitReview } = useProductReviews.getInitialState();
const holder = useProductReviews.getState;

/**
 * `Results` is empty below, so the 4 and the 3 can only come from these figures, not from counting
 * reviews.
 */
const ReviewStatistics = { AverageOverallRating: 4, RecommendedCount: 2, RatingDistribution: [] };
const reviewsOf = (ean: string) => ({
  Results: [],
  Includes: { Products: { [ean]: { TotalReviewCount: 3, ReviewStatistics } } },
});

// `true` replaces the whole state instead of merging, which would leave earlier products in place.
beforeEach(() => useProductReviews.setState(useProductReviews.getInitialState(), true));

test('each product has reviews of its own, which a failed call leaves in place', async () => {
  // Empty `Includes` for product 2 mean that it has no reviews, so it gets a summary of zeros.
  for (const [ean, data] of [['1', reviewsOf('1')] as const, ['2', { Includes: {} }] as const]) {
    jest.mocked(getReviews).mockResolvedValueOnce(reply(data));
    await getReviewsData(ean);
  }
  // This failed call for product 1 must not wipe out the 4 and 3 stored before.
  jest.mocked(getReviews).mockResolvedValueOnce(reply(null, false));
  await getReviewsData('1');
  expect(holder().reviews).toMatchObject({
    1: { ratings: 4, reviewsCount: 3 },
    2: { ratings: 0, reviewsCount: 0, reviewsResults: [] },
  });
});

// Neither reply yields a summary, so not even one of zeros is stored. A later reader would take
// that for a product without reviews.
test.each([
  ['another product', { Includes: { Products: { 2: {} } }, Results: [] }],
  ['nothing about products', { Results: [] }],
])('a reply that tells of %s is no word about this one', async (_, data) => {
  jest.mocked(getReviews).mockResolvedValue(reply(data));
  await getReviewsData('1');
  expect(holder().reviews).toEqual({});
});

// 4.5 and 8 from the record give way to 4 and 3 once the reply is stored.
test('the stars of the record stand until the reviews are there', async () => {
  const product = { ean: '1', averageRating: 4.5, reviewCount: 8 };
  const { result } = renderHook(() => useReviewsOf(product));
  expect(result.current).toMatchObject({ ratings: 4.5, reviewsCount: 8, reviewsResults: [] });
  jest.mocked(getReviews).mockResolvedValue(reply(reviewsOf('1')));
  await act(() => getReviewsData('1'));
  expect(result.current).toMatchObject({ ratings: 4, reviewsCount: 3 });
});

// Both live in one holder, and each update spreads only its own part. The form comes first, then
// the reviews, then the form again, so either would be caught overwriting the other.
test('the form and the reviews of a product keep each other', async () => {
  const Fields = { contextdatavalue_ReaderType: { Options: [{ Label: 'Parent', Value: 'p', Selected: false }] } };
  const isComplete = () =>
    holder().reviews['1']?.reviewsCount === 3 && holder().submitReviewDetails['1']?.readerTypes[0]?.label === 'Parent';
  jest.mocked(submitReviews).mockResolvedValue(reply({ HasErrors: false, Data: { Fields } }));
  expect(await submitReview({ ProductId: '1' })).toMatchObject({ kind: 'done' });
  jest.mocked(getReviews).mockResolvedValue(reply(reviewsOf('1')));
  await getReviewsData('1');
  expect(isComplete()).toBe(true);
  await submitReview({ ProductId: '1' });
  expect(isComplete()).toBe(true);
});

// The keys a and b play no part: each message is filed under its `Field`, in the order of the
// entries.
test('a refused review says what is wrong under each field', async () => {
  const FieldErrors = { a: { Field: 'title', Message: 'Too short' }, b: { Field: 'rating', Message: 'Missing' } };
  jest.mocked(submitReviews).mockResolvedValue(reply({ HasErrors: true, FormErrors: { FieldErrors } }));
  expect(await submitReview({ ProductId: '1' })).toMatchObject({ kind: 'refused' });
  expect(useFormContext.getState().formErrors.AddReviewForm?.errorMessage).toEqual([
    { formFieldId: 'title', error: 'Too short' },
    { formFieldId: 'rating', error: 'Missing' },
  ]);
});

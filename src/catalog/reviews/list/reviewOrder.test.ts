/*
 * Checks filtering, sorting and the chart's shares on four fixed reviews, comparing lists by their
 * joined ids.
 */
import type { ReviewRecord } from '#/catalog/reviews/client';
import { filterReviews, ratingShares, sortReviews } from './reviewOrder';

/**
 * `day` has to be a single digit, as the 0 before it is fixed.
 */
const review = (Id: string, day: number, others: Partial<ReviewRecord> = {}): ReviewRecord => ({
  Id,
  Rating: 3,
  SubmissionTime: `2026-01-0${day}T08:00:00.000+00:00`,
  ...others,
});

/**
 * The ties are deliberate material for the orders: c and d share a day, a and c their helpfulness,
 * and b's null counts as 0 like d's missing value.
 */
const reviews = [
  review('a', 2, { Rating: 5, Helpfulness: 4, ReviewText: 'Long and wise' }),
  review('b', 3, { Rating: 1, Helpfulness: null, ContextDataValues: { Spoilers_2: { Value: 'Yes' } } }),
  review('c', 1, { Helpfulness: 4, ReviewText: 'Short', ContextDataValues: { ReaderType: { ValueLabel: 'Parent' } } }),
  review('d', 1, { Rating: 5, ContextDataValues: { ReaderType: { ValueLabel: 'Parent' } } }),
];
const ids = (list: ReviewRecord[]) => list.map(({ Id }) => Id).join('');
const nothing = { ratings: [], readerTypes: [], spoilers: [] };

// In "adc" the stars give a and d, then the reader type gives c and d; the second d drops out.
test.each([
  ['all without a choice', {}, 'abcd'],
  ['those with the stars', { ratings: ['1 star ', '5 stars'] }, 'abd'],
  ['those that fit any choice, each once', { ratings: ['5 stars'], readerTypes: ['Parent'] }, 'adc'],
  ['only those known to have spoilers', { spoilers: ['Yes'] }, 'b'],
])('shows %s', (_, selection, shown) => {
  expect(ids(filterReviews(reviews, { ...nothing, ...selection }))).toBe(shown);
});

// Equal reviews keep their input order because the sort is stable: by helpfulness a and c have 4,
// b and d 0, hence "acbd".
test.each([
  ['Most Recent', 'bacd'],
  ['reset', 'bacd'],
  ['Most Helpful', 'acbd'],
  ['Featured', 'acbd'],
  ['Highest to Lowest Rating', 'adcb'],
  ['Lowest to Highest Rating', 'bcad'],
])('sorts by "%s"', (label, order) => {
  expect(ids(sortReviews(reviews, label))).toBe(order);
});

test("the chart shows each rating's share of all", () => {
  const distribution = [
    { RatingValue: 4, Count: 1 },
    { RatingValue: 5, Count: 3 },
  ];
  // Of 4 ratings, 3 make 75%. Rows run from five stars down, whatever the order of the input.
  expect(ratingShares(distribution).slice(0, 3)).toEqual([
    { stars: 5, count: 3, share: '75%' },
    { stars: 4, count: 1, share: '25%' },
    { stars: 3, count: 0, share: '0%' },
  ]);
  expect(ratingShares(undefined).every(({ share }) => share === '0%')).toBe(true);
});

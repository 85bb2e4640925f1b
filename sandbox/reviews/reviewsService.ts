/*
 * Answers three addresses in the manner of a review service: a page of reviews, statistics by
 * product, and the check of a submitted form. The first two read the product ids from the filter,
 * drop those without reviews and build their answers anew from reviewsOf on each request. Both use
 * the same statistics function, so the numbers agree wherever they appear. The third passes the
 * form's values to the rules and turns each refusal into an entry under its field.
 */
import type { FastifyInstance } from 'fastify';
import type { Review } from './review';
import { averageRating, reviewsOf } from './reviews';
import { formFields, refusalsOf, type Submission } from './submission';

type ListQuery = { Filter?: string; Limit?: string; Offset?: string };

/** "ProductId:9780000110107,9780000110114" */
const eansIn = ({ Filter = '' }: ListQuery) => Filter.replace('ProductId:', '').split(',');

/** The outside service that keeps customers' reviews. */
export function addReviewsService(app: FastifyInstance) {
  app.get<{ Querystring: ListQuery }>('/reviews/data/reviews.json', ({ query }) => {
    // Ids without reviews are dropped here, so they count neither in the total nor among the
    // products included.
    const eans = eansIn(query).filter((ean) => reviewsOf(ean).length > 0);
    const offset = Number(query.Offset ?? 0);
    // Records stay grouped by product, in the order of the filter, and are newest first only
    // within a product. The index is the place in that product's list, not on the page.
    const records = eans.flatMap((ean) => reviewsOf(ean).map((review, index) => reviewRecord(ean, review, index)));
    // An offset of 10 without a limit gives records 10 to 19. Past the end the page is empty,
    // while the total still counts all records.
    const page = records.slice(offset, offset + Number(query.Limit ?? 10));
    return {
      TotalResults: records.length,
      Results: page,
      // Only a page with reviews on it tells about their products.
      Includes: page.length > 0 ? { Products: Object.fromEntries(eans.map((ean) => [ean, productSummary(ean)])) } : {},
      HasErrors: false,
      Errors: [],
    };
  });

  app.get<{ Querystring: ListQuery }>('/reviews/data/statistics.json', ({ query }) => ({
    Results: eansIn(query)
      .filter((ean) => reviewsOf(ean).length > 0)
      .map((ean) => ({ ProductStatistics: { ProductId: ean, ReviewStatistics: statistics(reviewsOf(ean)) } })),
    HasErrors: false,
    Errors: [],
  }));

  app.post<{ Querystring: Submission }>('/reviews/data/submitreview.json', ({ query }) => {
    // Other actions only ask for the form, so they get its fields and no refusals.
    const refusals = query.Action === 'submit' ? refusalsOf(query) : [];
    return {
      HasErrors: refusals.length > 0,
      Data: { Fields: formFields(query.ProductId) },
      FormErrors: { FieldErrors: Object.fromEntries(refusals.map((refusal) => [refusal.Field, refusal])) },
      Errors: [],
    };
  });
}

function reviewRecord(ean: string, review: Review, index: number) {
  // Reader and spoilers have no defaults, so that an unanswered question can be left out below.
  // Spoilers is compared with undefined because false is an answer too, and becomes "No".
  const { stars, by, on, title = '', text = '', helpful = null, reader, spoilers } = review;
  // Reviews carry only a day, so the hour is made from the index: 0 gives 08:24, 13 gives 21:24,
  // and 14 starts at 08:24 again.
  const time = `${on}T${String(8 + (index % 14)).padStart(2, '0')}:24:00.000+00:00`;
  return {
    Id: `${ean}-${on}-${by}`,
    ProductId: ean,
    Rating: stars,
    Title: title,
    ReviewText: text,
    UserNickname: by,
    SubmissionTime: time,
    LastModeratedTime: time,
    LastModificationTime: time,
    Helpfulness: helpful,
    ContextDataValues: {
      ...(reader && { ReaderType: { Id: 'ReaderType', Value: reader, ValueLabel: reader } }),
      ...(spoilers !== undefined && { Spoilers_2: { Id: 'Spoilers_2', Value: spoilers ? 'Yes' : 'No' } }),
    },
  };
}

const productSummary = (ean: string) => ({
  Id: ean,
  TotalReviewCount: reviewsOf(ean).length,
  ReviewStatistics: statistics(reviewsOf(ean)),
});

/**
 * Ratings of 5 and 3, for example, give an average of 4, one recommendation, since that takes 4
 * stars, and two entries in the distribution. Ratings that nobody gave are left out of it.
 */
function statistics(reviews: Review[]) {
  const distribution = [5, 4, 3, 2, 1].map((RatingValue) => ({
    RatingValue,
    Count: reviews.filter(({ stars }) => stars === RatingValue).length,
  }));
  // Reviews without a reader type add nothing, and each type is listed once, in the order it first
  // appears.
  const readers = [...new Set(reviews.flatMap(({ reader }) => reader ?? []))];
  return {
    AverageOverallRating: averageRating(reviews),
    TotalReviewCount: reviews.length,
    RecommendedCount: reviews.filter(({ stars }) => stars >= 4).length,
    RatingDistribution: distribution.filter(({ Count }) => Count > 0),
    ContextDataDistribution: {
      ReaderType: { Id: 'ReaderType', Values: readers.map((Value) => ({ Value, ValueLabel: Value })) },
    },
  };
}

import { isAxiosError } from 'axios';
import { config } from '#/core/config/config';
import {
  type ApiRequestOptions,
  type ApiResponse,
  getStandardFailureAPIResponse,
  toApiResponse,
} from '#/core/http/apiResponse';
import { axiosBazaarVoice } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { asNumber, needed, readList, shapedLike } from '#/core/http/records';

/** The form that a review is written on. */
export const REVIEW_FORM = 'AddReviewForm';

/** One review as the reviews service sends it. */
export type ReviewRecord = {
  Id: string;
  /** 1 to 5. */
  Rating: number;
  Title?: string | null;
  ReviewText?: string | null;
  UserNickname?: string | null;
  SubmissionTime?: string;
  LastModeratedTime?: string;
  LastModificationTime?: string;
  Helpfulness?: number | null;
  ContextDataValues?: {
    ReaderType?: { ValueLabel?: string };
    Spoilers_2?: { Value?: string };
  };
};

/** Whether a review gives away how the story goes. */
export const containsSpoilers = ({ ContextDataValues }: ReviewRecord) => ContextDataValues?.Spoilers_2?.Value === 'Yes';

/** How many reviewers gave how many stars. */
export type RatingCount = { RatingValue: number; Count: number };

type ReviewedProduct = {
  TotalReviewCount?: number;
  ReviewStatistics?: {
    AverageOverallRating?: number;
    RecommendedCount?: number;
    RatingDistribution?: RatingCount[];
    ContextDataDistribution?: { ReaderType?: { Values?: { ValueLabel?: string }[] } };
  };
};

export type ReviewsReply = {
  TotalResults?: number;
  Results?: ReviewRecord[];
  /** The products by their numbers; empty when the reply has no reviews. */
  Includes?: { Products?: Record<string, ReviewedProduct> };
};

type StatisticsReply = {
  Results?: {
    ProductStatistics: {
      ProductId: string;
      ReviewStatistics: { AverageOverallRating?: number; TotalReviewCount?: number };
    };
  }[];
};

/** The reviews of a reply that have stars. */
export const reviewsIn = ({ Results }: ReviewsReply): ReviewRecord[] =>
  readList(Results, (review) => ({
    ...shapedLike(review, { Title: '', ReviewText: '', UserNickname: '', SubmissionTime: '', Helpfulness: 0 }),
    Id: needed(review.Id),
    Rating: needed(asNumber(review.Rating)),
  }));

/** The service's description of the form that a review is written on, by the names of its fields. */
type ReviewFormFields = Record<
  string,
  { Id?: string; Label?: string; Options?: { Label: string; Value: string; Selected: boolean }[] }
>;

export type SubmissionReply = {
  HasErrors?: boolean;
  Data?: { Fields?: ReviewFormFields };
  FormErrors?: { FieldErrors?: Record<string, { Field: string; Message: string }> };
};

/** What a reviewer may choose from. */
export type SubmitReviewDetails = {
  tags: { name: string; id: string }[];
  readerTypes: { label: string; value: string; selected: boolean }[];
};

export const REVIEW_LIMIT_PER_API_CALL = 20;

type Eans = string | string[];

const { bazaarvoiceVersion, bazaarvoiceApiKey, bazaarvoiceLimit } = config.api.bazaarvoice;
const access = { ApiVersion: bazaarvoiceVersion, Passkey: bazaarvoiceApiKey };
const aboutProducts = (eans: Eans) => ({
  ...access,
  Filter: `ProductId:${eans}`,
  Include: 'Products',
  Stats: 'Reviews',
});

export const getReviews = (eans: Eans) =>
  bazaarVoiceApiRequest<ReviewsReply>({
    method: 'GET',
    endpoint: '/reviews.json',
    params: { ...aboutProducts(eans), Limit: bazaarvoiceLimit },
  });

/** One page of a product's reviews, behind the given number of them. */
export const getReviewsByOffset = (ean: string, Offset: number) =>
  bazaarVoiceApiRequest<ReviewsReply>({
    method: 'GET',
    endpoint: '/reviews.json',
    params: { ...aboutProducts(ean), Limit: REVIEW_LIMIT_PER_API_CALL, Offset },
  });

/** The ratings alone. */
export const getStatictics = (eans: Eans) =>
  bazaarVoiceApiRequest<StatisticsReply>({ method: 'GET', endpoint: '/statistics.json', params: aboutProducts(eans) });

/**
 * Posts a review. Without `Action` it only asks for the form. A refused review comes in a successful reply with
 * `HasErrors`.
 */
export const submitReviews = (fields: { ProductId: string } & Record<string, unknown>) =>
  bazaarVoiceApiRequest<SubmissionReply>({
    method: 'POST',
    endpoint: '/submitreview.json',
    params: { ...access, ...fields },
  });

/** Calls the reviews service. Never raises. */
export async function bazaarVoiceApiRequest<Data>(options: ApiRequestOptions): Promise<ApiResponse<Data>> {
  try {
    return await makeApiRequest<Data>(axiosBazaarVoice, options);
  } catch (error) {
    const refusal = isAxiosError<Data>(error) ? error.response : undefined;
    return refusal ? toApiResponse(refusal) : getStandardFailureAPIResponse();
  }
}

export function submitReviewDetailsNormalizer(fields: ReviewFormFields): SubmitReviewDetails {
  const options = fields.contextdatavalue_ReaderType?.Options;
  if (!options?.every(({ Label }) => typeof Label === 'string')) return { tags: [], readerTypes: [] };
  return {
    tags: Object.entries(fields)
      .filter(([name]) => name.includes('tagid_BookTags'))
      .map(([, { Label = '', Id = '' }]) => ({ name: Label, id: Id })),
    readerTypes: options
      .filter(({ Label }) => Label !== '')
      .map(({ Label, Value, Selected }) => ({ label: Label, value: Value, selected: Selected })),
  };
}

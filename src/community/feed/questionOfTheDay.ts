/*
 * Fetches the featured entities and turns the reply into one question with its community and
 * books. The first activity with the verb `featurequestion` supplies two keys, under which the
 * dictionary holds the raw question and its category. If the activity, either entry or the
 * normalized question is lacking, the result is null, so a caller gets a complete question or
 * none.
 */
import type { BookModel } from '#/catalog/bookModel';
import type { Community, Post } from '#/community/communitiesSlice';
import { type CommunityBook, normalizeBook } from '#/community/communityBook';
import { type CommunityQuestion, normalizeQuestionsReponseData } from '#/community/communityQuestions';
import { normalizeCategoryData, type RawCategory } from '#/community/interests';
import { yarnixRequest } from '#/community/yarnixRequest';

/** A question that the reading community's editors put forward, with the books of its latest answers. */
export type QuestionOfTheDay = {
  questionId: string;
  question: Post;
  community: Community;
  books: BookModel[];
  /** Answers that the reply only names. */
  missingFullAnswersIds: AnswerId[];
};

type AnswerId = string | number;
type RawAnswer = { Id: AnswerId; customAttributes: { product: CommunityBook } };
type RawQuestion = CommunityQuestion & { recentAnswers?: RawAnswer[]; recentAnswerIds?: AnswerId[] };

/** Activities name their question and its category by their keys in the dictionary. */
export type FeaturedEntities = {
  activities?: { verb: string; target: string; topic: string }[];
  /**
   * Values of different kinds share the dictionary, hence `unknown`. The casts below only tell the
   * compiler the type and check nothing at run time.
   */
  dictionary?: Record<string, unknown>;
};

export const getPriorityFeaturedEntities = () =>
  yarnixRequest<FeaturedEntities>({ method: 'GET', endpoint: 'api/v0/entities/priorityfeatured' });

export function normalizeQuestionOfTheDay(reply: FeaturedEntities | null): QuestionOfTheDay | null {
  const { activities = [], dictionary = {} } = reply ?? {};
  const featured = activities.find(({ verb }) => verb === 'featurequestion');
  const rawQuestion = featured && (dictionary[featured.target] as RawQuestion | undefined);
  const rawCommunity = featured && (dictionary[featured.topic] as RawCategory | undefined);
  if (!rawQuestion || !rawCommunity) return null;

  const { recentAnswers = [], recentAnswerIds = [] } = rawQuestion;
  // If the reply brings answers 1 and 2 in full and names 1, 2 and 3, then 3 is reported as
  // missing. The comparison is strict, so the number 3 and the text '3' are different ids.
  const fullAnswerIds = recentAnswers.map(({ Id }) => Id);
  // The normalized questions are looked up by this id as text.
  const questionId = String(rawQuestion._id);
  const question = normalizeQuestionsReponseData([rawQuestion]).questions[questionId];
  return question
    ? {
        questionId,
        question,
        community: normalizeCategoryData(rawCommunity),
        books: recentAnswers.map(({ customAttributes }) => normalizeBook(customAttributes.product)),
        missingFullAnswersIds: recentAnswerIds.filter((id) => !fullAnswerIds.includes(id)),
      }
    : null;
}

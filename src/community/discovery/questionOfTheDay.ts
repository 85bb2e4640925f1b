import type { BookModel } from '#/catalog/bookModel';
import { askCommunity } from '../client/askCommunity';
import { type CommunityBook, normalizeBook } from '../records/book';
import { type Community, normalizeCategoryData, type RawCategory } from '../records/category';
import type { Id } from '../records/ids';
import { normalizeQuestionResponseData, type Question, type RawQuestion } from '../records/question';

/** A question that the reading community's editors put forward, with the books of its latest answers. */
export type QuestionOfTheDay = {
  questionId: string;
  question: Question;
  community: Community;
  books: BookModel[];
  /** Answers that the reply only names. */
  missingFullAnswersIds: Id[];
};

/** Here, answers come in a shape of their own. */
type FeaturedQuestion = Omit<RawQuestion, 'recentAnswers'> & {
  recentAnswers?: { Id: Id; customAttributes: { product: CommunityBook } }[];
};

/** Activities name their question and its category by their keys in the dictionary. */
export type FeaturedEntities = {
  activities?: { verb: string; target: string; topic: string }[];
  dictionary?: Record<string, unknown>;
};

export const getPriorityFeaturedEntities = () => askCommunity<FeaturedEntities>('api/v0/entities/priorityfeatured');

export function normalizeQuestionOfTheDay(reply: FeaturedEntities | null): QuestionOfTheDay | null {
  const { activities = [], dictionary = {} } = reply ?? {};
  const featured = activities.find(({ verb }) => verb === 'featurequestion');
  const rawQuestion = featured && (dictionary[featured.target] as FeaturedQuestion | undefined);
  const rawCommunity = featured && (dictionary[featured.topic] as RawCategory | undefined);
  if (!rawQuestion || !rawCommunity) return null;

  const { recentAnswers = [], ...question } = rawQuestion;
  const { recentAnswerIds = [] } = question;
  const fullAnswerIds = recentAnswers.map(({ Id }) => Id);
  return {
    questionId: String(question._id),
    question: normalizeQuestionResponseData(question),
    community: normalizeCategoryData(rawCommunity),
    books: recentAnswers.map(({ customAttributes }) => normalizeBook(customAttributes.product)),
    missingFullAnswersIds: recentAnswerIds.filter((id) => !fullAnswerIds.includes(id)),
  };
}

import type { BookModel } from '#/catalog/bookModel';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import { type Answer, SET_ANSWERS_AND_BOOKS_ACTOIN } from './communitiesSlice';
import { type CommunityBook, normalizeBook } from './communityBook';
import { yarnixRequest } from './yarnixRequest';

type Id = string | number;

/** An answer as the reading community sends it. */
export type RawAnswer = Omit<Answer, 'id' | 'communityId' | 'questionId' | 'question' | 'product' | 'isAgreed'> & {
  _id: Id;
  community: { _id: Id };
  question: { _id: Id; title?: string };
  customAttributes?: { product?: CommunityBook };
  isAgreedNote?: boolean;
};

const normalizeAnswerData = ({ _id, community, question, customAttributes, isAgreedNote, ...answer }: RawAnswer) => ({
  ...answer,
  id: _id,
  communityId: community._id,
  questionId: question._id,
  question: question.title,
  product: customAttributes?.product,
  isAgreed: Boolean(isAgreedNote),
});

/** Answers by their ids. Those without a book, or with one that another has recommended before, are left out. */
export function normalizeAnswersData(rawAnswers: RawAnswer[]) {
  const answers: Record<Id, Answer & { product: CommunityBook }> = {};
  const eans = new Set<string>();
  for (const { product, ...answer } of rawAnswers.map(normalizeAnswerData)) {
    if (product && !eans.has(product.ean)) {
      eans.add(product.ean);
      answers[answer.id] = { ...answer, product };
    } else Logger.getInstance().info(`The answer ${answer.id} has no book of its own, and is left out.`);
  }
  return answers;
}

/** Loads answers, and the books that they recommend. What can't be had stays away. */
export const fetchAnswersByIdsAction =
  (ids: readonly Id[]): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const { ok, data } = await yarnixRequest<RawAnswer[]>({
      method: 'GET',
      endpoint: 'api/v1/answers',
      params: { ids: ids.join() },
    });
    if (!ok || !data) return;
    const answers = normalizeAnswersData(data);
    const books = Object.values(answers).map(({ product }): [string, BookModel] => [
      product.ean,
      normalizeBook(product),
    ]);
    dispatch({ type: SET_ANSWERS_AND_BOOKS_ACTOIN, payload: { answers, books: Object.fromEntries(books) } });
  };

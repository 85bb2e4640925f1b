import { needed, readList } from '#/core/http/records';
import { type Answer, normalizeAnswersData, type RawAnswer } from './answer';
import { type Author, byId, type Id } from './ids';
import { type MemberPost, myPostType } from './memberPost';

/** Asks the readers of one category for books. */
export type Question = {
  id: Id;
  creator: Author;
  title: string;
  tag?: string;
  creationDate?: string;
  activeDate?: string;
  displayed?: boolean;
  recentAnswerIds: Id[];
  answerCount?: number;
  noteCount?: unknown;
  communityId?: Id;
  karma?: number;
};

/** As the reading community sends it. */
export type RawQuestion = Partial<Omit<Question, 'id' | 'tag'>> & {
  _id: Id;
  href?: string;
  recentAnswers?: RawAnswer[];
};

export function normalizeQuestionResponseData(raw: RawQuestion): Question {
  const { _id, href, recentAnswerIds = [], recentAnswers, ...question } = raw;
  return {
    creator: { uid: '' },
    title: '',
    ...question,
    id: needed(_id),
    tag: href,
    recentAnswerIds: [...new Set([...recentAnswerIds, ...readList(recentAnswers, (answer) => answer._id)])],
  };
}

/** The latest answers come along with their question. */
export const extractQuestionRecentAnswers = ({ recentAnswers }: RawQuestion) =>
  normalizeAnswersData(recentAnswers).answers;

/** Questions by their ids, the ids in their order, and the latest answers to all of them. */
export function normalizeQuestionsReponseData(rawQuestions?: readonly RawQuestion[] | null) {
  const questions = readList(rawQuestions, normalizeQuestionResponseData);
  const answers: Record<Id, Answer> = Object.assign({}, ...readList(rawQuestions, extractQuestionRecentAnswers));
  return {
    questions: byId(questions),
    questionIds: questions.map(({ id }) => String(id)),
    myQuestions: questions.map(
      ({ id, creationDate }): MemberPost => ({ type: myPostType.QUESTION, referenceId: id, creationDate }),
    ),
    answers,
  };
}

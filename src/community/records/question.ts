import type { Post } from './communitiesSlice';

/** A question as the reading community sends it. */
export type CommunityQuestion = Post & { _id: string | number };

/** Questions by their ids, and the ids in their order. */
export const normalizeQuestionsReponseData = (questions: CommunityQuestion[]) => ({
  questions: Object.fromEntries(questions.map(({ _id, ...question }) => [_id, { id: _id, ...question }])),
  questionIds: questions.map(({ _id }) => String(_id)),
});

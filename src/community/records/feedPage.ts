/*
 * Turns a feed reply into questions by id, their ids in the order of the activities, and the
 * answers by id, the questions being looked up through the activities and the answers gathered
 * from the dictionary whether an activity names them or not.
 */
import { readList } from '#/core/http/records';
import { type Answer, normalizeAnswerData, type RawAnswer } from './answer';
import { byId, type Id } from './ids';
import { normalizeQuestionResponseData, type Question, type RawQuestion } from './question';

/** What has happened, and the records that it is about, by their kind and id: "question:7". */
export type FeedBody = {
  activities?: { verb: string; target: string }[];
  dictionary?: Record<string, unknown>;
};

export function normalizeFeedData({ activities, dictionary = {} }: FeedBody) {
  const questions: Record<Id, Question> = {};
  const questionIds = readList(activities, ({ verb, target }) => {
    if (!verb.includes('question')) return null;
    // “question:7” gives “7”; without a colon indexOf gives -1, and the target is kept whole.
    const id = target.slice(target.indexOf(':') + 1);
    questions[id] = normalizeQuestionResponseData(dictionary[target] as RawQuestion);
    return id;
  });
  const answers: Answer[] = readList(Object.entries(dictionary), ([key, record]) =>
    key.startsWith('answer:') ? normalizeAnswerData(record as RawAnswer) : null,
  );
  return { questions, questionIds, answers: byId(answers) };
}

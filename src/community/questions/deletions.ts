/*
 * Deletes a question or an answer at the service and then takes it out of the store. Both actions
 * pass changeInCommunity the request and a way to check it, which reads the record again by its
 * id. The store changes when the outcome is done, and the caller gets the problem, if there is
 * one.
 */
import { problemOf } from '#/core/change';
import type { ActionFunction } from '#/core/store/actions';
import { changeInCommunity } from '../client/changeInCommunity';
import { yarnixRequest } from '../client/yarnixRequest';
import type { Id } from '../records/ids';
import { DELETE_ANSWER_ACTION, DELETE_QUESTION_ACTION } from './communitiesSlice';
import { fetchAnswers, fetchQuestions } from './loaders';
import { answerSelector, questionFromAnswerSelector } from './selectors';

/** Each gives what went wrong, if anything did. */
type Deletion = ActionFunction<Promise<string | undefined>>;

const deleteQuestion = (id: Id) => yarnixRequest({ method: 'DELETE', endpoint: `/api/v0/questions/${id}` });
const deleteAnswer = (id: Id) => yarnixRequest({ method: 'DELETE', endpoint: `/api/v0/answers/${id}` });

/** @public */ export const deleteQuestionAction =
  (questionId: Id): Deletion =>
  async (dispatch) => {
    const outcome = await changeInCommunity(() => deleteQuestion(questionId), {
      hasHappened: async () => isGone(await fetchQuestions({ ids: String(questionId) })),
    });
    if (outcome.kind === 'done') dispatch({ type: DELETE_QUESTION_ACTION, payload: { questionId } });
    return problemOf(outcome);
  };

/** @public */ export const deleteAnswerAction =
  (answerId: Id): Deletion =>
  async (dispatch, getState) => {
    const outcome = await changeInCommunity(() => deleteAnswer(answerId), {
      hasHappened: async () => isGone(await fetchAnswers({ ids: String(answerId) })),
    });
    // An answer that was never loaded has nothing to be removed from the store, and its deletion
    // still counts as done.
    if (outcome.kind === 'done' && answerSelector(getState(), { answerId })) {
      // The question is found through the answer, so it must be looked up before the dispatch
      // removes that answer.
      const questionId = questionFromAnswerSelector(getState(), { answerId })?.id ?? '';
      dispatch({ type: DELETE_ANSWER_ACTION, payload: { answerId, questionId } });
    }
    return problemOf(outcome);
  };

/**
 * A successful reading with no records means gone, and one with a record means still there. A
 * failed reading gives undefined, so that a lost connection isn't taken for a deletion.
 */
const isGone = ({ ok, data }: { ok: boolean; data: readonly unknown[] | null }) => (ok ? !data?.length : undefined);

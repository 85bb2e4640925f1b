/*
 * Checks ownership of a question by giving the customer store and the question's creator the same
 * id.
 */
import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import { normalizeQuestionResponseData } from '../records/question';
import { isMyQuestionSelector } from './selectors';

const state = store.getState();

test('a question is mine when the signed-in member asked it', () => {
  // The id counts only beside a profile, for which an empty object is enough.
  useCustomer.setState(({ user }) => ({ atgProfile: {} as never, user: { ...user, pId: 'me' } }));
  const communities = {
    ...state.communities,
    questions: { q: normalizeQuestionResponseData({ _id: 'q', creator: { uid: 'me' } }) },
  };
  expect(isMyQuestionSelector({ ...state, communities }, { questionId: 'q' })).toBe(true);
  // A question that the store doesn't hold gives false, not an error.
  expect(isMyQuestionSelector(state, { questionId: 'q' })).toBe(false);
});

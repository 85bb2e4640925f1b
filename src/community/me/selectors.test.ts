import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import { normalizeMemberData } from '../records/member';
import { normalizeQuestionResponseData } from '../records/question';
import { filterMembersByIdsSelector, isMyQuestionSelector, memberSelector } from './selectors';

const state = store.getState();

test('members are found by their ids, strangers left out', () => {
  const ann = { profile: normalizeMemberData({ name: 'Ann' }) };
  expect(filterMembersByIdsSelector({ ...state, users: { a: ann } }, { ids: ['', 'a', 'b'] })).toEqual([ann]);
  expect(filterMembersByIdsSelector(state, {})).toEqual([]);
  expect(memberSelector(state, { id: 'x' })).toBe(memberSelector(state, { id: 'y' }));
});

test('a question is mine when the signed-in member asked it', () => {
  useCustomer.setState(({ user }) => ({ atgProfile: {} as never, user: { ...user, pId: 'me' } }));
  const communities = {
    ...state.communities,
    questions: { q: normalizeQuestionResponseData({ _id: 'q', creator: { uid: 'me' } }) },
  };
  expect(isMyQuestionSelector({ ...state, communities }, { questionId: 'q' })).toBe(true);
  expect(isMyQuestionSelector(state, { questionId: 'q' })).toBe(false);
});

/*
 * Checks how the member selectors treat known, unknown and missing ids.
 */
import { store } from '#/shell/start/store';
import { normalizeMemberData } from '../records/member';
import { filterMembersByIdsSelector, memberSelector } from './selectors';

const state = store.getState();

test('members are found by their ids, strangers left out', () => {
  const ann = { profile: normalizeMemberData({ name: 'Ann' }) };
  // Of the three ids just 'a' is known, so one member comes back, without gaps for the others.
  expect(filterMembersByIdsSelector({ ...state, users: { a: ann } }, { ids: ['', 'a', 'b'] })).toEqual([ann]);
  expect(filterMembersByIdsSelector(state, {})).toEqual([]);
  // Identity matters here, not equality: two strangers share one fallback object.
  expect(memberSelector(state, { id: 'x' })).toBe(memberSelector(state, { id: 'y' }));
});

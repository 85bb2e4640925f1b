import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { makeApiActions } from '#/core/store/requestStatus';
import { yarnixRequest } from './yarnixRequest';

const fetchMemberApiActions = makeApiActions('fetchMembers', 'PROFILE_MEMBERS');

/** Asks about members of the reading community. As its backend is closed, the request stays under way for good. */
export const fetchMembersAction =
  (ids: readonly string[]): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const request = { method: 'GET', endpoint: 'api/v0/members', params: { uids: ids.join() } } as const;
    await dispatchApiCall(dispatch, fetchMemberApiActions, () => yarnixRequest(request));
  };

/*
 * Loads members from the community and puts them, normalized, into the store. One member is loaded
 * whole and the caller learns whether it worked; several are loaded by one request whose progress
 * goes through dispatchApiCall. When a request fails, neither action writes any member.
 */
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { makeApiActions } from '#/core/store/requestStatus';
import { normalizeFetchMembersResponseData, normalizeMyProfileData, type RawMember } from './records/member';
import { SET_MEMBER_ACTION, SET_MEMBERS_ACTION } from './usersSlice';
import { yarnixRequest } from './yarnixRequest';

const fetchMemberApiActions = makeApiActions('fetchMembers', 'PROFILE_MEMBERS');

export const getMyProfile = () => yarnixRequest<RawMember>({ method: 'GET', endpoint: '/api/v0/me' });
export const fetchMember = (uid: string) =>
  yarnixRequest<RawMember>({ method: 'GET', endpoint: `api/v0/members/${uid}` });
/**
 * The ids travel as one parameter: ['a', 'b'] becomes "a,b".
 */
const fetchMembers = (uids: readonly string[]) =>
  yarnixRequest<RawMember[]>({ method: 'GET', endpoint: 'api/v0/members', params: { uids: uids.join() } });

/** Loads a member's whole profile, and gives whether it is there. */
export const fetchMemberAction =
  (uid: string): ActionFunction<Promise<boolean>> =>
  async (dispatch) => {
    const { ok, data } = await fetchMember(uid);
    // A reply without a uid counts as no member, since the uid is the key to store it under.
    if (!ok || !data?.uid) return false;
    // Stored under the uid of the reply, not the one asked for.
    dispatch({ type: SET_MEMBER_ACTION, payload: { uid: data.uid, member: normalizeMyProfileData(data) } });
    return true;
  };

export const fetchMembersAction =
  (uids: readonly string[]): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const { ok, data } = await dispatchApiCall(dispatch, fetchMemberApiActions, () => fetchMembers(uids));
    if (ok) dispatch({ type: SET_MEMBERS_ACTION, payload: { members: normalizeFetchMembersResponseData(data) } });
  };

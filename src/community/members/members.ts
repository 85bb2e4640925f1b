import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { makeApiActions } from '#/core/store/requestStatus';
import { fetchFavoriteCommunitiesAction } from '../categories/favorites';
import { askCommunity } from '../client/askCommunity';
import { type PageResult, resultOf } from '../client/pageResult';
import { SET_MY_USER_PROFILE } from '../me/myProfileReducer';
import { normalizeFetchMembersResponseData, normalizeMyProfileData, type RawMember } from '../records/member';
import { SET_USERS_PROFILE, setMemberAction, setMembersAction } from './usersSlice';

const fetchMemberApiActions = makeApiActions('fetchMembers', 'PROFILE_MEMBERS');

const getMyProfile = () => askCommunity<RawMember>('/api/v0/me');
const fetchMember = (uid: string) => askCommunity<RawMember>(`api/v0/members/${uid}`);
const fetchMembers = (uids: readonly string[]) => askCommunity<RawMember[]>('api/v0/members', { uids: uids.join() });

/** Loads how the community knows a member or, without one, the customer. */
export const fetchProfileAction =
  (uid?: string): ActionFunction<Promise<PageResult>> =>
  async (dispatch) => {
    const reply = uid ? await fetchMember(uid) : await getMyProfile();
    if (reply.ok && reply.data) {
      const profile = normalizeMyProfileData(reply.data);
      dispatch(
        uid ? { type: SET_USERS_PROFILE, payload: { uid, profile } } : { type: SET_MY_USER_PROFILE, payload: profile },
      );
    }
    return resultOf(reply);
  };

/** Makes sure that it is known who the customer is in the community. Their own posts hang on that. */
export const introduceMyselfAction = (): ActionFunction<Promise<PageResult>> => async (dispatch, getState) =>
  getState().user.profile?.uid ? 'loaded' : dispatch(fetchProfileAction());

/** Loads how the community knows the customer, and which categories they have joined. */
export const fetchMyProfileAction = (): ActionFunction<Promise<unknown>> => (dispatch) =>
  Promise.all([dispatch(fetchProfileAction()), dispatch(fetchFavoriteCommunitiesAction())]);

/** Loads a member's whole profile, and gives whether it is there. */
export const fetchMemberAction =
  (uid: string): ActionFunction<Promise<boolean>> =>
  async (dispatch) => {
    const { ok, data } = await fetchMember(uid);
    if (!ok || !data?.uid) return false;
    dispatch(setMemberAction({ uid: data.uid, member: normalizeMyProfileData(data) }));
    return true;
  };

export const fetchMembersAction =
  (uids: readonly string[]): ActionFunction<Promise<PageResult>> =>
  async (dispatch) => {
    const reply = await dispatchApiCall(dispatch, fetchMemberApiActions, () => fetchMembers(uids));
    if (reply.ok) dispatch(setMembersAction({ members: normalizeFetchMembersResponseData(reply.data) }));
    return resultOf(reply);
  };

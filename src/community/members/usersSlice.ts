/*
 * Gathers what is learned of community members into one record by id. Searches, follow lists and
 * notifications bring whole sets of profiles, while other actions bring single parts of one
 * member. All of them end in withParts, which merges into the existing entry, so news of one part
 * doesn't erase the others.
 */
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import type { Id } from '../records/ids';
import type { Member, MembersById } from '../records/member';
import { SET_SEARCH_MORE_RESULTS, SET_SEARCH_RESULTS } from '../search/searchListings';
import {
  SET_MORE_USER_FOLLOWERS,
  SET_MORE_USER_FOLLOWING,
  SET_USER_FOLLOWERS,
  SET_USER_FOLLOWING,
} from './follows/followLists';
import { SET_NOTIFICATIONS_DATA } from './notifications';

/**
 * Adds users to the root state's type by declaration merging, so that selectors elsewhere can read
 * it.
 */
declare module '#/core/store/rootState' {
  interface RootState {
    users: Users;
  }
}

/** What is known of a member. Each part is there once somebody has asked for it. */
type CommunityMember = {
  profile?: Member;
  community?: { favoriteCategories: readonly Id[] };
  nodeProfile?: object;
};

type Users = Record<string, CommunityMember>;

const SET_MEMBER_ACTION = 'SET_MEMBER_ACTION';
const SET_MEMBERS_ACTION = 'SET_MEMBERS_ACTION';
/**
 * An action of this type and the two below carries the uid next to the parts themselves, as
 * withParts takes the payload as it is.
 */
export const SET_USERS_PROFILE = 'USERS__PROFILE_SET';
export const SET_USERS_FAVORITE_CATEGORIES = 'USERS__FAVORITE_CATEGORIES_SET';
export const SET_YARNIX_USER_NODE_PROFILE = 'SET_YARNIX_USER_NODE_PROFILE';

export const setMemberAction = createAction<{ uid: string; member: Member }>(SET_MEMBER_ACTION);
export const setMembersAction = createAction<{ members: MembersById }>(SET_MEMBERS_ACTION);

/** A part that comes takes the place of the former one as a whole, and the others stay. */
const withParts = (users: Users, { uid, profile, community, nodeProfile }: CommunityMember & { uid: string }) => ({
  ...users,
  [uid]: {
    ...users[uid],
    ...(profile && { profile }),
    ...(community && { community }),
    ...(nodeProfile && { nodeProfile }),
  },
});

/**
 * Folds the members in one by one: for { a, b } the result of adding a is what b is added to. A
 * payload without members returns the very same users object, so nothing counts as changed.
 */
const withProfiles = (users: Users, { members = {} }: { members?: MembersById }) =>
  Object.entries(members).reduce((known, [uid, profile]) => withParts(known, { uid, profile }), users);

/** The members of the reading community by id, whatever has told of them. */
export const _users = makeReducer<Users>(
  {},
  {
    [SET_USERS_PROFILE]: withParts,
    [SET_USERS_FAVORITE_CATEGORIES]: withParts,
    [SET_YARNIX_USER_NODE_PROFILE]: withParts,
    // This payload calls the profile member, so it is renamed before the merge; passed on
    // directly, withParts would ignore it.
    [SET_MEMBER_ACTION]: (users, { uid, member }: { uid: string; member: Member }) =>
      withParts(users, { uid, profile: member }),
    [SET_MEMBERS_ACTION]: withProfiles,
    [SET_SEARCH_RESULTS]: withProfiles,
    [SET_SEARCH_MORE_RESULTS]: withProfiles,
    [SET_USER_FOLLOWERS]: withProfiles,
    [SET_MORE_USER_FOLLOWERS]: withProfiles,
    [SET_USER_FOLLOWING]: withProfiles,
    [SET_MORE_USER_FOLLOWING]: withProfiles,
    [SET_NOTIFICATIONS_DATA]: withProfiles,
  },
);

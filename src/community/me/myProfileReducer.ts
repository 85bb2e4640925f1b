import { makeReducer } from '#/core/store/makeReducer';
import type { MemberProfile } from '../records/member';

declare module '#/core/store/rootState' {
  interface UserState {
    /** How the reading community knows the customer; null until it has told. */
    profile: MemberProfile | null;
  }
}

export const SET_MY_USER_PROFILE = 'MY_USER__PROFILE_SET';
export const SET_USER_PREFERENCES = 'USER__PREFERENCES_SET';

type Preferences = { name?: string; description?: string; image?: string };

const withPreferences = (
  profile: MemberProfile | null,
  { name = '', description: bio = '', image = '' }: Preferences,
) => profile && { ...profile, name, bio, image };

export const profileReducer = makeReducer<MemberProfile | null>(null, {
  [SET_MY_USER_PROFILE]: (_, profile: MemberProfile) => profile,
  [SET_USER_PREFERENCES]: withPreferences,
  // The same by its other name.
  SET_USER_PREFERENCES: withPreferences,
});

import { makeReducer } from '#/core/store/makeReducer';
import type { AtgProfile, UserMembership } from '#/customer/account/atgProfile';
import { USER_SESSION_ESTABLISHED } from '#/customer/session/sessionActions';
import type { LoggedInPayload, NodeJsProfile } from '#/customer/session/sessionPayloads';
import { SET_USER_MEMBERSHIP } from './userMembership';

declare module '#/core/store/rootState' {
  interface UserState {
    account: AtgProfile | null;
    nodeProfile: ProfileServiceRecord | null;
    profile: CommunityProfile | null;
    appReview: AppReview | null;
    notifications: NotificationSettings;
  }
}

type ProfileServiceRecord = NodeJsProfile & { notInterested?: string[]; registrationDate?: number };
type CommunityProfile = { name: string; bio: string };
type AppReview = { reviewType: string; forVersion: string; submittedAt: number };
type NotificationSettings = Record<string, boolean>;

/** What the central store keeps of the customer's account. Other features add their parts to the same slice. */
export const userReducers = {
  account: makeReducer<AtgProfile | null>(null, {
    [USER_SESSION_ESTABLISHED]: (account, { atg }: LoggedInPayload) => atg?.atgAccount ?? account,
    [SET_USER_MEMBERSHIP]: (account, { membership }: { membership: UserMembership }) =>
      account && { ...account, membership },
  }),
  nodeProfile: makeReducer<ProfileServiceRecord | null>(null, {
    [USER_SESSION_ESTABLISHED]: (profile, { nodeJs }: LoggedInPayload) => nodeJs?.nodeProfile ?? profile,
  }),
  profile: makeReducer<CommunityProfile | null>(null),
  appReview: makeReducer<AppReview | null>(null),
  notifications: makeReducer<NotificationSettings>({}),
};

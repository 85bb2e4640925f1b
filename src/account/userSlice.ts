/*
 * Keeps the customer's account data as a map of reducers that are combined into one slice. One
 * sign-in payload serves the account, the node profile, the app review and the notifications, and
 * each reads its own branch of it. A branch that the payload lacks leaves the former state in
 * place. The remaining actions replace a value or change a single field of it.
 */
import { profileReducer } from '#/community/me/myProfileReducer';
import { makeReducer } from '#/core/store/makeReducer';
import type { AtgProfile, UserMembership } from '#/customer/account/atgProfile';
import { USER_SESSION_ESTABLISHED } from '#/customer/session/sessionActions';
import type { LoggedInPayload, NodeJsProfile } from '#/customer/session/sessionPayloads';
import { CLEAR_NOT_INTERESTED, SET_NOT_INTERESTED } from '#/library/libraryActions';
import { SET_USER_MEMBERSHIP } from '#/membership/userMembership';
import { type NotificationSetting, type NotificationSettings, readNotificationSettings } from './notificationSettings';
import {
  type ReviewType,
  SET_NOTIFICATION,
  SET_NOTIFICATIONS,
  SET_USER_APP_REVIEW,
  SET_USER_ATG_ACCOUNT,
} from './userActions';

declare module '#/core/store/rootState' {
  interface UserState {
    /** As old as the sign-in. Screens ask `useCustomer`. */
    account: Partial<AtgProfile> | null;
    nodeProfile: ProfileServiceRecord | null;
    appReview: AppReview | null;
    notifications: NotificationSettings;
  }
}

type ProfileServiceRecord = NodeJsProfile & { notInterested?: string[]; registrationDate?: number };
type AppReview = { reviewType: ReviewType; forVersion: string; submittedAt: number };

/** What the central store keeps of the customer's account. Other features add their parts to the same slice. */
export const userReducers = {
  account: makeReducer<Partial<AtgProfile> | null>(null, {
    [USER_SESSION_ESTABLISHED]: (account, { atg }: LoggedInPayload) => atg?.atgAccount ?? account,
    [SET_USER_ATG_ACCOUNT]: (_, account: AtgProfile) => account,
    // Spreading null gives an empty object, so a membership that arrives before any account yields
    // `{ membership }` alone. That is why the account is `Partial`.
    [SET_USER_MEMBERSHIP]: (account, { membership }: { membership: UserMembership }) => ({ ...account, membership }),
  }),
  nodeProfile: makeReducer<ProfileServiceRecord | null>(null, {
    [USER_SESSION_ESTABLISHED]: (profile, { nodeJs }: LoggedInPayload) => nodeJs?.nodeProfile ?? profile,
    // Without a profile the state stays null and the list is not kept.
    [SET_NOT_INTERESTED]: (profile, notInterested: string[]) => profile && { ...profile, notInterested },
    [CLEAR_NOT_INTERESTED]: (profile) => profile && { ...profile, notInterested: [] },
  }),
  profile: profileReducer,
  appReview: makeReducer<AppReview | null>(null, {
    // This one clears rather than merges: a review belongs to whoever gave it, and a sign-in with
    // a `nodeJs` branch may bring another customer.
    [USER_SESSION_ESTABLISHED]: (review, { nodeJs }: LoggedInPayload) => (nodeJs ? null : review),
    // The time is taken when the action is reduced, in milliseconds, so the same action reduced
    // twice gives two different states.
    [SET_USER_APP_REVIEW]: (_, review: Omit<AppReview, 'submittedAt'>) => ({ ...review, submittedAt: Date.now() }),
  }),
  notifications: makeReducer<NotificationSettings>(readNotificationSettings(), {
    // The settings are nested twice, and only the inner object counts: `{ notifications: {} }`
    // keeps the former choices. When it is there, the choices are read from it alone, with nothing
    // carried over.
    [USER_SESSION_ESTABLISHED]: (settings, { notifications }: LoggedInPayload) =>
      notifications?.notifications ? readNotificationSettings(notifications.notifications) : settings,
    [SET_NOTIFICATIONS]: (_, settings: NotificationSettings) => settings,
    [SET_NOTIFICATION]: (settings, { id, value }: { id: NotificationSetting; value: boolean }) => ({
      ...settings,
      [id]: value,
    }),
  }),
};

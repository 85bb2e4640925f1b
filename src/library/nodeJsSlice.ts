import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';
import { apiStatusesById, apiStatusOf } from '#/core/store/requestStatus';
import { USER_SESSION_ESTABLISHED } from '#/customer/session/sessionActions';
import type { LoggedInPayload } from '#/customer/session/sessionPayloads';
import { SessionModelDefaults } from '#/customer/session/sessionRecord';
import { collectionsReducer } from './collections/collectionsReducer';

declare module '#/core/store/rootState' {
  interface RootState {
    nodeJs: ReturnType<typeof nodeJsReducer>;
  }
}

type SessionRecord = { active: boolean; hash: string | null; obtained: number | null };

/** The requests to the profile backend, the customer's book lists and the session there. */
export const nodeJsReducer = combineReducers({
  api: combineReducers({
    collectionsByYarnixUser: apiStatusesById('COLLECTIONS__LIST_FOR_YARNIX_USER_API'),
    myCollections: apiStatusOf('COLLECTIONS__LIST_FOR_LOCAL_USER_API'),
    profilesByYarnixUser: apiStatusesById('NODE_PROFILE__FOR_YARNIX_USER_API'),
    myProfile: apiStatusOf('NODE_PROFILE__FOR_LOCAL_USER_API'),
    notInterested: apiStatusOf('HOME__SET_BOOK_AS_NOT_INTERESTED'),
    historyNotifications: apiStatusOf('HOME__SOCIAL_NOTIFICATION_HISTORY'),
    clearNotInterested: apiStatusOf('CLEAR__NOT_INTERESTED'),
    pagelynLocker: apiStatusOf('PAGELYN_LOCKER_API_ACTIONS'),
    privacy: apiStatusOf('UPDATE__PRIVACY'),
  }),
  collections: collectionsReducer,
  session: makeReducer<SessionRecord>(SessionModelDefaults, {
    [USER_SESSION_ESTABLISHED]: (session, { nodeJs, hash, obtailed }: LoggedInPayload) =>
      nodeJs ? { active: true, hash, obtained: obtailed } : session,
  }),
});

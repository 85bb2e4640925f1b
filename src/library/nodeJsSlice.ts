/*
 * Builds the `nodeJs` branch of the store from three parts: request statuses, book lists and the
 * session at the profile backend. Each status reducer but one takes its action types from
 * `requests`, so a call dispatched with those actions is tracked here without further wiring. Some
 * creators are called with no argument merely to read their `types`.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';
import {
  apiStatusOf,
  makeDictionaryApiStatusReducerUsingApiAction as statusesById,
  makeApiStatusReducerUsingApiAction as statusOf,
} from '#/core/store/requestStatus';
import { USER_SESSION_ESTABLISHED } from '#/customer/session/sessionActions';
import type { LoggedInPayload } from '#/customer/session/sessionPayloads';
import { SessionModelDefaults } from '#/customer/session/sessionRecord';
import { collectionsReducer } from './collections/collectionsReducer';
import * as requests from './requests';

/**
 * Adds the branch to the shared `RootState`. Its type is derived from the reducer, so selectors
 * elsewhere see a changed shape at once.
 */
declare module '#/core/store/rootState' {
  interface RootState {
    nodeJs: ReturnType<typeof nodeJsReducer>;
  }
}

type SessionRecord = { active: boolean; hash: string | null; obtained: number | null };

/** The requests to the profile backend, the customer's book lists and the session there. */
export const nodeJsReducer = combineReducers({
  api: combineReducers({
    collectionsByYarnixUser: statusesById(requests.collectionsByYarnixUserIdApiAction().types),
    myCollections: statusOf(requests.collectionsForLocalUserApiActions.types),
    profilesByYarnixUser: statusesById(requests.nodeProfileByYarnixUserIdApiAction().types),
    myProfile: statusOf(requests.nodeProfileForLocalUserApiActions.types),
    notInterested: statusOf(requests.setBookAsNotInterestedActions.types),
    historyNotifications: apiStatusOf('HOME__SOCIAL_NOTIFICATION_HISTORY'),
    clearNotInterested: statusOf(requests.clearNotInterestedList.types),
    pagelynLocker: statusOf(requests.pagelynLockerApiActions.types),
    privacy: statusOf(requests.updateProfileApiAction.types),
  }),
  collections: collectionsReducer,
  session: makeReducer<SessionRecord>(SessionModelDefaults, {
    // A sign-in without `nodeJs` returns the same session object, so nothing changes. The
    // payload's `obtailed` is stored as `obtained`.
    [USER_SESSION_ESTABLISHED]: (session, { nodeJs, hash, obtailed }: LoggedInPayload) =>
      nodeJs ? { active: true, hash, obtained: obtailed } : session,
  }),
});

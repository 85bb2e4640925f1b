/*
 * Pairs each action type with the creator that builds it, so that sender and reducer share one
 * constant. `signIn.ts` dispatches the customer's action once the tokens are stored, and
 * `atgSessionStateReducer` turns a customer's or a guest's payload into the session record.
 */
import { createAction } from '#/core/store/actions';
import type { GuestPayload, LoggedInPayload } from './sessionPayloads';

export const USER_UI_LOGIN_IN_PROGRESS = 'USER__UI_LOGIN_IN_PROGRESS';
export const userUILoginInProgress = createAction(USER_UI_LOGIN_IN_PROGRESS);

export const USER_UI_LOGIN_ENDED = 'USER__UI_LOGIN_ENDED';
export const userUILoginEnded = createAction(USER_UI_LOGIN_ENDED);

/** Dispatched after every sign-in; slices take what is theirs and forget the former customer's. */
export const USER_SESSION_ESTABLISHED = 'USER__SESSION_ESTABLISHED';
export const userSessionEstablishedAction = createAction<LoggedInPayload>(USER_SESSION_ESTABLISHED);

export const GUEST_USER_SESSION_ESTABLISHED = 'GUEST_USER__SESSION_ESTABLISHED';
/** @public */ export const guestUserSessionEstablishedAction =
  createAction<GuestPayload>(GUEST_USER_SESSION_ESTABLISHED);

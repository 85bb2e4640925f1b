/*
 * Keeps in the Redux state whether the customer has a session at the ordering service, starting
 * from SessionModelDefaults and changed by USER_SESSION_ESTABLISHED. RootState is extended here
 * too, so getState().ravidedod takes its type from the reducer.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';
import { USER_SESSION_ESTABLISHED } from '#/customer/session/sessionActions';
import type { LoggedInPayload } from '#/customer/session/sessionPayloads';
import { SessionModelDefaults } from '#/customer/session/sessionRecord';

declare module '#/core/store/rootState' {
  interface RootState {
    ravidedod: ReturnType<typeof ravidedodReducer>;
  }
}

type Session = { active: boolean; hash: string | null; obtained: number | null };

/** Since when the customer can order in the cafés. Its token stands in the secure store. */
export const ravidedodReducer = combineReducers({
  session: makeReducer<Session>(SessionModelDefaults, {
    // Without a payload the same object is returned, so the session known before stays.
    [USER_SESSION_ESTABLISHED]: (session, payload?: LoggedInPayload) =>
      payload ? { active: true, hash: payload.hash, obtained: payload.obtailed } : session,
  }),
});

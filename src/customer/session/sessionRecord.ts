import { ATG_USER_DEACTIVATE_SESSION } from '#/core/gateway/atgApiRequest';
import { USER_LOGGED_OUT } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { GUEST_USER_SESSION_ESTABLISHED, USER_SESSION_ESTABLISHED } from './sessionActions';
import type { GuestPayload, LoggedInPayload } from './sessionPayloads';

declare module '#/core/store/rootState' {
  interface AtgState {
    session: AtgSessionState;
  }
}

/** Where every backend's session record begins. */
export const SessionModelDefaults = { active: false, hash: null, obtained: null };

/** Who holds the commerce session: a customer, a guest or nobody. */
export type AtgSessionState = {
  active: boolean;
  /** Digest of the customer's credentials; empty for a guest. */
  hash: string | null;
  /** Milliseconds since 1970. */
  obtained: number | null;
  /** The commerce profile id. */
  pId: string;
  loggedIn: boolean;
};

export const noSession: AtgSessionState = { ...SessionModelDefaults, pId: '', loggedIn: false };

export const customerSession = ({ hash, obtailed, atg }: LoggedInPayload): AtgSessionState => ({
  active: true,
  hash,
  obtained: obtailed,
  pId: atg.atgAccount.atgUserId ?? '',
  loggedIn: true,
});

export const guestSession = ({ obtained, atg }: GuestPayload): AtgSessionState => ({
  active: true,
  hash: '',
  obtained,
  pId: atg.pId,
  loggedIn: false,
});

/** Keeps `session` of the `atg` slice in step with sign-in, sign-out and the loss of a session. */
export const atgSessionStateReducer = makeReducer<AtgSessionState>(noSession, {
  [USER_SESSION_ESTABLISHED]: (state, payload: LoggedInPayload) => (payload.atg ? customerSession(payload) : state),
  [GUEST_USER_SESSION_ESTABLISHED]: (state, payload: GuestPayload) => (payload.atg ? guestSession(payload) : state),
  [USER_LOGGED_OUT]: () => noSession,
  [ATG_USER_DEACTIVATE_SESSION]: (state) => ({ ...state, active: false }),
});

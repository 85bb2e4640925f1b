import { createStore } from 'zustand/vanilla';
import type { AtgProfile } from '#/account/atgProfile';
import type { getConfigurationGlobals } from '#/core/config/gatewayConfiguration';
import type { GuestPayload, LoggedInPayload } from './sessionPayloads';
import { type AtgSessionState, customerSession, guestSession, noSession } from './sessionRecord';

/** Who is using the app. */
export type SessionState = {
  /** The commerce session, a customer's before a guest's. */
  user: AtgSessionState;
  /** A customer or a guest has a session; without one, most requests are refused. */
  isAuthenticated: boolean;
  /** A customer is signed in. */
  isAtgSessionActive: boolean;
  /** The signed-in customer's account. */
  atgProfile?: AtgProfile;
  userLoginSession?: LoggedInPayload;
  guestUserLoginSession?: GuestPayload;
  /** What a guest enters at checkout. */
  guestEmail: string;
  nodejsPassword: string | null;
  /** The commerce gateway's feature flags, once they have been fetched. */
  atgConfig?: Awaited<ReturnType<typeof getConfigurationGlobals>>;
  /** When a one-time code was accepted last, in milliseconds since 1970. */
  askForTfaDate?: number;
  marketingOptedIn: boolean;
  /** The customer asked for marketing e-mails on the sign-up form, during this run of the app. */
  temporaryMarketingOptin: boolean;
  /** A password has just been replaced: the sign-in form empties its fields and lowers this. */
  passwordReset: boolean;
  /** The id under which the engagement service knows the user. */
  lLLocalyticsHash: string;
};

/** Names every field, so that going back to it leaves none of them behind. */
const initialState: { [Field in keyof Required<SessionState>]: SessionState[Field] } = {
  user: noSession,
  isAuthenticated: false,
  isAtgSessionActive: false,
  atgProfile: undefined,
  userLoginSession: undefined,
  guestUserLoginSession: undefined,
  guestEmail: '',
  nodejsPassword: null,
  atgConfig: undefined,
  askForTfaDate: undefined,
  marketingOptedIn: false,
  temporaryMarketingOptin: false,
  passwordReset: false,
  lLLocalyticsHash: '',
};

/**
 * The data of the auth context. They stand here, below everything that signs in and out, and exist from the start of
 * the app; a change can be read at once, while screens learn of it when they draw next.
 */
export const sessionState = createStore<SessionState>(() => initialState);

/** The signed-in customer, as the commerce gateway knows them; nobody for a guest. */
export const customerId = () => sessionState.getState().atgProfile?.atgUserId;

type Sessions = Pick<SessionState, 'userLoginSession' | 'guestUserLoginSession'>;

/** Replaces one of the sessions or both, with all that follows from them. */
export function setSessions(changed: Sessions) {
  sessionState.setState((state) => {
    const { userLoginSession, guestUserLoginSession }: Sessions = { ...state, ...changed };
    const user = currentUser({ userLoginSession, guestUserLoginSession }) ?? state.user;
    return {
      ...changed,
      user,
      isAuthenticated: Boolean(userLoginSession || guestUserLoginSession),
      isAtgSessionActive: user.loggedIn,
      // Who signs in has an address of their own.
      ...(changed.userLoginSession && { atgProfile: changed.userLoginSession.atg.atgAccount, guestEmail: '' }),
      // Another person has to prove anew who they are, and isn't known by the former one's id.
      ...(user.pId !== state.user.pId && { askForTfaDate: undefined, lLLocalyticsHash: '' }),
    };
  });
}

function currentUser({ userLoginSession, guestUserLoginSession }: Sessions) {
  if (userLoginSession?.atg.atgAccount.atgUserId) return customerSession(userLoginSession);
  return guestUserLoginSession && guestSession(guestUserLoginSession);
}

/** Forgets the customer. A guest's session that is still held, and what concerns nobody in particular, stay. */
export function resetSession() {
  const { guestUserLoginSession, atgConfig, passwordReset } = sessionState.getState();
  sessionState.setState({ ...initialState, atgConfig, passwordReset });
  setSessions({ guestUserLoginSession });
}

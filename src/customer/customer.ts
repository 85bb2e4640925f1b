import type { getConfigurationGlobals } from '#/core/config/gatewayConfiguration';
import { createHolder } from '#/core/holders/createHolder';
import { type Load, notLoaded } from '#/core/load';
import type { MembershipRecord } from './account/accountCalls';
import type { AtgProfile } from './account/atgProfile';
import type { GuestPayload, LoggedInPayload } from './session/sessionPayloads';
import { type AtgSessionState, customerSession, guestSession, noSession } from './session/sessionRecord';

/** Who is using the app. */
export type CustomerState = {
  /** The commerce session, a customer's before a guest's. */
  user: AtgSessionState;
  /** A customer or a guest has a session; without one, most requests are refused. */
  isAuthenticated: boolean;
  /** A customer is signed in. */
  isAtgSessionActive: boolean;
  /** The phone's customer isn't signed in again yet, or nobody has answered: no guest, though nothing is known of them. */
  isReturning: boolean;
  /** The signed-in customer's account. */
  atgProfile?: AtgProfile;
  /** Their membership: nobody is taken for somebody without one before this is known. */
  membership: Load<MembershipRecord>;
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
const initialState: { [Field in keyof Required<CustomerState>]: CustomerState[Field] } = {
  user: noSession,
  isAuthenticated: false,
  isAtgSessionActive: false,
  isReturning: false,
  atgProfile: undefined,
  membership: notLoaded,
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

declare module '#/core/holders/createHolder' {
  interface Holders {
    customer: CustomerState;
  }
}

/**
 * Everybody asks here who is using the app: a component with what it shows, `useCustomer(({ atgProfile }) => …)`, other
 * code with `useCustomer.getState()`. It exists from the start of the app.
 */
export const { useHolder: useCustomer } = createHolder<'customer'>('customer', () => initialState, {
  // `resetSession` knows what of it outlasts the customer.
  outlastsCustomer: true,
});

/** The signed-in customer, as the commerce gateway knows them; nobody for a guest. */
export const customerId = () => useCustomer.getState().atgProfile?.atgUserId;

/** Whoever changes the membership outdates it, and has the account loaded anew. */
export const membershipPlace = {
  read: () => useCustomer.getState().membership,
  show: (membership: Load<MembershipRecord>) => useCustomer.setState({ membership }),
};

type Sessions = Pick<CustomerState, 'userLoginSession' | 'guestUserLoginSession'>;

/** Replaces one of the sessions or both, with all that follows from them. */
export function setSessions(changed: Sessions) {
  useCustomer.setState((state) => {
    const { userLoginSession, guestUserLoginSession }: Sessions = { ...state, ...changed };
    const user = currentUser({ userLoginSession, guestUserLoginSession }) ?? state.user;
    return {
      ...changed,
      user,
      isAuthenticated: Boolean(userLoginSession || guestUserLoginSession),
      isAtgSessionActive: user.loggedIn,
      isReturning: state.isReturning && !userLoginSession && !guestUserLoginSession,
      // Who signs in has an address of their own.
      ...(changed.userLoginSession && { atgProfile: changed.userLoginSession.atg.atgAccount, guestEmail: '' }),
      // Another person has to prove anew who they are, and has a membership and an id of their own.
      ...(user.pId !== state.user.pId && { askForTfaDate: undefined, lLLocalyticsHash: '', membership: notLoaded }),
    };
  });
}

function currentUser({ userLoginSession, guestUserLoginSession }: Sessions) {
  if (userLoginSession?.atg.atgAccount.atgUserId) return customerSession(userLoginSession);
  return guestUserLoginSession && guestSession(guestUserLoginSession);
}

/** Forgets the customer. A guest's session that is still held, and what concerns nobody in particular, stay. */
export function resetSession() {
  const { guestUserLoginSession, atgConfig, passwordReset } = useCustomer.getState();
  useCustomer.setState({ ...initialState, atgConfig, passwordReset });
  setSessions({ guestUserLoginSession });
}

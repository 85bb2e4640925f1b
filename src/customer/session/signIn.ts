import { useFormContext } from '#/core/holders/forms';
import { logDanger, logInfo } from '#/core/log/console';
import type { LoginCredentials } from '#/core/ports';
import { storeBackDoor } from '#/core/store/backDoor';
import {
  AtgPidSession,
  AtgUserIdSession,
  AtgUserSession,
  NodeJsSession,
  RavidedodSession,
} from '#/customer/storage/accessors';
import { AtgCookiesStore, decodeCookieStringIntoCookieStrings } from '#/customer/storage/cookieJar';
import { crashReporter } from '#/platform/crashReporter';
import { setSessions, useCustomer } from '../customer';
import {
  areSameCredentials,
  clearCredentialsFromDevice,
  credentialHash,
  doesDeviceHaveCredentials,
  getCredentialsFromDevice,
  saveCredentialsToDevice,
  successorOf,
  updateStoredCredentials,
} from './credentials';
import { SERVER_LOGIN } from './loginForms';
import { isLoginInProgress, runUnderGate, waitForReplies } from './loginGate';
import {
  getNodeJsLoginErrorMessage,
  type NodeJsLoginResponse,
  normalizeNodeJsLoginResponse,
  type RawLoginReply,
} from './loginReply';
import { isRefusal } from './plainPost';
import { protectedLoginRequest } from './protectedLogin';
import { userSessionEstablishedAction } from './sessionActions';
import type { LoggedInPayload, SignInResult } from './sessionPayloads';
import { claimWhatIsKept, clearStoredSession } from './storedSession';

const UNANSWERED: SignInResult = { success: false, isUnanswered: true };

/** Raised by a failed sign-in. When nobody has refused the credentials, everything stored may stay. */
export class SignInError extends Error {
  constructor(readonly isUnanswered: boolean) {
    super('DID NOT LOGIN');
  }
}

/**
 * Signs the stored customer in again, unless the session is being changed already: then it gives nothing at once. Raises
 * a `SignInError`.
 */
export async function sendSignInRequest(credentials: LoginCredentials) {
  if (!isLoginInProgress()) return orRaise(loginAnewOrRestoreLogin(credentials));
}

/** Signs in with what the customer has typed, and keeps it for renewals of the session. Raises a `SignInError`. */
export const handleSignInEvent = (credentials: LoginCredentials) =>
  orRaise(signInUnderGate(credentials, () => signInByHand(credentials), { isHandOver: true }));

async function orRaise(signingIn: Promise<SignInResult>) {
  const result = await signingIn;
  if (result.success) return result;
  const error = new SignInError(Boolean(result.isUnanswered));
  crashReporter.error(error, 'LOGIN');
  logDanger(String(error));
  throw error;
}

/** Signs the stored customer in again. Never fails. */
export const loginAnewOrRestoreLogin = (credentials: LoginCredentials) =>
  signInUnderGate(credentials, async () => {
    const changed = successorOf(credentials);
    const stored = await getCredentialsFromDevice();
    if (changed && areSameCredentials(stored, changed)) return signIn(changed);
    // The customer may have signed out while this waited, and somebody else may have signed in.
    if (!areSameCredentials(stored, credentials)) return UNANSWERED;

    const result = await signIn(credentials);
    if (!changed || result.success || result.isUnanswered || !(await doesDeviceHaveCredentials())) return result;
    // The service has made a change of which the phone hasn't heard yet, or never will.
    const secondResult = await signIn(changed);
    if (secondResult.success) await updateStoredCredentials(changed);
    return secondResult;
  });

/**
 * Whether the signed-in customer's password is a new one by now, which only a sign-in can tell. If so, the session goes on
 * with it. Undefined when nobody answers.
 */
export async function isNewPasswordRight(password: string) {
  const credentials = { ...(await getCredentialsFromDevice()), password };
  const result = await signInUnderGate(credentials, () => signIn(credentials));
  return result.success || (result.isUnanswered ? undefined : false);
}

/**
 * Signs in when whatever is changing the session now has ended, and when what was asked in its name is answered. A sign-in
 * with the same credentials that ended meanwhile counts.
 */
async function signInUnderGate(
  credentials: LoginCredentials,
  attempt: () => Promise<SignInResult>,
  former?: { isHandOver: boolean },
) {
  const hash = credentialHash(credentials.username, credentials.password);
  const { result } = await runUnderGate(
    async () => {
      await waitForReplies(former);
      return { kind: 'signIn', hash, result: await attempt() };
    },
    (ended) => (ended.kind === 'signIn' && ended.hash === hash ? ended : null),
  );
  return result;
}

/** Whoever types may be another person than the phone's last customer, whose session must not go along. */
async function signInByHand(credentials: LoginCredentials) {
  const lastCustomer = await getCredentialsFromDevice();
  await clearCredentialsFromDevice();
  // A guest's session stays: the cart in it moves to the customer.
  if (await AtgUserIdSession.get()) await clearStoredSession();

  const result = await signIn(credentials);
  if (result.success) await saveCredentialsToDevice(credentials);
  else if (result.isUnanswered && lastCustomer.username) await saveCredentialsToDevice(lastCustomer);
  return result;
}

async function signIn(credentials: LoginCredentials): Promise<SignInResult> {
  logInfo('sending sign in request');
  // What depends on the session loads anew when `isAuthenticated` comes back, so a guest's session ends here already.
  const { guestUserLoginSession } = useCustomer.getState();
  setSessions({ guestUserLoginSession: undefined });

  const result = await nodeJsWithATGAndRavidEDodPerformLogin(credentials).catch((error) => {
    crashReporter.error(error, 'LOGIN');
    return UNANSWERED;
  });
  if (!result.success) setSessions({ guestUserLoginSession });
  return result;
}

async function nodeJsWithATGAndRavidEDodPerformLogin({ username, password }: LoginCredentials): Promise<SignInResult> {
  const reply = await protectedLoginRequest<RawLoginReply>({ username, password, cookies: await cookiesToHandOver() });
  if (!reply?.ok || !reply.data) {
    if (reply?.data) {
      useFormContext
        .getState()
        .setformErrorMessagesAction(SERVER_LOGIN, 'loginError', getNodeJsLoginErrorMessage(reply.data));
    }
    return { success: false, isUnanswered: !reply || !isRefusal(reply) };
  }

  const login = normalizeNodeJsLoginResponse(reply.data);
  if (!login.authorization || !login.atgJWToken) return UNANSWERED;

  claimWhatIsKept(login.atgUserId);
  useCustomer.setState({ marketingOptedIn: login.isMarketingOptedIn });
  await storeSession(login);
  const loggedInPayload: LoggedInPayload = {
    hash: credentialHash(username, password),
    obtailed: Date.now(),
    nodeJs: {
      authorization: login.authorization,
      nodeProfile: login.nodeProfile,
      justRegistered: login.justRegistered,
    },
    atg: { atgAccount: login.atgUserDetails },
    notifications: { notifications: login.notifications },
    cartWarningMessage: login.cartWarningMessage,
  };
  setSessions({ userLoginSession: loggedInPayload });
  storeBackDoor.dispatch(userSessionEstablishedAction(loggedInPayload));
  return { success: true, loggedInPayload };
}

/** The backend takes over what belongs to the commerce session so far, such as a guest's cart. */
async function cookiesToHandOver() {
  const cookies = await AtgCookiesStore.get();
  const { username } = await getCredentialsFromDevice();
  return [cookies, username && `email="${username}"`].filter(Boolean).join('; ') || null;
}

async function storeSession(login: NodeJsLoginResponse) {
  const { authorization, atgJWToken, atgUserId, atgLoginSessionCookies, cafeSessionToken } = login;
  await Promise.all([
    NodeJsSession.set(authorization),
    AtgUserSession.set(atgJWToken),
    AtgPidSession.set(atgUserId),
    AtgUserIdSession.set(atgUserId),
    cafeSessionToken && RavidedodSession.set(cafeSessionToken),
  ]);
  await AtgCookiesStore.set(decodeCookieStringIntoCookieStrings(atgLoginSessionCookies.join('')));
}

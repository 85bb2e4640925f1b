/*
 * Offers the session's data and the account operations to screens as one holder. The data itself
 * lives in `sessionState`: setters write there, a subscription copies each change into the holder,
 * and screens and the effects below read it from the holder. The effects then react to a new user
 * by informing the crash reporter and the logger and by fetching the account and the engagement
 * id.
 */
import { useEffect } from 'react';
import { storeCredentialAndLogin } from '#/auth/account/postLogin';
import { signupRequest } from '#/auth/account/signup';
import { createHolder } from '#/core/holders/createHolder';
import { Logger } from '#/core/log/logger';
import { crashReporter } from '#/platform/crashReporter';
import { editAtgAccountDetails } from './accountEdit';
import { fetchAtgAccountDetails } from './accountRefresh';
import { handle401Event } from './handle401';
import {
  confirmPasswordRequest,
  forgotPasswordRequest,
  resetPasswordRequest,
  vaidateSecuritAnswer,
} from './passwordRequests';
import { getLocalyticsUserHash } from './profileBackend';
import type { GuestPayload, LoggedInPayload } from './sessionPayloads';
import { type SessionState, sessionState, setSessions } from './sessionState';
import { logoutUser } from './signOut';
import { checkTfaFlag } from './twoStepCheck';

const change = <Name extends keyof SessionState>(name: Name) => {
  return (value: SessionState[Name]) => sessionState.setState({ [name]: value });
};

const setters = {
  setGuestEmail: change('guestEmail'),
  setNodejsPassword: change('nodejsPassword'),
  setAtgProfile: change('atgProfile'),
  setAskForTfaDate: change('askForTfaDate'),
  setMarketingOptedIn: change('marketingOptedIn'),
  setTemporaryMarketingOptin: change('temporaryMarketingOptin'),
  setPasswordReset: change('passwordReset'),
  // Sessions go through `setSessions` because `user`, `isAuthenticated` and the profile follow
  // from them; a plain `change` would leave those stale. Passing undefined removes this session
  // and keeps the other.
  setUserLoginSession: (userLoginSession?: LoggedInPayload) => setSessions({ userLoginSession }),
  setGuestUserLoginSession: (guestUserLoginSession?: GuestPayload) => setSessions({ guestUserLoginSession }),
};

const operations = {
  signupRequest,
  storeCredentialAndLogin,
  fetchAtgAccountDetails,
  editAtgAccountDetails,
  resetPasswordRequest,
  forgotPasswordRequest,
  vaidateSecuritAnswer,
  confirmPasswordRequest,
  logoutUser,
  handle401Event,
  checkTfaFlag,
};

/** Who is using the app, and everything that people do with their account. */
export type AuthContextValue = SessionState & typeof setters & typeof operations;

declare module '#/core/holders/createHolder' {
  interface Holders {
    auth: AuthContextValue;
  }
}

export const { Provider: AuthProvider, useHolder: useAuthContext } = createHolder(
  'auth',
  (set) => {
    // The subscription reports only later changes, so the state of this moment is copied in
    // separately on the next line.
    sessionState.subscribe((state) => set(state));
    return { ...sessionState.getState(), ...setters, ...operations };
  },
  // `resetSignedInState` knows what of it outlasts the customer.
  { outlastsCustomer: true, useEffects: useSessionEffects },
);

/** Loads what belongs to each new user. */
function useSessionEffects() {
  const { pId, obtained, loggedIn } = useAuthContext(({ user }) => user);
  const isAuthenticated = useAuthContext((holder) => holder.isAuthenticated);
  const atgUserId = useAuthContext(({ userLoginSession }) => userLoginSession?.atg.atgAccount.atgUserId);

  useEffect(() => {
    if (!pId) return;
    crashReporter.user(pId);
    fetchEngagementId(pId);
  }, [pId]);

  useEffect(() => {
    // A guest can have a `pId` as well, so it is `loggedIn` that decides whether the log is tied
    // to the id.
    if (loggedIn) Logger.getInstance().belongTo(pId);
  }, [loggedIn, pId]);

  useEffect(() => {
    for (const [name, value] of Object.entries({ obtained, loggedIn })) crashReporter.attribute(name, value);
  }, [obtained, loggedIn]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer's account is another account
  useEffect(() => {
    // `isAuthenticated` is true for guests too and stays true when a customer's session takes the
    // place of a guest's. The customer's id among the dependencies makes the effect run again
    // then.
    if (isAuthenticated) fetchAtgAccountDetails();
  }, [isAuthenticated, atgUserId]);
}

async function fetchEngagementId(pId: string) {
  const lLLocalyticsHash = (await getLocalyticsUserHash(pId).catch(() => null)) ?? '';
  // The user may have changed during the wait. If A's hash arrives after B has signed in, it is
  // dropped, or B would be known by A's id. A failed fetch stores an empty hash instead of
  // rejecting.
  if (sessionState.getState().user.pId === pId) sessionState.setState({ lLLocalyticsHash });
}

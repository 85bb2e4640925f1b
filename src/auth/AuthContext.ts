/*
 * Gathers the customer's state, setters that write to it and the account operations into one
 * value, read through `useAuthContext`. Nothing is stored here: the fields come from
 * `useCustomer`, and the setters write back to the customer module. The setters and operations are
 * spread after the state, so they would win over a field of the same name.
 */
import { storeCredentialAndLogin } from '#/auth/account/postLogin';
import { signupRequest } from '#/auth/account/signup';
import { providerOf } from '#/core/holders/createHolder';
import { createView } from '#/core/holders/createView';
import { editAtgAccountDetails } from '#/customer/account/accountEdit';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { useArrivals } from '#/customer/arrival';
import { type CustomerState, setSessions, useCustomer } from '#/customer/customer';
import { handle401Event } from '#/customer/session/handle401';
import type { GuestPayload, LoggedInPayload } from '#/customer/session/sessionPayloads';
import { logoutUser } from '#/customer/session/signOut';
import { checkTfaFlag } from '#/customer/session/twoStepCheck';
import {
  confirmPasswordRequest,
  forgotPasswordRequest,
  resetPasswordRequest,
  vaidateSecuritAnswer,
} from './account/passwordRequests';

/**
 * Ties the value's type to the field: `change('guestEmail')` takes only what
 * `CustomerState['guestEmail']` allows, and hands `setState` that one key.
 */
const change = <Name extends keyof CustomerState>(name: Name) => {
  return (value: CustomerState[Name]) => useCustomer.setState({ [name]: value });
};

/**
 * Built once when the module loads, so each value of the view carries the same functions.
 */
const setters = {
  setGuestEmail: change('guestEmail'),
  setNodejsPassword: change('nodejsPassword'),
  setAtgProfile: change('atgProfile'),
  setAskForTfaDate: change('askForTfaDate'),
  setMarketingOptedIn: change('marketingOptedIn'),
  setTemporaryMarketingOptin: change('temporaryMarketingOptin'),
  setPasswordReset: change('passwordReset'),
  // Sessions go through `setSessions` instead of `change`. Called without an argument, it passes
  // the key with undefined.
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
export type AuthContextValue = CustomerState & typeof setters & typeof operations;

/**
 * Declaration merging: this adds a key to the shared interface for the type checker and does
 * nothing at run time.
 */
declare module '#/core/holders/createHolder' {
  interface Holders {
    auth: AuthContextValue;
  }
}

/** @public */ export const useAuthContext = createView('auth', [useCustomer], () => ({
  ...useCustomer.getState(),
  ...setters,
  ...operations,
}));

export const AuthProvider = providerOf(useArrivals);

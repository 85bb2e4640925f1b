/*
 * Combines one status reducer for each kind of gateway request. Some follow a set of spelled-out
 * action names, some a single base name, and those made by `apiStatusesById` keep a status per id.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { apiStatusesById, apiStatusOf, makeApiStatusReducerUsingActionNames } from './requestStatus';

/**
 * Merged into the shared `AtgState`, so an entry added to the reducer below appears in the state's
 * type by itself.
 */
declare module './rootState' {
  interface AtgState {
    api: ReturnType<typeof atgApiReducer>;
  }
}

/**
 * `clear` is used as it stands, without the prefix: `EMAIL_ADDRESS` listens to
 * `EMAIL_ADDRESS_FETCHING` and its siblings, but a plain `RESET` clears both `emailAddress` and
 * `phoneNumber`.
 */
const named = (name: string, clear?: string) =>
  makeApiStatusReducerUsingActionNames(`${name}_FETCHING`, `${name}_SUCCESS`, `${name}_FAILED`, clear);

/** How the requests to the commerce gateway stand that store operations make. */
export const atgApiReducer = combineReducers({
  signUp: named('USER__SIGNED_UP'),
  passwordReset: named('USER__RESET_PASSWORD', 'USER__RESET_PASSWORD_RESET'),
  forgotPassword: named('VALIDATE_FORGOT_PASSWORD', 'VALIDATE_FORGOT_PASSWORD_RESET'),
  emailAddress: named('EMAIL_ADDRESS', 'RESET'),
  phoneNumber: named('PHONE_NUMBER', 'RESET'),
  validateSecurityAnswer: named('VALIDATE_SECURITY_ANSWER', 'VALIDATE_SECURITY_ANSWER_RESET'),
  account: apiStatusOf('USER__ATG_ACCOUNT'),
  bookDetails: apiStatusesById('PDP__BOOK_DETAILS'),
  bookFetch: apiStatusesById('BOOKS__FETCH'),
  recommendedProducts: apiStatusOf('HOME__FEATURED_RECOMMENDATIONS'),
  editAccount: apiStatusOf('USER__ATG_EDIT_ACCOUNT'),
  browseDetails: apiStatusOf('SET_BROWSE_DETAILS'),
  orderHistory: apiStatusOf('SET_ORDER_HISTORY'),
});

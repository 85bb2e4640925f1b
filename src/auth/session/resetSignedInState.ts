import { getApi, getCartInfo, getForms, getMembership } from '#/core/holders/accessors';
import { initialApiState } from '#/core/holders/api';
import { LOGIN_FORM, SERVER_LOGIN } from './loginForms';
import { resetSession } from './sessionState';

/** Forgets what the running app holds of the signed-in customer, the central store apart. */
export function resetSignedInState() {
  resetSession();
  getApi()?.setApiState(initialApiState);
  getMembership()?.clearMembership();
  getMembership()?.setMembershipDetailsLoaded(false);
  getCartInfo()?.clearAddress();
  // What the server has against an old session is no answer to what the next person will type.
  getForms()?.clearFormErrorMessagesAction(SERVER_LOGIN);
  getForms()?.clearFormErrorMessagesAction(LOGIN_FORM);
}

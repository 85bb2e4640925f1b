import { getApi, getCartInfo, getMembership } from '#/core/holders/accessors';
import { initialApiState } from '#/core/holders/api';
import { resetSession } from './sessionState';

/** Forgets what the running app holds of the signed-in customer, the central store apart. */
export function resetSignedInState() {
  resetSession();
  getApi()?.setApiState(initialApiState);
  getMembership()?.clearMembership();
  getMembership()?.setMembershipDetailsLoaded(false);
  getCartInfo()?.clearAddress();
}

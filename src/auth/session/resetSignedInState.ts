import {
  getApi,
  getCartInfo,
  getForms,
  getGuestInfo,
  getMembership,
  getOrder,
  getSaveForLater,
  getStores,
} from '#/core/holders/accessors';
import { initialApiState } from '#/core/holders/api';
import { Logger } from '#/core/log/logger';
import { LOGIN_FORM, SERVER_LOGIN } from './loginForms';
import { resetSession } from './sessionState';

const heldData = [
  resetSession,
  () => getApi()?.setApiState(initialApiState),
  () => getCartInfo()?.clearCartData(),
  () => getCartInfo()?.clearAddress(),
  () => getOrder()?.clearOrders(),
  () => getStores()?.clearStores(),
  () => getSaveForLater()?.setGuestSaveForLaterItemEan(''),
  () => getSaveForLater()?.setCartItemsUpdated([]),
  () => getGuestInfo()?.forgetGuest(),
  () => getMembership()?.clearMembership(),
  () => getMembership()?.setMembershipDetailsLoaded(false),
  // What the server has against an old session is no answer to what the next person will type.
  () => getForms()?.clearFormErrorMessagesAction(SERVER_LOGIN),
  () => getForms()?.clearFormErrorMessagesAction(LOGIN_FORM),
];

/** Forgets what the running app holds of the signed-in customer, the central store apart. Never fails. */
export function resetSignedInState() {
  for (const forget of heldData) {
    try {
      forget();
    } catch (error) {
      Logger.getInstance().error(`Unable to logout ${error}`);
    }
  }
}

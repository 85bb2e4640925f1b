import { addEventAction } from '#/core/analytics/addEvent';
import { LL_CUSTOMER_LOGGED_IN } from '#/core/analytics/events';
import type { LoginCredentials } from '#/core/ports';
import type { ActionFunction } from '#/core/store/actions';
import { storeBackDoor } from '#/core/store/backDoor';
import type { PreviousScreen } from '#/customer/GuestInfoContext';
import { userUILoginEnded, userUILoginInProgress } from '#/customer/session/sessionActions';
import { handleSignInEvent } from '#/customer/session/signIn';
import { BiometricsCredentialStore } from '#/customer/storage/accessors';
import { isInApp } from '#/navigation/service';
import { whileEntering } from '#/onboarding/entering';
import { openTrackingConsentIfDue } from '#/onboarding/trackingConsent';
import { determineCartNavigation, determineGuestNavigation } from './guestNavigation';

/**
 * Signs in with what the customer has typed and takes them on to where they wanted to be. Gives false when that fails;
 * the sign-in form then knows what the server has against it.
 */
export async function storeCredentialAndLogin(
  username: string,
  password: string,
  _isIgnored: boolean,
  shouldGoToCheckout: boolean,
  previousScreen?: PreviousScreen,
  shouldSaveForBiometrics = false,
): Promise<boolean> {
  try {
    const { firstName } = await newLoginProcedure({ username, password }, previousScreen, shouldGoToCheckout);
    if (shouldSaveForBiometrics) await BiometricsCredentialStore.set({ username, password, firstName });
    return true;
  } catch {
    return false;
  }
}

/** The same as a store operation. */
export const storeCredentialAndLoginAction =
  (...given: Parameters<typeof storeCredentialAndLogin>): ActionFunction<Promise<boolean>> =>
  () =>
    storeCredentialAndLogin(...given);

/** Signs in and goes on. Gives the customer's account; raises when the sign-in fails. */
export async function newLoginProcedure(
  credentials: LoginCredentials,
  previousScreen: PreviousScreen | undefined,
  shouldGoToCheckout: boolean,
) {
  const { dispatch } = storeBackDoor;
  dispatch(userUILoginInProgress());
  try {
    return await whileEntering(async () => {
      const isNewcomer = !isInApp();
      const { loggedInPayload } = await handleSignInEvent(credentials);
      submitLocalyticsSignInEvent();
      const isLedBack = determineGuestNavigation(previousScreen);
      if (!isLedBack) await determineCartNavigation(shouldGoToCheckout);
      // The way home asks by itself.
      else if (isNewcomer) await openTrackingConsentIfDue();
      return loggedInPayload.atg.atgAccount;
    });
  } finally {
    dispatch(userUILoginEnded());
  }
}

export function submitLocalyticsSignInEvent() {
  const { getState, dispatch } = storeBackDoor;
  dispatch(addEventAction(LL_CUSTOMER_LOGGED_IN, customerAttributes(getState().user.account), true));
}

type Person = { firstName?: string; lastName?: string; email?: string };

/** How the analytics service knows a customer: the full name begins with the last one. */
export function customerAttributes(person: Person | null) {
  const { firstName, lastName, email } = person ?? {};
  return { firstName, lastName, fullName: `${lastName} ${firstName}`, emailAddress: email };
}

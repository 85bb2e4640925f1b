import { storeCredentialAndLogin } from '#/auth/account/postLogin';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import { useFormContext } from '#/core/holders/forms';
import type { LoginCredentials } from '#/core/ports';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { clearBiometricCredentialsFromDevice } from '#/customer/session/credentials';
import { prepareHandshake } from '#/customer/session/handshake';
import { LOGIN_FORM, SERVER_LOGIN } from '#/customer/session/loginForms';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { showAlert } from '#/platform/alerts';
import { showErrorToast, type ToastHandle } from '#/ui/toasts/toasts';

/** Two refusals that lead somewhere. The server knows no codes for them, so their texts must match exactly. */
const ACCOUNT_LOCKED =
  'Your account has been locked due to several unsuccessful login attempts. Please reset your password below.';
const WRONG_CREDENTIALS = 'Your email and password combination does not match our records. Please try again.';

type Submission = {
  credentials: LoginCredentials;
  /** The phone has recognised its owner and handed the credentials out. */
  isBiometric?: boolean;
  /** The phone shall keep them for the next time. */
  shouldKeep?: boolean;
  shouldGoToCheckout?: boolean;
};

type LoginOutcome =
  | 'signedIn'
  | 'notConfirmed'
  | 'wrongCredentials'
  /** The form says why. */
  | 'refused'
  /** Nobody has answered. */
  | 'failed';

/** Signs in as the customer has chosen on the screen, and sees to what follows from a refusal. */
export async function submitLogin({
  credentials,
  isBiometric = false,
  shouldKeep = false,
  shouldGoToCheckout = false,
}: Submission): Promise<LoginOutcome> {
  if (shouldKeep && !(await confirmBiometrics())) return 'notConfirmed';

  clearLoginErrors();
  const { username, password } = credentials;
  const { previousScreen } = useGuestInfoContext.getState().guestEmail;
  if (await storeCredentialAndLogin(username, password, true, shouldGoToCheckout, previousScreen, shouldKeep)) {
    // Whoever signs in by hand is not the one whom the phone would sign in.
    if (!isBiometric && !shouldKeep) await clearBiometricCredentialsFromDevice();
    return 'signedIn';
  }

  // For the next try.
  prepareHandshake();
  const refusal = useFormContext.getState().formErrors[SERVER_LOGIN]?.errorMessage[0]?.error;
  if (refusal === WRONG_CREDENTIALS) {
    if (isBiometric) await clearBiometricCredentialsFromDevice();
    return 'wrongCredentials';
  }
  if (refusal === ACCOUNT_LOCKED) {
    navigate(Routes.PASSWORD__ASSISTANT, { [Params.USERNAME]: username, [Params.ACCOUNT_LOCKED_MESSAGE]: refusal });
    clearLoginErrors();
  }
  return refusal ? 'refused' : 'failed';
}

/** Asks the phone for its owner before it keeps credentials for them. */
export async function confirmBiometrics() {
  const { promptBioMetricsEnable, biometricType } = useBiometricsContext.getState();
  const isConfirmed = await promptBioMetricsEnable();
  if (!isConfirmed) showAlert(`${biometricType} authorization failed. Please try again.`);
  return isConfirmed;
}

export function clearLoginErrors() {
  const { clearFormErrorMessagesAction } = useFormContext.getState();
  clearFormErrorMessagesAction(SERVER_LOGIN);
  clearFormErrorMessagesAction(LOGIN_FORM);
}

export const showLoginFailedToast = (toast: ToastHandle | null) =>
  showErrorToast('Sorry! An error occurred while logging you in. Please try again.', toast);

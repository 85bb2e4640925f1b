/*
 * Turns a filled-in sign-up form into an account, and the request's result into what the customer
 * sees next. A biometric confirmation comes first if the credentials are to be kept, then the
 * request, then an alert, the way to signing in, or a greeting. Null means only that no alert is
 * needed: a declined confirmation and a failed login give it too.
 */
import { LOGIN_ERROR, signupRequest, UNKNOWN_ERROR } from '#/auth/account/signup';
import { USER_SIGNED_UP_SUCCESS } from '#/auth/account/signupStatus';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { clearBiometricCredentialsFromDevice } from '#/customer/session/credentials';
import { showToastWithRewardEnrollmentMessage, type ToastHandle } from '#/ui/toasts/toasts';
import { signInInstead } from './loginParams';
import { EnrollQFRewardWithSingUpSuccessMessage } from './rewardMessages';
import type { SignupProblem } from './SignupAlert';
import type { SignupEntries } from './signupRules';
import { confirmBiometrics, showLoginFailedToast } from './submitLogin';

const EMAIL_IN_USE = 'QF717';

type Submission = {
  entries: SignupEntries;
  /** The phone shall keep the new account for a biometric sign-in. */
  shouldKeep: boolean;
  isCheckingoutCart: boolean;
  toast: ToastHandle | null;
};

/** Creates the account and greets its owner. Gives the problem that needs an alert, if there is one. */
export async function submitSignup(submission: Submission): Promise<SignupProblem | null> {
  const { entries, shouldKeep, isCheckingoutCart, toast } = submission;
  if (shouldKeep && !(await confirmBiometrics())) return null;

  const { confirmPassword: _, ...values } = entries;
  const { firstName, lastName, email, password } = values;
  // Without a first name the last name stands alone, with no space before it: "Ann" and "Lee" give
  // "Ann Lee", "" and "Lee" give "Lee".
  const penName = firstName ? `${firstName} ${lastName}` : lastName;
  const { previousScreen } = useGuestInfoContext.getState().guestEmail;
  const result = await signupRequest({ ...values, penName, isJoinReward: true }, isCheckingoutCart, previousScreen);
  if (result === EMAIL_IN_USE) return 'EmailExists';
  if (result === UNKNOWN_ERROR) return 'unknownError';
  // There is no return in this branch; the check after it ends the case with null.
  if (result === LOGIN_ERROR) {
    signInInstead(entries, isCheckingoutCart);
    showLoginFailedToast(toast);
  }
  if (result !== USER_SIGNED_UP_SUCCESS) return null;

  showToastWithRewardEnrollmentMessage(EnrollQFRewardWithSingUpSuccessMessage, toast);
  // Comes after the success check, so a refused sign-up doesn't replace or clear the stored
  // credentials here.
  if (shouldKeep) await useBiometricsContext.getState().saveCredentialsToLocalStorage(email, password, firstName);
  else await clearBiometricCredentialsFromDevice();
  return null;
}

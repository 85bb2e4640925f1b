/*
 * Runs the steps of recovering or changing a password and records the progress of each in the api
 * holder, first as fetching, then as success or failure. In a recovery by question, the guest info
 * carries the results between steps: first the security question, then the encoded user id that a
 * right answer gives. Failures are recorded rather than thrown here, and `confirmPasswordRequest`
 * also returns its outcome to the caller.
 */
import {
  atgResetPassword,
  confirmPasswordApi,
  forgotPassword,
  type NewPassword,
  validateSecurityAnswer,
} from '#/auth/account/passwordCalls';
import { areStringsEqual, ExceedResetPasswordErrorCode, PreviousPasswordErrorCode } from '#/auth/account/passwordCodes';
import { getForms, getGuestInfo } from '#/core/holders/accessors';
import { useApi } from '#/core/holders/api';
import { NO_DETAILS_GIVEN } from './accountEdit';
import { clearBiometricCredentialsFromDevice } from './credentials';

const PASSWORD_ASSISTANT = 'PASSWORD_ASSISTANT';
const WRONG_ANSWER = 'Your security question and answer combination does not match our records. Please try again';

/** Has an e-mail sent with a way to a new password. */
export async function resetPasswordRequest(email: string) {
  const api = useApi.getState();
  api.fetching('passwordReset');
  const reply = await atgResetPassword(email);
  // A refusal ends here, before the device's credentials are cleared, so a biometric sign-in keeps
  // what it needs.
  if (!reply.ok) return api.failed('passwordReset', reply.data?.response?.message);
  await clearBiometricCredentialsFromDevice();
  api.success('passwordReset');
}

/** Gets the customer's security question, which the guest info then holds. */
export async function forgotPasswordRequest(email: string) {
  const api = useApi.getState();
  api.fetching('forgotPassword');
  const { ok, status, data } = await forgotPassword(email);
  const response = data?.response;
  // A good status isn't enough: the body must report success as well. Status 200 with `success`
  // false goes to the error branch and shows the message at the e-mail field.
  if ((ok || status === 200) && response?.success) {
    getGuestInfo()?.updateSecurityQuestion(response.securityQuestion ?? '');
    api.success('forgotPassword');
  } else {
    api.failed('forgotPassword', response?.message);
    getForms()?.setformErrorMessagesAction(PASSWORD_ASSISTANT, 'emailField', response?.message ?? '');
  }
}

/** Checks the answer to the security question. The guest info then holds the right to set a new password. */
export async function vaidateSecuritAnswer(email: string, securityQuestion: string, securityAnswer: string) {
  const api = useApi.getState();
  api.fetching('validateSecurityAnswer');
  const { ok, data } = await validateSecurityAnswer(email, securityQuestion, securityAnswer);
  const response = data?.response;
  if (ok) {
    getGuestInfo()?.updateEncodedUserId(response?.encodedUserId ?? '');
    api.success('validateSecurityAnswer');
  } else {
    // The fallback applies only when the message is null or undefined; an empty message is passed
    // on as it is.
    const message = response?.message ?? WRONG_ANSWER;
    api.failed('validateSecurityAnswer', message);
    getForms()?.setformErrorMessagesAction(PASSWORD_ASSISTANT, 'securityAnswerField', message);
  }
}

/** Sets a new password. Gives nothing when that went well, else a code or what the gateway has against it. */
export async function confirmPasswordRequest(newPassword: NewPassword, formId?: string): Promise<string | undefined> {
  const api = useApi.getState();
  api.fetching('passwordReset');
  // One request drives two progress records, so both have to be closed on either way out, or one
  // would stay at fetching.
  api.fetching('editAccount');
  const { ok, data } = await confirmPasswordApi(newPassword);
  if (ok) {
    if (formId) getForms()?.clearFormErrorMessagesAction(formId);
    api.success('passwordReset');
    api.success('editAccount');
    return;
  }

  const response = data?.response;
  const hasCode = (code: string) => areStringsEqual(response?.code, code);
  // The code for a previous password wins over the gateway's message, so callers can compare it.
  // Otherwise `||` makes an empty message fall back to `NO_DETAILS_GIVEN` too.
  const outcome = hasCode(PreviousPasswordErrorCode)
    ? PreviousPasswordErrorCode
    : response?.message || NO_DETAILS_GIVEN;
  api.failed('passwordReset', outcome);
  api.failed('editAccount', outcome);
  // Returns before the form error is set, so in this case the caller learns of the refusal by the
  // code while the form gets no message from here.
  if (hasCode(ExceedResetPasswordErrorCode)) return ExceedResetPasswordErrorCode;
  if (formId) getForms()?.setformErrorMessagesAction(formId, 'message', outcome);
  return outcome;
}

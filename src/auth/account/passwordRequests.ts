import {
  atgResetPassword,
  confirmPasswordApi,
  forgotPassword,
  type NewPassword,
  validateSecurityAnswer,
} from '#/auth/account/passwordCalls';
import { areStringsEqual, ExceedResetPasswordErrorCode, PreviousPasswordErrorCode } from '#/auth/account/passwordCodes';
import { change, type Outcome, problemOf } from '#/core/change';
import { useApi } from '#/core/holders/api';
import { useFormContext } from '#/core/holders/forms';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { judgeBySuccess } from '#/core/validation/validators';
import { NO_DETAILS_GIVEN } from '#/customer/account/accountEdit';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { clearBiometricCredentialsFromDevice } from '#/customer/session/credentials';
import { isPasswordRight } from '#/customer/session/protectedLogin';

export const PASSWORD_ASSISTANT = 'PASSWORD_ASSISTANT';
const WRONG_ANSWER = 'Your security question and answer combination does not match our records. Please try again';

/**
 * Has an e-mail sent with a way to a new password. Gives nothing when that went well, else what to tell the customer. The
 * device forgets how to sign in by face or finger, unless it is told to keep it.
 */
export async function resetPasswordRequest(
  email: string,
  { keepsBiometrics = false } = {},
): Promise<string | undefined> {
  const api = useApi.getState();
  api.fetching('passwordReset');
  const outcome = await change(() => atgResetPassword(email), { judge: judgeBySuccess });
  if (outcome.kind !== 'done') {
    const problem = problemOf(outcome);
    api.failed('passwordReset', problem);
    return problem;
  }
  if (!keepsBiometrics) await clearBiometricCredentialsFromDevice();
  api.success('passwordReset');
}

/** Gets the customer's security question, which the guest info then holds. Gives false when the gateway refuses. */
export async function forgotPasswordRequest(email: string): Promise<boolean> {
  const api = useApi.getState();
  api.fetching('forgotPassword');
  const { ok, status, data } = await forgotPassword(email);
  const response = data?.response;
  if (!(ok || status === 200) || !response?.success) {
    const refusal = refusalOf(response, '');
    api.failed('forgotPassword', refusal);
    useFormContext.getState().setformErrorMessagesAction(PASSWORD_ASSISTANT, 'emailField', refusal);
    return false;
  }
  useGuestInfoContext.getState().updateSecurityQuestion(response.securityQuestion ?? '');
  api.success('forgotPassword');
  return true;
}

/** Checks the answer to the security question. With the right one, the guest info holds the right to a new password. */
export async function vaidateSecuritAnswer(
  email: string,
  securityQuestion: string,
  securityAnswer: string,
): Promise<boolean> {
  const api = useApi.getState();
  api.fetching('validateSecurityAnswer');
  const { ok, data } = await validateSecurityAnswer(email, securityQuestion, securityAnswer);
  const response = data?.response;
  if (!ok) {
    const refusal = refusalOf(response, WRONG_ANSWER);
    api.failed('validateSecurityAnswer', refusal);
    useFormContext.getState().setformErrorMessagesAction(PASSWORD_ASSISTANT, 'securityAnswerField', refusal);
    return false;
  }
  useGuestInfoContext.getState().updateEncodedUserId(response?.encodedUserId ?? '');
  api.success('validateSecurityAnswer');
  return true;
}

/** Without a usable reply, nothing is known to be wrong with what the customer has typed. */
const refusalOf = (response: { message?: string } | undefined, withoutMessage: string) =>
  response ? (response.message ?? withoutMessage) : TRY_AGAIN_LATER;

/**
 * Sets a new password. Gives nothing when that went well, else a code or what the gateway has against it. After a lost
 * reply, a sign-in with the `email` tells whether it has worked.
 */
export async function confirmPasswordRequest(
  newPassword: NewPassword,
  formId?: string,
  email?: string,
): Promise<string | undefined> {
  const api = useApi.getState();
  api.fetching('passwordReset');
  api.fetching('editAccount');
  const outcome = await change(() => confirmPasswordApi(newPassword), {
    judge: judgeBySuccess,
    hasHappened: () => (email ? isPasswordRight({ username: email, password: newPassword.password }) : undefined),
  });
  if (outcome.kind === 'done') {
    if (formId) useFormContext.getState().clearFormErrorMessagesAction(formId);
    api.success('passwordReset');
    api.success('editAccount');
    return;
  }

  const refusal = newPasswordRefusal(outcome);
  api.failed('passwordReset', refusal);
  api.failed('editAccount', refusal);
  if (formId && refusal !== ExceedResetPasswordErrorCode) {
    useFormContext.getState().setformErrorMessagesAction(formId, 'message', refusal);
  }
  return refusal;
}

/** What the gateway has against a new password: a code that the screens know, else its message. */
function newPasswordRefusal(outcome: Outcome) {
  const code = outcome.kind === 'refused' ? outcome.code : undefined;
  const knownCode = [PreviousPasswordErrorCode, ExceedResetPasswordErrorCode].find((known) =>
    areStringsEqual(code, known),
  );
  return knownCode ?? problemOf(outcome, NO_DETAILS_GIVEN) ?? NO_DETAILS_GIVEN;
}

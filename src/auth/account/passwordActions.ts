import { newPasswordRefusal, PASSWORD_ASSISTANT, WRONG_ANSWER } from '#/auth/session/passwordRequests';
import { getForms, getGuestInfo } from '#/core/holders/accessors';
import { type ActionFunction, createAction } from '#/core/store/actions';
import { setformErrorMessagesAction } from '#/core/store/formSlice';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import {
  atgResetPassword,
  confirmPasswordApi,
  forgotPassword,
  type NewPassword,
  validateSecurityAnswer,
} from './passwordCalls';
import { ExceedResetPasswordErrorCode } from './passwordCodes';

// The password requests of the auth context once more, for those who follow them in the central store.

/** The actions that lead the status of one request in the `atg` slice. */
const statusActions = (name: string) => ({
  fetching: createAction(`${name}_FETCHING`),
  success: createAction(`${name}_SUCCESS`),
  failed: createAction(`${name}_FAILED`),
  reset: createAction(`${name}_RESET`),
});

/** Follows the reset e-mail as well as the new password. */
const passwordReset = statusActions('USER__RESET_PASSWORD');
const emailCheck = statusActions('VALIDATE_FORGOT_PASSWORD');
const answerCheck = statusActions('VALIDATE_SECURITY_ANSWER');

export const resetPasswordResetAction = passwordReset.reset;
export const validateForgotPasswordResetAction = emailCheck.reset;
export const validateSecurityAnswerResetAction = answerCheck.reset;

/** Has an e-mail sent with a way to a new password. Gives nothing when that went well, else what to tell the customer. */
export const resetPasswordFetchAction =
  (email: string): ActionFunction<Promise<string | undefined>> =>
  async (dispatch) => {
    dispatch(passwordReset.fetching());
    const { ok, data } = await atgResetPassword(email);
    dispatch(ok ? passwordReset.success() : passwordReset.failed());
    if (!ok) return data?.response?.message || TRY_AGAIN_LATER;
  };

/** Sets a new password. Its outcome goes to the given form; only too many attempts are told by their code. */
export const confirmPasswordAction =
  (newPassword: NewPassword, formId?: string): ActionFunction<Promise<string | undefined>> =>
  async (dispatch) => {
    dispatch(passwordReset.fetching());
    const { ok, data } = await confirmPasswordApi(newPassword);
    if (!formId) return;
    if (ok) {
      getForms()?.clearFormErrorMessagesAction(formId);
      dispatch(passwordReset.success());
      return;
    }
    const refusal = newPasswordRefusal(data?.response);
    if (refusal === ExceedResetPasswordErrorCode) return refusal;
    getForms()?.setformErrorMessagesAction(formId, 'message', refusal);
    dispatch(passwordReset.failed());
  };

/** Gets the customer's security question, which the guest info then holds. */
export const forgotPasswordAction =
  (email: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    dispatch(emailCheck.fetching());
    const { ok, status, data } = await forgotPassword(email);
    const response = data?.response;
    if ((ok || status === 200) && response?.success) {
      dispatch(emailCheck.success());
      getGuestInfo()?.updateSecurityQuestion(response.securityQuestion ?? '');
    } else {
      dispatch(emailCheck.failed());
      const error = { formFieldId: 'emailField', error: response?.message ?? '' };
      dispatch(setformErrorMessagesAction(PASSWORD_ASSISTANT, [error]));
    }
  };

/** Checks the answer to the security question. The guest info then holds the right to set a new password. */
export const vaidateSecuritAnswerAction =
  (email: string, securityQuestion: string, securityAnswer: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    dispatch(answerCheck.fetching());
    const { ok, data } = await validateSecurityAnswer(email, securityQuestion, securityAnswer);
    if (ok) {
      getGuestInfo()?.updateEncodedUserId(data?.response?.encodedUserId ?? '');
      dispatch(answerCheck.success());
    } else {
      dispatch(answerCheck.failed());
      const message = data?.response?.message ?? WRONG_ANSWER;
      getForms()?.setformErrorMessagesAction(PASSWORD_ASSISTANT, 'securityAnswerField', message);
    }
  };

const statusSelectors = (name: 'signUp' | 'passwordReset') => ({
  isInProgress: ({ atg }: RootState) => atg.api[name].requestStatus === RequestStatus.FETCHING,
  didFail: ({ atg }: RootState) => atg.api[name].requestStatus === RequestStatus.FAILED,
});

export const signUpStatusSelector = statusSelectors('signUp');
export const passwordResetStatusSelector = statusSelectors('passwordReset');

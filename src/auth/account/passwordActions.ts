import {
  confirmPasswordRequest,
  forgotPasswordRequest,
  resetPasswordRequest,
  vaidateSecuritAnswer,
} from '#/auth/account/passwordRequests';
import { type RequestName, useApi } from '#/core/holders/api';
import type { NewPassword } from './passwordCalls';

// The password requests as store operations.

/** For a customer who is signed in, and goes on signing in as before until the password is a new one. @public */
export const resetPasswordFetchAction = (email: string) => () => resetPasswordRequest(email, { keepsBiometrics: true });
/** @public */ export const confirmPasswordAction = (newPassword: NewPassword, formId?: string) => () =>
  confirmPasswordRequest(newPassword, formId);
/** @public */ export const forgotPasswordAction = (email: string) => () => forgotPasswordRequest(email);
/** @public */ export const vaidateSecuritAnswerAction =
  (email: string, securityQuestion: string, securityAnswer: string) => () =>
    vaidateSecuritAnswer(email, securityQuestion, securityAnswer);

const resetOf = (name: RequestName) => () => () => useApi.getState().reset(name);

export const resetPasswordResetAction = resetOf('passwordReset');
/** @public */ export const validateForgotPasswordResetAction = resetOf('forgotPassword');
/** @public */ export const validateSecurityAnswerResetAction = resetOf('validateSecurityAnswer');

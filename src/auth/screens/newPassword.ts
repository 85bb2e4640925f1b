import { findBrokenRules, userNameOf } from '#/auth/account/passwordRules';
import { useFormContext } from '#/core/holders/forms';
import { Constant } from '#/core/validation/constant';

/** The form of the two screens that change a password. */
export const PASSWORD_ERROR = 'Password_error';

export type PasswordFieldId = 'currentPassword' | 'password' | 'confirmPassword';

export const showPasswordError = (field: PasswordFieldId, error: string) =>
  useFormContext.getState().setformErrorMessagesAction(PASSWORD_ERROR, field, error);

export const clearPasswordErrors = (field?: PasswordFieldId) =>
  useFormContext.getState().clearFormErrorMessagesAction(PASSWORD_ERROR, field);

/** Why a new password isn't good for the owner of an e-mail address; null when it is. */
export const findPasswordError = (password: string, email: string) =>
  password === ''
    ? Constant.PasswordRequiredErrorMessage
    : (findBrokenRules(password, userNameOf(email))[0]?.message ?? null);

export function findConfirmationError(password: string, confirmPassword: string) {
  if (!confirmPassword.trim()) return Constant.ConfirmPasswordRequiredErrorMessage;
  return confirmPassword.trim() === password.trim() ? null : Constant.PasswordDonotMatch;
}

import { findBrokenRules, userNameOf } from '#/auth/account/passwordRules';
import { useFormContext } from '#/core/holders/forms';
import { Constant } from '#/core/validation/constant';

/** The form of the two screens that change a password. */
export const PASSWORD_ERROR = 'Password_error';

export type PasswordFieldId = 'currentPassword' | 'password' | 'confirmPassword';

/** What the gateway has against a change stands apart from the fields, as the "message". */
type ErrorPlace = PasswordFieldId | 'message';

export const showPasswordError = (place: ErrorPlace, error: string) =>
  useFormContext.getState().setformErrorMessagesAction(PASSWORD_ERROR, place, error);

export const clearPasswordErrors = (place?: ErrorPlace) =>
  useFormContext.getState().clearFormErrorMessagesAction(PASSWORD_ERROR, place);

/** Why a new password isn't good for the owner of an e-mail address; null when it is. */
export const findPasswordError = (password: string, email: string) =>
  password === ''
    ? Constant.PasswordRequiredErrorMessage
    : (findBrokenRules(password, userNameOf(email))[0]?.message ?? null);

export function findConfirmationError(password: string, confirmPassword: string) {
  if (!confirmPassword.trim()) return Constant.ConfirmPasswordRequiredErrorMessage;
  return confirmPassword.trim() === password.trim() ? null : Constant.PasswordDonotMatch;
}

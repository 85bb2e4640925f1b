import { findBrokenRules, userNameOf } from '#/auth/account/passwordRules';
import { useFormContext } from '#/core/holders/forms';
import { Constant } from '#/core/validation/constant';
import type { FormRules } from '#/ui/fields/formTypes';

/** The form of the two screens that change a password. */
export const PASSWORD_ERROR = 'Password_error';

export const nothingChosen = { password: '', confirmPassword: '' };
export type ChosenPassword = typeof nothingChosen;

/** What the gateway has against a change stands apart from the fields, as the "message". */
export const showPasswordError = (place: 'currentPassword' | 'message', error: string) =>
  useFormContext.getState().setformErrorMessagesAction(PASSWORD_ERROR, place, error);

/** What a new password has to be for the owner of an e-mail address. */
export const newPasswordRules = (email: string): FormRules<ChosenPassword> => ({
  password: ({ password }) =>
    password ? findBrokenRules(password, userNameOf(email))[0]?.message : Constant.PasswordRequiredErrorMessage,
  confirmPassword({ password, confirmPassword }) {
    if (!confirmPassword) return Constant.ConfirmPasswordRequiredErrorMessage;
    return confirmPassword !== password && Constant.PasswordDonotMatch;
  },
});

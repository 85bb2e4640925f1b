import { findBrokenRules, userNameOf } from '#/auth/account/passwordRules';
import { Constant } from '#/core/validation/constant';
import type { FormRules } from '#/ui/fields/formTypes';

/** The form of the two screens that change a password. */
export const PASSWORD_ERROR = 'Password_error';

export const nothingChosen = { password: '', confirmPassword: '' };
export type ChosenPassword = typeof nothingChosen;

/** What a new password has to be for the owner of an e-mail address. */
export const newPasswordRules = (email: string): FormRules<ChosenPassword> => ({
  password: ({ password }) =>
    password ? findBrokenRules(password, userNameOf(email))[0]?.message : Constant.PasswordRequiredErrorMessage,
  confirmPassword({ password, confirmPassword }) {
    if (!confirmPassword) return Constant.ConfirmPasswordRequiredErrorMessage;
    return confirmPassword !== password && Constant.PasswordDonotMatch;
  },
});

/*
 * Judges the two entries of the sign-in form: each rule yields its message when the check fails
 * and `false` when the entry passes.
 */
import { passwordCheck } from '#/auth/account/passwordRules';
import type { LoginCredentials } from '#/core/ports';
import { isValidEmail } from '#/core/text/text';
import { Constant } from '#/core/validation/constant';
import type { FormRules } from '#/ui/fields/formTypes';

export const loginRules: FormRules<LoginCredentials> = {
  username: ({ username }) => !isValidEmail(username) && 'Please enter a valid email address.',
  password: ({ password }) => !passwordCheck(password) && Constant.PasswordMustBetweenCharacters,
};

import { passwordCheck } from '#/auth/account/passwordRules';
import { LOGIN_FORM } from '#/auth/session/loginForms';
import { useFormContext } from '#/core/holders/forms';
import type { LoginCredentials } from '#/core/ports';
import { isValidEmail } from '#/core/text/text';
import { Constant } from '#/core/validation/constant';

/** Says under a field of the sign-in form what is wrong with it. Gives whether it is in order, blanks around it apart. */
export function checkLoginField(field: keyof LoginCredentials, text: string) {
  const isInOrder = field === 'username' ? isValidEmail(text.trim()) : passwordCheck(text.trim());
  if (!isInOrder) useFormContext.getState().setformErrorMessagesAction(LOGIN_FORM, field, messages[field]);
  return isInOrder;
}

const messages: LoginCredentials = {
  username: 'Please enter a valid email address.',
  password: Constant.PasswordMustBetweenCharacters,
};

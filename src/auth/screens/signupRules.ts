import { findBrokenRules } from '#/auth/account/passwordRules';
import type { FormFieldError } from '#/core/holders/forms';
import { isValidEmail } from '#/core/text/text';
import { Constant } from '#/core/validation/constant';

/** What can be typed and chosen, in the form's order. */
export const nothingEntered = {
  firstName: '',
  lastName: '',
  email: '',
  password: '',
  confirmPassword: '',
  secretQuestion: '',
  secretAnswer: '',
};

export type SignupEntries = typeof nothingEntered;
export type SignupField = keyof SignupEntries;

export const signupFields = Object.keys(nothingEntered) as SignupField[];

const STRANGE_IN_NAMES = /[0-9!@#$%^&*()+=\-_[\];,./{}|":<>?]/;

export const hasInvalidChars = (name: string) => STRANGE_IN_NAMES.test(name);

type Rule = [field: SignupField, isMet: boolean, error: string, shownUnder?: SignupField];

/** What is wrong from the top of the form down to a field. Of several messages for one field the last one counts. */
export function findSignupErrors(
  entries: SignupEntries,
  lastField: SignupField,
  isConfirmationDue: boolean,
): FormFieldError[] {
  const { firstName, lastName, email, password, confirmPassword, secretAnswer } = entries;
  const hasAnswer = secretAnswer.trim() !== '';
  const rules: Rule[] = [
    ['firstName', firstName.trim() !== '', 'First Name is required'],
    ['firstName', !hasInvalidChars(firstName), invalidName('First Name')],
    ['lastName', lastName.trim() !== '', 'Last Name is required'],
    ['lastName', !hasInvalidChars(lastName), invalidName('Last Name')],
    ['email', isValidEmail(email), 'Please enter a valid email address.'],
    ['email', !password || password !== email, Constant.PasswordCannotBeUserName, 'password'],
    ...findBrokenRules(password, email).map(({ message }): Rule => ['password', false, message]),
    [
      'password',
      !isConfirmationDue || password.trim() === confirmPassword.trim(),
      Constant.PasswordDonotMatch,
      'confirmPassword',
    ],
    ['secretAnswer', hasAnswer, 'Secret Answer is required'],
    [
      'secretAnswer',
      !hasAnswer || (secretAnswer.length >= 4 && secretAnswer.length <= 15),
      'Please enter a security answer between 4 to 15 characters',
    ],
  ];
  const end = signupFields.indexOf(lastField);
  return rules.flatMap(([field, isMet, error, shownUnder = field]) =>
    isMet || signupFields.indexOf(field) > end ? [] : [{ formFieldId: shownUnder, error }],
  );
}

const invalidName = (name: string) => `${name} includes invalid characters, please update field to continue.`;

/** The first thing that the form still waits for; null when it can be sent. The server judges the rest. */
export function findMissingEntry(entries: SignupEntries): string | null {
  const { firstName, lastName, email, password, confirmPassword, secretQuestion, secretAnswer } = entries;
  if (!firstName) return 'Please enter your first name.';
  if (!lastName) return 'Please enter your last name.';
  if (!isValidEmail(email)) return 'Please enter your email address.';
  if (findBrokenRules(password, '').length > 0) return 'Please choose a password.';
  if (password !== confirmPassword) return 'Please repeat your password.';
  if (!secretQuestion) return 'Please choose a security question.';
  return secretAnswer ? null : 'Please answer your security question.';
}

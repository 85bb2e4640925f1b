import { findBrokenRules } from '#/auth/account/passwordRules';
import { isValidEmail } from '#/core/text/text';
import { Constant } from '#/core/validation/constant';
import type { FormRules } from '#/ui/fields/formTypes';

/** What can be typed and chosen, in the form's order. */
export const nothingEntered = {
  firstName: '',
  lastName: '',
  email: '',
  password: '',
  confirmPassword: '',
  secretQuestion: '',
  secretAnswer: '',
  isReceiveMarketingEmail: false,
};

export type SignupEntries = typeof nothingEntered;

const STRANGE_IN_NAMES = /[0-9!@#$%^&*()+=\-_[\];,./{}|":<>?]/;

export const hasInvalidChars = (name: string) => STRANGE_IN_NAMES.test(name);

function nameError(label: string, name: string) {
  if (!name.trim()) return `${label} is required`;
  return hasInvalidChars(name) && `${label} includes invalid characters, please update field to continue.`;
}

/** What is told at the fields. The server has the last word: a form with such errors can be sent. */
export const signupRules: FormRules<SignupEntries> = {
  firstName: ({ firstName }) => nameError('First Name', firstName),
  lastName: ({ lastName }) => nameError('Last Name', lastName),
  email: ({ email }) => !isValidEmail(email) && 'Please enter a valid email address.',
  password: ({ password, email }) => findBrokenRules(password, email).at(-1)?.message,
  confirmPassword: ({ password, confirmPassword }) => password !== confirmPassword && Constant.PasswordDonotMatch,
  secretAnswer: findAnswerError,
};

/** What is wrong with the answer to a security question. */
export function findAnswerError({ secretAnswer }: { secretAnswer: string }) {
  if (!secretAnswer.trim()) return 'Secret Answer is required';
  const isSound = secretAnswer.length >= 4 && secretAnswer.length <= 15;
  return !isSound && 'Please enter a security answer between 4 to 15 characters';
}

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

import {
  findMissingEntry,
  findSignupErrors,
  nothingEntered,
  type SignupEntries,
  type SignupField,
} from './signupRules';

const ada: SignupEntries = {
  firstName: 'Zoë',
  lastName: "O'Hara",
  email: 'zoe@example.com',
  password: 'Analytical1',
  confirmPassword: 'Analytical1',
  secretQuestion: 'What is your favorite film?',
  secretAnswer: 'Metropolis',
};

const errorsOf = (changes: Partial<SignupEntries>, lastField: SignupField, isConfirmationDue = true) =>
  Object.fromEntries(
    findSignupErrors({ ...ada, ...changes }, lastField, isConfirmationDue).map(({ formFieldId, error }) => [
      formFieldId,
      error,
    ]),
  );

test('a form filled in with care has no errors and can be sent', () => {
  expect(errorsOf({}, 'secretAnswer')).toEqual({});
  expect(findMissingEntry(ada)).toBeNull();
});

test('leaving a field judges what stands above it, and nothing below', () => {
  expect(Object.keys(errorsOf(nothingEntered, 'email'))).toEqual(['firstName', 'lastName', 'email']);
});

test.each<[string, Partial<SignupEntries>, SignupField, string]>([
  ['a name with a digit', { firstName: 'Zoe2' }, 'firstName', 'First Name includes invalid characters'],
  ['a name with a hyphen', { lastName: 'Day-Lewis' }, 'lastName', 'Last Name includes invalid characters'],
  ['an address with a blank behind it', { email: 'zoe@example.com ' }, 'email', 'valid email address'],
  ['a password with several faults', { password: 'abc', confirmPassword: 'abc' }, 'password', 'at least one number'],
  ['another confirmation', { confirmPassword: 'analytical1' }, 'confirmPassword', 'Passwords do not match'],
  ['a short answer', { secretAnswer: 'abc' }, 'secretAnswer', 'between 4 to 15 characters'],
  ['a blank answer', { secretAnswer: '   ' }, 'secretAnswer', 'Secret Answer is required'],
])('%s is told under its field', (_, changes, field, message) => {
  expect(errorsOf(changes, 'secretAnswer')[field]).toContain(message);
});

test('a password is compared with its confirmation only once the customer has been there', () => {
  expect(errorsOf({ confirmPassword: '' }, 'password', false)).toEqual({});
  expect(errorsOf({ confirmPassword: '' }, 'password', true)).toHaveProperty('confirmPassword');
});

test.each<[Partial<SignupEntries>, string]>([
  [nothingEntered, 'Please enter your first name.'],
  [{ confirmPassword: 'analytical1' }, 'Please repeat your password.'],
  [{ secretQuestion: '' }, 'Please choose a security question.'],
])('the button says that it waits for %j', (changes, reason) => {
  expect(findMissingEntry({ ...ada, ...changes })).toBe(reason);
});

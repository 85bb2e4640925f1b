/*
 * Checks the sign-up rules and the button's hint as plain functions, without rendering. Each case
 * starts from one valid set of entries and changes only what it is about, so any error found comes
 * from that change.
 */
import { findMissingEntry, nothingEntered, type SignupEntries, signupRules } from './signupRules';

/**
 * The accented letter and the apostrophe are deliberate parts of the valid case: names may contain
 * both.
 */
const ada: SignupEntries = {
  firstName: 'Zoë',
  lastName: "O'Hara",
  email: 'zoe@example.com',
  password: 'Analytical1',
  confirmPassword: 'Analytical1',
  secretQuestion: 'What is your favorite film?',
  secretAnswer: 'Metropolis',
  isReceiveMarketingEmail: false,
};

/**
 * Rules may answer false for a good entry; `|| undefined` evens that out.
 */
const errorIn = (field: keyof SignupEntries, changes: Partial<SignupEntries>) =>
  signupRules[field]?.({ ...ada, ...changes }) || undefined;

test('a form filled in with care has no errors and can be sent', () => {
  const fields = Object.keys(ada) as (keyof SignupEntries)[];
  expect(fields.map((field) => errorIn(field, {})).filter(Boolean)).toEqual([]);
  expect(findMissingEntry(ada)).toBeNull();
});

// Messages are matched in part. Three blanks count as a missing answer, not as a short one.
test.each<[string, Partial<SignupEntries>, keyof SignupEntries, string]>([
  ['a name with a digit', { firstName: 'Zoe2' }, 'firstName', 'First Name includes invalid characters'],
  ['a name with a hyphen', { lastName: 'Day-Lewis' }, 'lastName', 'Last Name includes invalid characters'],
  ['an address with a blank behind it', { email: 'zoe@example.com ' }, 'email', 'valid email address'],
  ['a password with several faults', { password: 'abc', confirmPassword: 'abc' }, 'password', 'at least one number'],
  ['another confirmation', { confirmPassword: 'analytical1' }, 'confirmPassword', 'Passwords do not match'],
  ['a short answer', { secretAnswer: 'abc' }, 'secretAnswer', 'between 4 to 15 characters'],
  ['a blank answer', { secretAnswer: '   ' }, 'secretAnswer', 'Secret Answer is required'],
])('%s is told under its field', (_, changes, field, message) => {
  expect(errorIn(field, changes)).toContain(message);
});

// With everything empty, the first name is asked for first. `analytical1` differs from
// `Analytical1` only in case, and still counts as not repeated.
test.each<[Partial<SignupEntries>, string]>([
  [nothingEntered, 'Please enter your first name.'],
  [{ confirmPassword: 'analytical1' }, 'Please repeat your password.'],
  [{ secretQuestion: '' }, 'Please choose a security question.'],
])('the button says that it waits for %j', (changes, reason) => {
  expect(findMissingEntry({ ...ada, ...changes })).toBe(reason);
});

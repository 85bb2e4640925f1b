/*
 * Runs signupRequest from start to end, with the gateway post, the password check, the sign-in and
 * the hash lookup replaced by mocks. Each test sets what the gateway answers, then compares the
 * returned string with what is left in the form errors, the API state and the crash reports. Those
 * holders are shared between the tests, so the form errors and the store are reset before each
 * one.
 */
import { commercePost } from '#/core/gateway/commercePost';
import { useApi } from '#/core/holders/api';
import { useFormContext } from '#/core/holders/forms';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { getLocalyticsUserHash } from '#/customer/profileBackend';
import { isPasswordRight } from '#/customer/session/protectedLogin';
import { crashReporter } from '#/platform/crashReporter';
import { store } from '#/shell/start/store';
import { storeCredentialAndLogin } from './postLogin';
import { signupRequest } from './signup';

jest.mock('#/core/gateway/commercePost', () => ({ commercePost: jest.fn() }));
jest.mock('#/customer/profileBackend', () => ({ getLocalyticsUserHash: jest.fn() }));
// Without a factory jest builds the mock from the module's own exports, so isPasswordRight gives
// undefined until a test sets its answer.
jest.mock('#/customer/session/protectedLogin');
// The rest of postLogin stays real, since signup.ts also takes customerAttributes from it.
jest.mock('./postLogin', () => ({ ...jest.requireActual('./postLogin'), storeCredentialAndLogin: jest.fn() }));

const grace = {
  firstName: 'Grace',
  lastName: 'Hopper',
  penName: 'Grace Hopper',
  email: 'grace@example.com',
  password: 'Analytical1',
  secretQuestion: 'What is your favorite film?',
  secretAnswer: 'Metropolis',
  isReceiveMarketingEmail: true,
  isJoinReward: true,
};

/**
 * The reply's ok follows the success flag and not the status, so a refusal can come with the
 * status 200, which is the case that signupRequest shows on the form.
 */
const answer = (status: number, response: { success: boolean; [field: string]: unknown } = { success: true }) =>
  jest.mocked(commercePost).mockResolvedValue({ ok: response.success, status, data: { response }, headers: {} });

/**
 * Maps each field id to its message. A form without errors gives an empty object, so a test can
 * also prove that nothing was shown.
 */
const fieldErrors = () =>
  Object.fromEntries(
    (useFormContext.getState().formErrors.signupForm?.errorMessage ?? []).map(({ formFieldId, error }) => [
      formFieldId,
      error,
    ]),
  );

beforeEach(() => {
  useFormContext.getState().clearFormErrorMessagesAction('signupForm');
  store.dispatch({ type: '!reset' });
  // The sign-in succeeds unless a test overrides it, so the other tests get past it to the steps
  // that follow.
  jest.mocked(storeCredentialAndLogin).mockResolvedValue(true);
});

test('a new account signs in, and the outside services learn of it', async () => {
  answer(200);
  jest.mocked(getLocalyticsUserHash).mockResolvedValue('hash');
  expect(await signupRequest(grace, false)).toBe('USER__SIGNED_UP_SUCCESS');
  expect(jest.mocked(commercePost).mock.calls[0]).toMatchObject([
    '/my-account/createUser',
    { confirmEmail: grace.email, confirmPassword: grace.password, secretQuestionId: grace.secretQuestion },
    { useNoAuthEndpoint: true },
  ]);
  expect(useCustomer.getState().temporaryMarketingOptin).toBe(true);
  expect(useApi.getState().apiState.signUp.requestStatus).toBe('success');
});

// Each row holds the code, the gateway's message, the marked fields and the text shown. QF684
// covers a reworded message, and QF999 has no entry in fieldsOf and so falls back to 'message'.
test.each([
  ['QF660', 'No number', ['password', 'confirmPassword'], 'No number'],
  ['QF717', 'Taken', ['email'], 'Taken'],
  [
    'QF684',
    'First Name is not in a valid format this page requires, please update.',
    ['firstName'],
    'First Name includes invalid characters, please update field to continue.',
  ],
  ['QF999', 'Something else', ['message'], 'Something else'],
])('the refusal %s is told under its fields, or else at the button', async (code, message, fields, shown) => {
  answer(200, { success: false, code, message });
  expect(await signupRequest(grace, false)).toBe(code);
  expect(fieldErrors()).toEqual(Object.fromEntries(fields.map((field) => [field, shown])));
});

test('a broken gateway is reported without what nobody may know', async () => {
  // With the status 200 this code would mark firstName. The status 400 makes judgeSignup drop code
  // and message, so no field is marked.
  answer(400, { success: false, code: 'QF684', message: 'Nope' });
  expect(await signupRequest(grace, false)).toBe('unknownError');
  expect(fieldErrors()).toEqual({});

  // Searching the whole record as one string finds a password or an answer under whatever key it
  // was put.
  const report = JSON.stringify(crashReporter.records.at(-1));
  expect(report).toContain('CreateUser_API_error - 400');
  expect(report).toContain(grace.email);
  expect(report).not.toContain(grace.password);
  expect(report).not.toContain(grace.secretAnswer);
});

test.each([
  ['is there', true, 'USER__SIGNED_UP_SUCCESS'],
  ['is not', false, 'unknownError'],
])('after a lost reply a sign-in tells whether the account %s', async (_, isThere, result) => {
  // This reply doesn't settle whether the account was created, so the answer of isPasswordRight
  // decides between going on and giving up.
  jest.mocked(commercePost).mockResolvedValue(getStandardFailureAPIResponse());
  jest.mocked(isPasswordRight).mockResolvedValue(isThere);
  expect(await signupRequest(grace, false)).toBe(result);
});

test('an account whose first sign-in fails is not reported as a success', async () => {
  answer(200);
  // The account exists by now, so the result is 'loginError' and not 'unknownError', though the
  // API state says failed in both cases.
  jest.mocked(storeCredentialAndLogin).mockResolvedValue(false);
  expect(await signupRequest(grace, false)).toBe('loginError');
  expect(useApi.getState().apiState.signUp.requestStatus).toBe('failed');
});

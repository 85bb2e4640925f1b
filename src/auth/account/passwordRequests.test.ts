/*
 * Checks what the password requests report, and what they leave on the device, for accepted,
 * refused and lost replies. The calls to the gateway and the trial sign-in are mocked, while the
 * requests, the state holders and the credential store are real.
 */
import { useApi } from '#/core/holders/api';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { isPasswordRight } from '#/customer/session/protectedLogin';
import { BiometricsCredentialStore } from '#/customer/storage/accessors';
import { resetPasswordFetchAction } from './passwordActions';
import { atgResetPassword, confirmPasswordApi } from './passwordCalls';
import { confirmPasswordRequest, resetPasswordRequest } from './passwordRequests';

// Without a factory, each exported function becomes a mock that gives undefined, so a test has to
// set the reply before it makes a request.
jest.mock('./passwordCalls');
jest.mock('#/customer/session/protectedLogin');

const email = 'ada@example.com';

/** Lets a mocked call answer with the inner record of a gateway reply. */
const answer = (call: unknown, response: object) =>
  (call as jest.Mock).mockResolvedValue({ ok: 'code' in response, status: 200, data: { response }, headers: {} });

test.each([
  ['QF895', 'Used before', 'QF895'],
  ['QF1066', 'Too often', 'QF1066'],
  ['QF1', 'Too short', 'Too short'],
  [undefined, undefined, 'An error occured, but no details given.'],
])('a new password refused with the code %s never looks accepted', async (code, message, result) => {
  // The `code` key is there even when its value is undefined, so `answer` sets `ok` to true in all
  // four rows. Only `success: false` marks the refusal.
  answer(confirmPasswordApi, { success: false, code, message });
  expect(await confirmPasswordRequest({ password: 'a', confirmPassword: 'a', encodedUserId: 'x' })).toBe(result);
  expect(useApi.getState().apiState.editAccount.requestStatus).toBe('failed');
});

test.each([
  ['forgets the biometric sign-in of somebody who has lost the password', () => resetPasswordRequest(email), undefined],
  ['keeps it for a customer who is signed in', () => resetPasswordFetchAction(email)(), { username: email }],
])('an e-mail with a way to a new password %s', async (_, request, kept) => {
  await BiometricsCredentialStore.set({ username: email, password: 'old', firstName: 'Ada' });
  // Here `ok` is false, as there is no `code` key, and the request must still count as done
  // because of `success`.
  answer(atgResetPassword, { success: true });
  expect(await request()).toBeUndefined();
  // An emptied store may give null, which `toEqual` tells apart from undefined; hence the `??`.
  expect((await BiometricsCredentialStore.get()) ?? undefined).toEqual(kept && expect.objectContaining(kept));
});

test.each([
  ['has arrived', true, undefined],
  ['has not', false, expect.stringContaining('nothing has changed')],
  ['may have arrived', undefined, expect.stringContaining('We got no answer')],
])('after a lost reply a sign-in tells whether the new password %s', async (_, isRight, problem) => {
  // The failure record stands in for the lost reply, so the outcome hangs on the trial sign-in:
  // true, false, or undefined when that tells nothing either.
  jest.mocked(confirmPasswordApi).mockResolvedValue(getStandardFailureAPIResponse());
  jest.mocked(isPasswordRight).mockResolvedValue(isRight);
  const chosen = { password: 'Analytical1', confirmPassword: 'Analytical1', encodedUserId: 'x' };
  // The e-mail address is what makes the trial sign-in possible; without it the request can't find
  // out.
  expect(await confirmPasswordRequest(chosen, undefined, email)).toEqual(problem);
});

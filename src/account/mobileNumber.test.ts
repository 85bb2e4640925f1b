import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { getAccountDetails, updateAccountDetails } from '#/customer/account/accountCalls';
import { resetSession, setSessions, useCustomer } from '#/customer/customer';
import type { LoggedInPayload } from '#/customer/session/sessionPayloads';
import { phoneNumberRules, saveMobileNumber } from './mobileNumber';

jest.mock('#/customer/account/accountCalls');

const INVALID = 'Phone Number is invalid';

test.each([
  ['2125550142', '2125550142', false, false],
  ['12125550142', '12125550142', false, false],
  ['212-555-0142', '212-555-0142', INVALID, INVALID],
  ['+12125550142', '+12125550142', INVALID, INVALID],
  ['212555014', '', INVALID, 'Phone Number should match'],
  ['212555014212', '212555014212', INVALID, INVALID],
  ['2125550142', '', false, 'Phone Number should match'],
  ['2125550142', '2125550143', false, 'Phone Number should match'],
  ['', '', 'Field cannot be empty', 'Field cannot be empty'],
])('of the number %j and its confirmation %j is wrong: %j and %j', (phoneNumber, confirmPhoneNumber, ...problems) => {
  const entries = { phoneNumber, confirmPhoneNumber };
  expect([phoneNumberRules.phoneNumber?.(entries), phoneNumberRules.confirmPhoneNumber?.(entries)]).toEqual(problems);
});

describe('saving a number', () => {
  const number = '2125550142';
  const account = (accountPhoneNumber?: string) => ({
    userDetails: { membershipDetails: {}, userInfo: { account: { atgUserId: '1001', accountPhoneNumber } } },
  });
  const answer = (call: unknown, response: object) =>
    (call as jest.Mock).mockResolvedValue({ ok: true, status: 200, data: { response }, headers: {} });

  beforeEach(() => {
    resetSession();
    setSessions({ userLoginSession: { atg: { atgAccount: { atgUserId: '1001' } } } as LoggedInPayload });
  });

  test('puts it into the profile', async () => {
    answer(updateAccountDetails, { success: true, ...account(number) });
    expect(await saveMobileNumber(number)).toBeUndefined();
    expect(useCustomer.getState().atgProfile?.phoneNumber).toBe(number);
  });

  test('gives what the gateway has against it', async () => {
    answer(updateAccountDetails, { success: false, message: 'Not this one.' });
    expect(await saveMobileNumber(number)).toBe('Not this one.');
  });

  test.each([
    ['has arrived', number, undefined],
    ['has not', undefined, expect.stringContaining('try again')],
  ])('asks the account after a lost reply: the number %s', async (_, kept, problem) => {
    jest.mocked(updateAccountDetails).mockResolvedValue(getStandardFailureAPIResponse() as never);
    answer(getAccountDetails, account(kept));
    expect(await saveMobileNumber(number)).toEqual(problem);
  });
});

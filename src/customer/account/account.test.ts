/*
 * Runs the account refresh, the account edit and the two-step check against mocked gateway calls,
 * and reads the outcome from the holders and credential stores. Before each test the session is
 * reset, a customer with the id 1001 is signed in, and the cookies and the two lookup calls get
 * working defaults. A test then replaces only the reply that it is about. Holders and stores are
 * shared between tests, so whatever the reset doesn't cover has to be cleared by the test itself.
 */
import { getConfigurationGlobals } from '#/core/config/gatewayConfiguration';
import { nodeConfig } from '#/core/config/remoteConfig';
import { useApi } from '#/core/holders/api';
import { useFormContext } from '#/core/holders/forms';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { getAccountDetails, getMembershipService, updateAccountDetails } from '#/customer/account/accountCalls';
import { BiometricsCredentialStore, LoginCredentialStore } from '#/customer/storage/accessors';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';
import { useMembershipContext } from '#/membership/MembershipContext';
import { resetSession, setSessions, useCustomer } from '../customer';
import type { LoggedInPayload } from '../session/sessionPayloads';
import { checkTfaFlag } from '../session/twoStepCheck';
import { changeAccount, editAtgAccountDetails } from './accountEdit';
import { fetchAtgAccountDetails } from './accountRefresh';

// Automatic mocks return undefined until a test gives them an answer.
jest.mock('#/customer/account/accountCalls');
jest.mock('#/core/config/gatewayConfiguration');
jest.mock('#/core/config/remoteConfig', () => ({ nodeConfig: jest.fn() }));

/** Lets a mocked call answer with the inner record of a gateway reply. */
function answer(call: unknown, response: object, { ok = true, status = 200 } = {}) {
  // The record sits under data.response, where the callers look for it. The answer holds for every
  // later call until another replaces it, and ok and status are set independently of each other.
  (call as jest.Mock).mockResolvedValue({ ok, status, data: { response }, headers: {} });
}

/**
 * membershipDetails may be empty but not absent, or normalizeAtgUserDetails raises and the profile
 * is lost.
 */
const userDetails = (account: object) => ({ membershipDetails: {}, userInfo: { account } });
const premium = { termTypeVO: { id: '16', description: '' } };
const statusOf = (name: 'account' | 'membership' | 'editAccount') => useApi.getState().apiState[name].requestStatus;

beforeEach(async () => {
  // Comes first, so that the new session doesn't start on what the test before left behind.
  resetSession();
  setSessions({ userLoginSession: { atg: { atgAccount: { atgUserId: '1001' } } } as LoggedInPayload });
  // Both cookies are needed: without USER_FIRST_NAME and an id cookie the refresh takes the
  // visitor for a guest and makes no call.
  await AtgCookiesStore.set(['USER_FIRST_NAME=Ada; Path=/', 'DYN_USER_ID=1001; Path=/']);
  answer(getAccountDetails, { userDetails: userDetails({ firstName: 'Ada' }) });
  answer(getMembershipService, {
    membership: { emailVerified: 'N', membership: { ...premium, rewards: { stamps: 3 } } },
  });
});

describe('the account refresh', () => {
  test('brings the profile and the membership up to date', async () => {
    await fetchAtgAccountDetails();
    expect(useCustomer.getState().atgProfile?.firstName).toBe('Ada');
    expect(useMembershipContext.getState()).toMatchObject({
      isVerified: false,
      rewards: { stamps: 3 },
      membershipDetailsLoaded: true,
    });
  });

  // The code is compared with the number 600 strictly. The text '600' doesn't match, and as the
  // reply brings no record either, the request fails.
  test.each([
    [600, 'success'],
    ['600', 'failed'],
  ])('takes the membership reply with the code %j for a %s', async (code, status) => {
    // With ok false, the first row also shows that the code counts before the status does.
    answer(getMembershipService, { code }, { ok: false });
    await fetchAtgAccountDetails();
    expect(statusOf('membership')).toBe(status);
  });

  // Neither record has a term type or an employee status that isn't empty, so the kind of
  // membership can't be told and the whole record is dropped. That is why the stamps stay at 3 and
  // don't become 4.
  test.each([
    ['nothing', {}],
    ['nothing of the programme', { membership: { employee: { status: '' }, rewards: { stamps: 4 } } }],
  ])('leaves a member one when the membership record holds %s', async (_, membership) => {
    // The first refresh makes the customer a premium member, so that there is something to lose.
    await fetchAtgAccountDetails();
    answer(getMembershipService, { success: true, membership });
    await fetchAtgAccountDetails();
    expect(statusOf('membership')).toBe('failed');
    expect(useMembershipContext.getState()).toMatchObject({ membershipType: 'premium', rewards: { stamps: 3 } });
  });

  test('asks nobody while the cookies are those of a guest', async () => {
    await AtgCookiesStore.clear();
    // The call count would otherwise include earlier tests. Clearing it keeps the default answer,
    // so a call made by mistake would still go through and be counted.
    jest.mocked(getAccountDetails).mockClear();
    await fetchAtgAccountDetails();
    expect(getAccountDetails).not.toHaveBeenCalled();
  });

  test('drops a reply that comes after the customer has signed out', async () => {
    // Not awaited, so that the sign-out falls between the question and its reply. The refresh
    // began with the id 1001 and finds another state when it wants to store the profile.
    const refresh = fetchAtgAccountDetails();
    resetSession();
    await refresh;
    expect(useCustomer.getState().atgProfile).toBeUndefined();
  });

  test('takes nobody for a customer without a membership while theirs is unknown', async () => {
    answer(getMembershipService, {}, { ok: false, status: 500 });
    const refresh = fetchAtgAccountDetails();
    // Read before the await, while the reply is still pending.
    expect(useMembershipContext.getState().membershipDetailsLoaded).toBe(false);
    await refresh;
    expect(useMembershipContext.getState().isMembershipInfoError).toBe(true);
  });

  test('tells nobody else of a refusal that ended the visit', async () => {
    // Signs out in the middle of the call and then fails, so the error arrives when the customer
    // it concerns has gone. The next beforeEach replaces this implementation.
    jest.mocked(getMembershipService).mockImplementation(async () => {
      resetSession();
      throw new Error('refused');
    });
    await fetchAtgAccountDetails();
    expect(useMembershipContext.getState().isMembershipInfoError).toBe(false);
  });
});

describe('an account edit', () => {
  const credentials = { username: 'ada@example.com', password: 'old' };
  beforeEach(() => LoginCredentialStore.set(credentials));

  // An e-mail address becomes the username and a password replaces the password, while a name
  // touches neither.
  test.each([
    ['password', { password: 'new' }, { ...credentials, password: 'new' }],
    ['e-mail address', { email: 'ada@new.example' }, { ...credentials, username: 'ada@new.example' }],
    ['name', { firstName: 'Adele' }, credentials],
  ])('of the %s leaves credentials that still sign in', async (_, changes, expected) => {
    // The same username as in the login store, so this entry belongs to the customer and has to
    // follow the change. Its firstName stays Ada even when the account now says Adele.
    await BiometricsCredentialStore.set({ ...credentials, firstName: 'Ada' });
    answer(updateAccountDetails, { success: true, userDetails: userDetails({ firstName: 'Adele' }) });
    expect(await editAtgAccountDetails(changes)).toBeUndefined();
    expect(await LoginCredentialStore.get()).toEqual(expected);
    expect(await BiometricsCredentialStore.get()).toEqual({ ...expected, firstName: 'Ada' });
    // Comes from the reply to the edit itself.
    expect(useCustomer.getState().atgProfile?.firstName).toBe('Adele');
  });

  // An e-mail address can be compared with the account: equal means done, different means refused.
  // A secret answer can't be read back, so it is sent again, and when that reply is lost too the
  // outcome stays unknown.
  test.each([
    ['has arrived', { email: 'ada@new.example' }, 'ada@new.example', 'done'],
    ['has not', { email: 'ada@new.example' }, 'ada@example.com', 'refused'],
    ['can only have arrived unseen', { secretAnswer: 'Boston' }, 'ada@example.com', 'unknown'],
  ])('whose reply is lost is looked up: it %s', async (_, changes, email, kind) => {
    jest.mocked(updateAccountDetails).mockResolvedValue(getStandardFailureAPIResponse());
    answer(getAccountDetails, { userDetails: userDetails({ email }) });
    expect(await changeAccount(changes)).toMatchObject({ kind });
    expect((await LoginCredentialStore.get())?.username).toBe(email);
  });

  test('of the security question is sent once more when the reply is lost, because nobody can look it up', async () => {
    answer(updateAccountDetails, { success: true });
    // The one-time answer is used up first, so the first sending is lost and the repeat gets the
    // success set above.
    jest.mocked(updateAccountDetails).mockResolvedValueOnce(getStandardFailureAPIResponse());
    expect(await changeAccount({ secretAnswer: 'Boston' })).toMatchObject({ kind: 'done' });
  });

  test("never touches another person's biometric sign-in", async () => {
    // Another username than the signed-in customer's, which is what must protect this entry from
    // the new password.
    const others = { username: 'miles@example.com', password: 'his', firstName: 'Miles' };
    await BiometricsCredentialStore.set(others);
    answer(updateAccountDetails, { success: true });
    await editAtgAccountDetails({ password: 'new' });
    expect(await BiometricsCredentialStore.get()).toEqual(others);
  });

  // A wrong current password comes back as its code and leaves the form alone. Other refusals put
  // the gateway's message on the form, or the stock text when there is none.
  test.each([
    ['QF662', 'Wrong', 'QF662', undefined],
    ['QF1', 'Nope', undefined, 'Nope'],
    [undefined, undefined, undefined, 'An error occured, but no details given.'],
  ])('refused with the code %s is told to the right place', async (code, message, result, formError) => {
    // The form holder outlives a test, so an error from the row before would show up here.
    useFormContext.getState().clearFormErrorMessagesAction('form');
    answer(updateAccountDetails, { success: false, code, message }, { ok: false });
    expect(await editAtgAccountDetails({ password: 'new' }, 'form')).toBe(result);
    expect(useFormContext.getState().formErrors.form?.errorMessage[0]?.error).toBe(formError);
    expect(statusOf('editAccount')).toBe('failed');
    // The new password was only expected, and a refusal must leave the old one in place.
    expect(await LoginCredentialStore.get()).toEqual(credentials);
  });
});

// The columns are the app's flags, the gateway's flag, whether a bot check came before, and the
// result. The last two rows differ only in the third: enableRecaptcha matters only after a bot
// check.
test.each([
  ['on everywhere', { enable2FA: true, enableRecaptcha: true }, true, true, true],
  ['off at the gateway', { enable2FA: true, enableRecaptcha: true }, false, true, false],
  ['off for the app', { enable2FA: false, enableRecaptcha: true }, true, false, false],
  ['behind a bot check that is off', { enable2FA: true, enableRecaptcha: false }, true, true, false],
  ['without a bot check', { enable2FA: true, enableRecaptcha: false }, true, false, true],
])('the two-step check %s', async (_, remote, mfaEnabled, isAfterBotCheck, expected) => {
  // Forgets the configuration of the row before, so that this row's mfaEnabled is the one that
  // counts.
  useCustomer.setState({ atgConfig: undefined });
  jest.mocked(nodeConfig).mockReturnValue(remote);
  answer(getConfigurationGlobals, { qfConfiguration: { mfaEnabled } });
  expect(await checkTfaFlag(isAfterBotCheck)).toBe(expected);
});

test('one failed call does not switch the two-step check off for good', async () => {
  jest.mocked(nodeConfig).mockReturnValue({ enable2FA: true });
  useCustomer.setState({ atgConfig: undefined });
  answer(getConfigurationGlobals, {}, { ok: false, status: 500 });
  expect(await checkTfaFlag(false)).toBe(false);
  // atgConfig isn't cleared in between: the failed call must leave nothing behind that keeps the
  // gateway from being asked again.
  answer(getConfigurationGlobals, { qfConfiguration: { mfaEnabled: true } });
  expect(await checkTfaFlag(false)).toBe(true);
});

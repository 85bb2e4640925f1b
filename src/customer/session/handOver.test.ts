/*
 * Runs the sign-in, guest session, cart and account code against a sandbox server within the
 * process, to check what becomes of calls that are under way when the session changes hands.
 * Requests reach the sandbox by two routes: the mocked promiseXHRPost takes 5 ms each way, the
 * axios adapter 30 ms each way. The tests time their steps by these delays. They also share both
 * routes, so a test that replaces one has to put it back.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { type AxiosAdapter, AxiosError } from 'axios';
import { addItemToCart, getOrderDetails } from '#/cart/calls/cartCalls';
import { forgetCustomer } from '#/core/customer';
import { makeGate } from '#/core/gate';
import { linkHolders } from '#/core/holders/createHolder';
import { axiosAtgGateway } from '#/core/http/clients';
import { plugIn } from '#/core/ports';
import { openBackDoor } from '#/core/store/backDoor';
import { keys } from '../../../sandbox/keys';
import { services } from '../../../sandbox/server';
import { changeAccount } from '../account/accountEdit';
import { resetSession, setSessions, useCustomer } from '../customer';
import { LoginCredentialStore } from '../storage/accessors';
import { AtgCookiesStore } from '../storage/cookieJar';
import { expectCredentials, successorOf } from './credentials';
import { atgFetchGuestSession } from './guestSession';
import { holdSession, isLoginInProgress } from './loginGate';
import { promiseXHRPost } from './plainPost';
import { sessionPort } from './sessionPort';
import { handleSignInEvent, sendSignInRequest } from './signIn';

jest.mock('./plainPost', () => ({ ...jest.requireActual('./plainPost'), promiseXHRPost: jest.fn() }));
// A pause never ends here: in a race against one, only the other side can win, and code that waits
// for nothing but a pause would hang.
jest.mock('#/core/pause', () => ({ pause: () => new Promise(() => {}) }));

const sandbox = services();

async function toSandbox(url: string, headers: Record<string, string>, body: string, travelMs: number) {
  await sleep(travelMs);
  const path = new URL(url).pathname;
  // Spread first, so that the sandbox's key replaces the one the app has sent.
  const withKey = { ...headers, 'Ocp-Apim-Subscription-Key': keys.gatewaySubscription };
  const reply = await sandbox.inject({ method: 'POST', url: path, headers: withKey, payload: body });
  await sleep(travelMs);
  return reply;
}

beforeAll(() => {
  linkHolders();
  openBackDoor({ getState: jest.fn(), dispatch: jest.fn() });
  plugIn({
    session: sessionPort,
    navigation: { navigate() {}, openLink() {}, leaveCheckout: () => false, getPublicIpAddress: () => '192.0.2.1' },
  });
  jest.mocked(promiseXHRPost).mockImplementation(async ({ url, headers, body }) => {
    const { statusCode, payload } = await toSandbox(url, headers, body, 5);
    // A refusal resolves with ok false, as the callers expect; a rejection stands for a server
    // that can't be reached.
    return { ok: statusCode === 200, status: statusCode, data: payload, headers: {} };
  });
  // Slower than the sign-in, which could overtake what is under way.
  axiosAtgGateway.defaults.adapter = async (config) => {
    const sent = config.headers.toJSON() as Record<string, string>;
    const reply = await toSandbox(`${config.baseURL}${config.url}`, sent, config.data, 30);
    const headers = { appmetadata: String(reply.headers.appmetadata ?? '') };
    const response = { status: reply.statusCode, statusText: '', data: reply.json(), headers, config };
    // Axios leaves it to the adapter to reject by status, so this one has to throw, with the
    // response attached, for the app to see a refusal.
    if (reply.statusCode === 200) return response;
    throw new AxiosError('Refused', undefined, config, undefined, response);
  };
});
beforeEach(async () => {
  await sandbox.inject({ method: 'POST', url: '/__control/reset' });
  await AtgCookiesStore.clear();
  resetSession();
  // resetSession keeps a guest's session. Left in place, it could be handed back by
  // atgFetchGuestSession without a call, although the sandbox has been reset.
  setSessions({ guestUserLoginSession: undefined });
  await atgFetchGuestSession();
});
afterAll(() => sandbox.close());

const letTokensLast = (lifetimeSeconds: number) =>
  sandbox.inject({ method: 'POST', url: '/__control/tokens', payload: { lifetimeSeconds } });

const ada = { username: 'reader@example.com', password: 'Passw0rd1' };
const signIn = () => handleSignInEvent(ada);
const buy = () => addItemToCart({ catalogRefIds: '9780000120403', quantity: 1, productId: 'prd9780000120403' });
const countItems = async () => (await getOrderDetails()).data?.order?.commerceItemCount;

test('what a guest buys just before they sign in comes along', async () => {
  const buying = buy();
  // The purchase needs 30 ms to reach the sandbox, so after 10 ms it is on its way and unanswered
  // when the sign-in begins.
  await sleep(10);
  await Promise.all([buying, signIn()]);
  expect(await countItems()).toBe(1);
});

test('what they buy while they sign in goes to the customer', async () => {
  const signingIn = signIn();
  // Buying any earlier would test a purchase before the sign-in, not one during it.
  while (!isLoginInProgress()) await sleep(1);
  await Promise.all([buy(), signingIn]);
  expect(await countItems()).toBe(1);
});

test("a guest's first purchase outlasts a new session that is asked for meanwhile", async () => {
  const buying = buy();
  await sleep(10);
  await Promise.all([buying, atgFetchGuestSession(false)]);
  expect(await countItems()).toBe(1);
});

test("a customer's call that nobody has answered doesn't hold up the next one's sign-in", async () => {
  // Nothing in this test gives the hold back, so the sign-in below depends on forgetCustomer to
  // get past it.
  await holdSession(true);
  forgetCustomer();
  await signIn();
  expect(useCustomer.getState().user.loggedIn).toBe(true);
});

test('a request whose session is refused lets the next session come', async () => {
  // With a lifetime of -1 second the guest's token has expired as soon as it is issued. The
  // lifetime is raised to 60 before the purchase, so that a token fetched after the refusal is
  // accepted.
  await letTokensLast(-1);
  await atgFetchGuestSession(false);
  await letTokensLast(60);
  expect(await buy()).toMatchObject({ ok: true });
  expect(await countItems()).toBe(1);
});

const newPassword = {
  changePassword: true,
  currentPassword: ada.password,
  password: 'Analytical1',
  confirmPassword: 'Analytical1',
};
const newEmail = { changeEmail: true, email: 'ada@example.com', confirmEmail: 'ada@example.com' };

describe.each([
  ['password', newPassword, { ...ada, password: 'Analytical1' }],
  ['e-mail address', newEmail, { ...ada, username: 'ada@example.com' }],
])('a customer who is signed in again while they change their %s', (_, changes, changed) => {
  const refusedSignIns = async () => {
    const replies = await Promise.all(jest.mocked(promiseXHRPost).mock.results.map(({ value }) => value));
    return replies.filter(({ ok }) => !ok).length;
  };

  beforeEach(async () => {
    await signIn();
    // Forgets the recorded calls but keeps the implementation, so refusedSignIns counts from after
    // this first sign-in.
    jest.mocked(promiseXHRPost).mockClear();
  });

  test('is signed in with what then holds', async () => {
    const changing = changeAccount(changes);
    await sleep(10);
    // The change is still travelling, and the sign-in is asked for with the old credentials, which
    // stop being valid once the change arrives.
    expect(await sendSignInRequest(ada)).toMatchObject({ success: true });
    expect(await changing).toMatchObject({ kind: 'done' });
    expect(await LoginCredentialStore.get()).toEqual(changed);
    // Zero shows that the old credentials weren't tried after the change had taken effect.
    expect(await refusedSignIns()).toBe(0);
  });

  test('stays signed in although nobody hears what has become of the change', async () => {
    const { adapter } = axiosAtgGateway.defaults;
    const post = jest.mocked(promiseXHRPost).getMockImplementation();
    axiosAtgGateway.defaults.adapter = async (config) => {
      // The sandbox carries out the change; only its reply is lost.
      await (adapter as AxiosAdapter)(config);
      throw new AxiosError('Network Error', undefined, config);
    };
    // Sign-ins fail as well, so the app can't find out by trying which credentials hold, and the
    // outcome stays unknown.
    jest.mocked(promiseXHRPost).mockRejectedValue(new Error('Unable to reach server'));
    expect(await changeAccount(changes)).toMatchObject({ kind: 'unknown' });
    axiosAtgGateway.defaults.adapter = adapter;
    jest.mocked(promiseXHRPost).mockImplementation(post);
    // The old credentials are passed although the sandbox now accepts only the new ones: success
    // depends on the change that was noted before it was sent.
    expect(await sendSignInRequest(ada)).toMatchObject({ success: true });
    expect(await LoginCredentialStore.get()).toEqual(changed);
  });
});

test('a late reply to a change of password leaves the next customer’s sign-in alone', async () => {
  await signIn();
  const { adapter } = axiosAtgGateway.defaults;
  const lateReply = makeGate();
  lateReply.close();
  axiosAtgGateway.defaults.adapter = async (config) => {
    const reply = await (adapter as AxiosAdapter)(config);
    // By now the password has been changed in the sandbox; only the news of it is held back.
    await lateReply.waitUntilOpen();
    return reply;
  };
  const changing = changeAccount(newPassword);
  await sleep(10);
  // The change is already inside the slow adapter, so only later calls get the usual one.
  axiosAtgGateway.defaults.adapter = adapter;
  forgetCustomer();
  const next = { ...ada, username: 'member@example.com' };
  await handleSignInEvent(next);
  lateReply.open();
  expect(await changing).toMatchObject({ kind: 'dropped' });
  // Leaves time for a late write to show. Applied to the next customer's record, the change would
  // turn their password into 'Analytical1'.
  await sleep(100);
  expect(await LoginCredentialStore.get()).toEqual(next);
});

test('nobody is signed in with what the service has refused, but with what may have been changed before', async () => {
  await signIn();
  const mayHold = { ...ada, password: 'Analytical1' };
  // Notes a change whose outcome stays open: the function that would take the note back is not
  // called.
  await expectCredentials(mayHold);
  expect(await changeAccount({ ...newPassword, currentPassword: 'Engine1843', password: 'Difference1' })).toMatchObject(
    { kind: 'refused' },
  );
  // The refusal takes back only its own note and restores the one before it, so ada still leads to
  // 'Analytical1', not to 'Difference1' or to nothing.
  expect(successorOf(ada)).toEqual(mayHold);
});

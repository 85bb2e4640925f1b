/*
 * Runs the real session code against a sandbox backend inside the test process. The last step out
 * of the phone is replaced: promiseXHRPost hands its post to the sandbox and notes it in `sent`,
 * which tells the tests what was sent and in which order. Storage, memory, sandbox and `sent` are
 * shared by the tests, so the outer beforeEach puts them back each time. Tests of overlapping work
 * start a promise without awaiting it and watch the login gate to learn when it is under way.
 */
import { setTimeout as pause } from 'node:timers/promises';
import * as phone from 'expo-secure-store';
import { onCustomerLeaving } from '#/core/customer';
import { linkHolders } from '#/core/holders/createHolder';
import { useFormContext } from '#/core/holders/forms';
import { plugIn } from '#/core/ports';
import { openBackDoor } from '#/core/store/backDoor';
import { startPersisting } from '#/core/store/persistor';
import { crashReporter } from '#/platform/crashReporter';
import { restartApp } from '#/platform/restartApp';
import { secureStore } from '#/platform/secureStore';
import { clearWebCookies } from '#/platform/webCookies';
import { services } from '../../../sandbox/server';
import { resetSession, setSessions, useCustomer } from '../customer';
import { AtgPidSession, AtgUserIdSession, AtgUserSession, KEYS, LoginCredentialStore } from '../storage/accessors';
import { AtgCookiesStore } from '../storage/cookieJar';
import { secrets } from '../storage/secrets';
import { beginFirstSession, openGuestSessionAtLaunch } from './firstSession';
import { atgFetchGuestSession } from './guestSession';
import { prepareHandshake } from './handshake';
import { isLoginInProgress, waitIfLoginInProgress } from './loginGate';
import { promiseXHRPost } from './plainPost';
import { handleSignInEvent, isNewPasswordRight, loginAnewOrRestoreLogin, sendSignInRequest } from './signIn';
import { logoutUser } from './signOut';
import { forgetUnkeptCustomer } from './storedSession';

// The rest of the module stays real, above all abandonPosts and watchAbandonment, on which signing
// out and the second try depend.
jest.mock('./plainPost', () => ({ ...jest.requireActual('./plainPost'), promiseXHRPost: jest.fn() }));

jest.mock('../profileBackend', () => ({ ...jest.requireActual('../profileBackend'), nodeLogout: jest.fn() }));
jest.mock('#/platform/restartApp', () => ({ restartApp: jest.fn(async () => {}) }));
jest.mock('#/platform/webCookies', () => ({ clearWebCookies: jest.fn(async () => {}) }));
// The app's own waits end at once, such as the 250 ms in nukeState. The tests' `pause` comes from
// Node under another name and really waits.
jest.mock('#/core/pause', () => ({ pause: async () => {} }));
jest.mock('#/navigation/service', () => ({ reset: jest.fn(), navigate: jest.fn() }));

/**
 * The sandbox knows Ada as customer 1001 and Miles as 1002. The tests below tell by these numbers
 * whose session is stored.
 */
const ada = { username: 'reader@example.com', password: 'Passw0rd1' };
const miles = { username: 'member@example.com', password: 'Passw0rd1' };
const mistyped = { ...ada, password: 'Passw0rd2' };

const sandbox = services();
const getState = jest.fn();
const dispatch = jest.fn();

/** What left the phone, by the last part of its address. */
const sent: { call: string; text: string }[] = [];
const callsSent = () => sent.map(({ call }) => call);

/** Sends to the sandbox, after a pause in which other things can happen. */
const viaSandbox: typeof promiseXHRPost = async ({ url, headers, body }) => {
  // Noted before the pause, so a call shows up here while its reply is still to come. An address
  // that ends in "/v3/profiles/login" is kept as "login". The text holds headers and body, so that
  // a test can search it for what must not go out.
  sent.push({ call: url.split('/').at(-1) ?? '', text: JSON.stringify({ headers, body }) });
  await pause(10);
  const reply = await sandbox.inject({ method: 'POST', url: new URL(url).pathname, headers, payload: body });
  return { ok: reply.statusCode < 300, status: reply.statusCode, data: reply.payload, headers: {} };
};

/**
 * Fails with the same message as the real post. It adds nothing to `sent`, so calls that end here
 * are counted on the mock instead.
 */
const unreachable = async () => {
  throw new Error('Unable to reach server');
};

/** Settles when the backend has answered the first call. */
async function firstReply() {
  // The caller's work may reach its first post only some turns later, so there is no result to
  // await until something has been sent.
  while (sent.length === 0) await pause(1);
  await jest.mocked(promiseXHRPost).mock.results[0]?.value;
}

/** Nobody ever answers it. */
class SilentRequest {
  open() {}
  setRequestHeader() {}
  send() {}
  abort() {}
}

beforeAll(() => {
  linkHolders();
  openBackDoor({ getState, dispatch });
  plugIn({
    navigation: { navigate() {}, openLink() {}, leaveCheckout: () => false, getPublicIpAddress: () => '192.0.2.1' },
  });
});
beforeEach(async () => {
  await sandbox.inject({ method: 'POST', url: '/__control/reset' });
  // mockReset also drops the recorded calls and any one-time replies that the test before has left
  // over; firstReply relies on the first result being this test's own.
  jest.mocked(promiseXHRPost).mockReset().mockImplementation(viaSandbox);
  for (const key of Object.values(KEYS)) await secrets.remove(key);
  await AtgCookiesStore.clear();
  resetSession();
  setSessions({ guestUserLoginSession: undefined });
  // Emptied in place, because viaSandbox and callsSent go on using this same array.
  sent.length = 0;
});
afterAll(() => sandbox.close());

/** Whom the gateway takes the holder of the stored token for. */
const tokenOwner = async () => {
  // The middle part of the token carries the claims as base64url JSON, and `sub` is the customer's
  // number. Without a stored token `claims` stays an empty string and is returned as it is, so ''
  // stands for nobody in the expectations below.
  const [, claims = ''] = (await AtgUserSession.get())?.split('.') ?? [];
  return claims && JSON.parse(Buffer.from(claims, 'base64url').toString()).sub;
};

test('a sign-in opens the session everywhere, and the password never leaves the phone in clear', async () => {
  const result = await handleSignInEvent(ada);

  expect(result.loggedInPayload).toMatchObject({ atg: { atgAccount: { firstName: 'Ada', atgUserId: '1001' } } });
  expect(useCustomer.getState()).toMatchObject({
    isAuthenticated: true,
    user: { loggedIn: true, pId: '1001' },
    atgProfile: { email: ada.username },
    marketingOptedIn: true,
  });
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: 'USER__SESSION_ESTABLISHED' }));
  expect([await AtgPidSession.get(), await AtgUserIdSession.get(), await tokenOwner()]).toEqual([
    '1001',
    '1001',
    '1001',
  ]);
  expect(await AtgCookiesStore.get()).toContain('USER_FIRST_NAME=Ada');
  expect(await LoginCredentialStore.get()).toEqual(ada);

  expect(callsSent()).toEqual(['handshake', 'login']);
  // The sign-in passes the e-mail address as a header, outside the sealed body, so only the
  // password is looked for.
  expect(JSON.stringify(sent)).not.toContain(ada.password);
  expect(JSON.stringify(crashReporter.records)).not.toContain(ada.password);
});

test('a wrong password is refused on the form, keeps nothing, and leaves the guest their session', async () => {
  await atgFetchGuestSession();
  const guest = await tokenOwner();

  await expect(handleSignInEvent(mistyped)).rejects.toMatchObject({ message: 'DID NOT LOGIN', isUnanswered: false });

  expect(await LoginCredentialStore.get()).toBeNull();
  // A guest counts as authenticated too: `isAuthenticated` tells that there is a session,
  // `user.loggedIn` that it is a customer's.
  expect(useCustomer.getState()).toMatchObject({ isAuthenticated: true, user: { loggedIn: false, pId: guest } });
  expect(await tokenOwner()).toBe(guest);
  // `server_login` is the value of SERVER_LOGIN, the form that holds the server's words apart from
  // the field errors of the sign-in form.
  expect(useFormContext.getState().formErrors.server_login?.errorMessage).toEqual([
    {
      formFieldId: 'loginError',
      error: 'Your email and password combination does not match our records. Please try again.',
    },
  ]);
});

// The last column counts the farewells. The kept state belongs to 1001, so Ada's sign-in says
// none, while that of Miles, 1002, says one.
test.each([
  ['stays for that customer', ada, 0],
  ['goes with the sign-in of another one', miles, 1],
])('what a phone has kept that gives no answer at the start %s', async (_, credentials, farewells) => {
  await startPersisting({ getSlices: () => ({}), restore() {}, subscribe() {} });
  getState.mockReturnValueOnce({ atg: { session: { loggedIn: true, pId: '1001' } } });
  // Fails a single read, as a locked phone would. Later reads work again, so the sign-in below
  // meets a storage that answers.
  jest.spyOn(secrets, 'get').mockRejectedValueOnce(new Error('Locked'));
  await forgetUnkeptCustomer();
  // Listens only from here on, so a farewell during forgetUnkeptCustomer would not be counted.
  const leave = jest.fn();
  const stop = onCustomerLeaving(leave);
  await handleSignInEvent(credentials);
  stop();
  expect(leave).toHaveBeenCalledTimes(farewells);
});

describe("when somebody types credentials on a phone with another customer's session", () => {
  beforeEach(async () => {
    // resetSession empties only the memory. Ada's credentials, token and cookies are still stored,
    // and that is the state these tests start from.
    await handleSignInEvent(ada);
    // The app has been started anew without network, so that nobody is signed in yet.
    resetSession();
    sent.length = 0;
  });

  test('none of it goes along', async () => {
    // Ada's sign-in in the beforeEach may have cleared them as well, and that call must not count.
    jest.mocked(clearWebCookies).mockClear();
    await handleSignInEvent(miles);
    expect(clearWebCookies).toHaveBeenCalled();
    expect(JSON.stringify(sent)).not.toMatch(/1001|Ada/);
    expect(await AtgCookiesStore.get()).not.toContain('Ada');
  });

  test('none of it outlives a refusal, for a guest to find', async () => {
    await expect(handleSignInEvent({ ...miles, password: 'Passw0rd2' })).rejects.toThrow('DID NOT LOGIN');
    // Ada's stored session is gone although it was Miles who was refused. The next test shows the
    // opposite case: without an answer, her credentials stay.
    expect([await tokenOwner(), await AtgCookiesStore.get(), await LoginCredentialStore.get()]).toEqual([
      '',
      null,
      null,
    ]);
  });

  test('the other customer can still be signed in again when nobody answers', async () => {
    jest.mocked(promiseXHRPost).mockImplementation(unreachable);
    await expect(handleSignInEvent(miles)).rejects.toMatchObject({ isUnanswered: true });
    expect(await LoginCredentialStore.get()).toEqual(ada);
  });

  test('nobody can when the backend wants the device to forget everything', async () => {
    jest.mocked(promiseXHRPost).mockImplementation(async (post) => {
      // The handshake still has to succeed, since a sign-in without a pass phrase is never sent
      // and the 403 would not be met.
      if (!post.url.endsWith('/login')) return viaSandbox(post);
      return { ok: false, status: 403, data: 'Access Denied', headers: {} };
    });
    await expect(handleSignInEvent(miles)).rejects.toMatchObject({ isUnanswered: false });
    expect(await LoginCredentialStore.get()).toBeNull();
    // The mocked restart returns and the test goes on, so the storage can be looked at after
    // nukeState has emptied it.
    expect(restartApp).toHaveBeenCalled();
  });
});

describe('when sessions are opened at the same time', () => {
  test("a sign-in waits for the guest's session, and is checked all the same", async () => {
    // Not awaited, so that the sign-in finds the gate closed. A guest session is no outcome that a
    // sign-in may take over, so the wrong password still has to be judged by the backend.
    const guestSession = atgFetchGuestSession(false);
    await expect(handleSignInEvent(mistyped)).rejects.toThrow('DID NOT LOGIN');
    expect(await guestSession).toMatchObject({ succes: true });
    expect(await LoginCredentialStore.get()).toBeNull();
  });

  test("a guest's renewal that waited for a sign-in leaves the customer's session alone", async () => {
    const signingIn = handleSignInEvent(ada);
    // Only once the gate is closed do the renewals really have something to wait for.
    while (!isLoginInProgress()) await pause(1);
    const renewals = [atgFetchGuestSession(false), atgFetchGuestSession(false)];
    await signingIn;
    // `succes` with a null result means that there was nothing to do: the waiting renewals found a
    // customer's session and opened none of their own.
    expect(await Promise.all(renewals)).toEqual([1, 2].map(() => ({ succes: true, result: null })));
    expect(await tokenOwner()).toBe('1001');
    expect(callsSent()).not.toContain('generateToken');
  });

  test("several guests' renewals are one, and whoever enters as a guest then keeps its session", async () => {
    const [first, second, entered] = await Promise.all([
      atgFetchGuestSession(false),
      atgFetchGuestSession(false),
      atgFetchGuestSession(),
    ]);
    // The first call closes the gate and sends the request. The other two wait and then take its
    // outcome from the gate's last change, even the one without `false`, which enters as a guest
    // instead of renewing.
    expect([second, entered]).toEqual([first, first]);
    expect(callsSent()).toEqual(['generateToken']);
  });

  test.each([
    ['accepted', ada, true],
    ['refused', mistyped, false],
  ])('all who renew one customer share the sign-in that is %s', async (_, credentials, success) => {
    await LoginCredentialStore.set(credentials);
    const results = await Promise.all([1, 2, 3].map(() => loginAnewOrRestoreLogin(credentials)));
    expect(results.map((result) => result.success)).toEqual([success, success, success]);
    // Three renewals, but one handshake and one login. For the refused case this needs the work
    // under the gate to return the refusal: after a raised error the last change is null, and each
    // one waiting would sign in for itself.
    expect(callsSent()).toEqual(['handshake', 'login']);
  });

  test('two customers sign in one after the other, and the later one stays', async () => {
    await Promise.all([handleSignInEvent(ada), handleSignInEvent(miles)]);
    // Miles must not take over Ada's outcome, so he sends a login of his own. It needs a second
    // handshake, because a pass phrase serves one sign-in.
    expect(callsSent()).toEqual(['handshake', 'login', 'handshake', 'login']);
    expect(useCustomer.getState().atgProfile?.firstName).toBe('Miles');
    expect(await tokenOwner()).toBe('1002');
    expect(await LoginCredentialStore.get()).toEqual(miles);
  });

  test.each([
    ['somebody else signs in', () => handleSignInEvent(miles), '1002'],
    ['the customer signs out', logoutUser, ''],
  ])('a renewal that waited while %s is given up', async (_, change, owner) => {
    await handleSignInEvent(ada);
    const { remove } = secureStore;
    // Each removal takes 5 ms longer, which keeps the gate closed long enough for the renewal to
    // arrive while the change is still running. The original is taken out first, or the
    // replacement would call itself.
    jest.spyOn(secureStore, 'remove').mockImplementation(async (key) => {
      await pause(5);
      return remove(key);
    });
    const changing = change();
    while (!isLoginInProgress()) await pause(1);
    // Giving up looks like a sign-in that nobody answered, not like a refused one, so the
    // credentials are not taken for wrong.
    expect(await loginAnewOrRestoreLogin(ada)).toEqual({ success: false, isUnanswered: true });
    await changing;
    jest.mocked(secureStore.remove).mockRestore();
    expect(await tokenOwner()).toBe(owner);
  });

  test('requests that waited find the new session complete', async () => {
    const signingIn = handleSignInEvent(ada);
    while (!isLoginInProgress()) await pause(1);
    // Waits for the gate alone, as a request does, and leaves `signingIn` for the end. Anything
    // that the sign-in stored only after opening the gate would be missing in the checks that
    // follow.
    await waitIfLoginInProgress();
    expect(useCustomer.getState().isAuthenticated).toBe(true);
    expect(await tokenOwner()).toBe('1001');
    expect(await AtgCookiesStore.get()).toContain('DYN_USER_ID=1001');
    await signingIn;
  });

  test('a sign-in from elsewhere gives way at once', async () => {
    const guestSession = atgFetchGuestSession();
    // Undefined is no failure here. handle401EventForSignedInUser, for one, goes on to its retry
    // after it.
    expect(await sendSignInRequest(ada)).toBeUndefined();
    // Let it finish within this test, or it would write its session into the next one.
    await guestSession;
  });
});

describe('when the backend is away', () => {
  test('all who renew a guest learn it together, after a second try', async () => {
    jest.mocked(promiseXHRPost).mockImplementation(unreachable);
    const renewals = await Promise.all([1, 2, 3].map(() => atgFetchGuestSession(false)));
    expect(renewals.map(({ succes }) => succes)).toEqual([false, false, false]);
    // The two calls are the first try and the second try of one shared request. Three separate
    // renewals would have made six.
    expect(promiseXHRPost).toHaveBeenCalledTimes(2);
  });

  test('nothing stored is lost, and the gate opens', async () => {
    await handleSignInEvent(ada);
    jest.mocked(promiseXHRPost).mockImplementation(unreachable);
    await expect(sendSignInRequest(ada)).rejects.toMatchObject({ isUnanswered: true });
    // No reply can have led to this `succes`, as nobody answers any more: the renewal leaves the
    // customer's stored session as it is.
    expect(await atgFetchGuestSession(false)).toMatchObject({ succes: true, result: null });
    expect(isLoginInProgress()).toBe(false);
    expect(await LoginCredentialStore.get()).toEqual(ada);
    expect(await tokenOwner()).toBe('1001');
  });

  test('a sign-in without a handshake is not sent', async () => {
    // One failure for each try of the handshake. A third call would go to the sandbox and be
    // noted, so the empty `sent` proves that no login followed.
    jest.mocked(promiseXHRPost).mockImplementationOnce(unreachable).mockImplementationOnce(unreachable);
    await expect(handleSignInEvent(ada)).rejects.toMatchObject({ isUnanswered: true });
    expect(sent).toEqual([]);
  });
});

describe('while the app learns whether it may run', () => {
  test("a guest's session is begun, and the launch takes it over once", async () => {
    beginFirstSession();
    const { result } = await openGuestSessionAtLaunch();
    expect(useCustomer.getState().user.pId).toBe(result?.atg.pId);
    expect(callsSent()).toEqual(['generateToken']);
    await openGuestSessionAtLaunch();
    // The session begun early is handed out once. The second launch finds none waiting and asks
    // for a new one.
    expect(callsSent()).toEqual(['generateToken', 'generateToken']);
  });

  test('a refusal costs nothing: the launch asks again', async () => {
    const refusal = { ok: false, status: 400, data: 'Access denied', headers: {} };
    // Only the first call is refused; the next one reaches the sandbox again.
    jest.mocked(promiseXHRPost).mockResolvedValueOnce(refusal);
    beginFirstSession();
    expect(await openGuestSessionAtLaunch()).toMatchObject({ succes: true });
  });

  test('a customer has the handshake behind them, and no more', async () => {
    await LoginCredentialStore.set(ada);
    beginFirstSession();
    await firstReply();
    expect(callsSent()).toEqual(['handshake']);
    await sendSignInRequest(ada);
    await sendSignInRequest(ada);
    // The first sign-in uses up the pass phrase that was fetched ahead. The second one has to ask
    // for its own.
    expect(callsSent()).toEqual(['handshake', 'login', 'handshake', 'login']);
  });
});

test('a pass phrase that the backend has forgotten since the start costs the customer nothing', async () => {
  await LoginCredentialStore.set(ada);
  beginFirstSession();
  await firstReply();
  // The reset makes the backend forget the pass phrase it has just given out, while the phone
  // still holds it.
  await sandbox.inject({ method: 'POST', url: '/__control/reset' });
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  expect(await sendSignInRequest(ada)).toMatchObject({ success: true });
  // The first login can't be opened and comes back without a reason for the customer, so
  // withPassPhrase fetches another phrase and sends it again.
  expect(callsSent()).toEqual(['handshake', 'login', 'handshake', 'login']);
});

test('a refusal with a reason has read the credentials: they are not sent twice, or the account would be locked', async () => {
  prepareHandshake();
  await firstReply();
  const refusal = { ok: false, status: 400, data: '{"response":{"friendlyError":"No."}}', headers: {} };
  // The handshake has already been answered by the sandbox, so this refusal meets the login and
  // whatever might follow it.
  jest.mocked(promiseXHRPost).mockResolvedValue(refusal);
  await expect(handleSignInEvent(mistyped)).rejects.toMatchObject({ isUnanswered: false });
  // One handshake and one login. The `friendlyError` in the reply keeps isUnread from asking for
  // another try.
  expect(promiseXHRPost).toHaveBeenCalledTimes(2);
});

test('only a sign-in can tell whether a password is a new one by now', async () => {
  await handleSignInEvent(ada);
  expect(await isNewPasswordRight(mistyped.password)).toBe(false);
  expect(await isNewPasswordRight(ada.password)).toBe(true);
  jest.mocked(promiseXHRPost).mockImplementation(unreachable);
  // Undefined means that nobody could tell, which a caller must keep apart from false, a password
  // judged to be wrong.
  expect(await isNewPasswordRight(ada.password)).toBeUndefined();
  expect(await LoginCredentialStore.get()).toEqual(ada);
});

test('nothing of a customer is left on the device for whoever enters as a guest', async () => {
  await handleSignInEvent(ada);
  jest.mocked(clearWebCookies).mockClear();
  // Called without `false`, this enters as a guest and drops the customer. A renewal would have
  // left the stored session alone.
  await atgFetchGuestSession();
  expect(clearWebCookies).toHaveBeenCalled();
  expect(useCustomer.getState().user.loggedIn).toBe(false);
  expect([await LoginCredentialStore.get(), await AtgUserIdSession.get(), await AtgCookiesStore.get()]).toEqual([
    null,
    null,
    null,
  ]);
});

test('signing out abandons a renewal that nobody answers', async () => {
  await handleSignInEvent(ada);
  // The mock was spread from this same actual module, so the real post registers itself in the
  // very set of running posts that abandonPosts ends.
  const { promiseXHRPost: post } = jest.requireActual<typeof import('./plainPost')>('./plainPost');
  jest.mocked(promiseXHRPost).mockImplementation(post);
  global.XMLHttpRequest = SilentRequest as unknown as typeof XMLHttpRequest;
  const renewal = loginAnewOrRestoreLogin(ada);
  while (!isLoginInProgress()) await pause(1);
  // The renewal holds the gate and gets no reply, so without abandoning its post the sign-out
  // would have to wait for the time limit.
  await logoutUser();
  expect(await renewal).toEqual({ success: false, isUnanswered: true });
  expect(useCustomer.getState().user.loggedIn).toBe(false);
  expect(await LoginCredentialStore.get()).toBeNull();
});

test('on a phone that refuses to store anything, the customer is in, and nothing older comes back', async () => {
  await handleSignInEvent(miles);
  const write = jest.mocked(phone.setItemAsync);
  const inOrder = write.getMockImplementation();
  // From here on every write to the phone fails, while what Miles's sign-in has written is still
  // there.
  write.mockRejectedValue(new Error('The keystore is broken'));
  await handleSignInEvent(ada);
  await AtgCookiesStore.set([]);
  // Real time for writes that are still under way to fail. One that came after the next line would
  // succeed and fill a key that has to be empty.
  await pause(150);
  write.mockImplementation(inOrder);
  // Two places are read. The app's own stores still give Ada's session although nothing could be
  // written, whereas the phone beneath them holds nothing, so a restart can't bring Miles back.
  expect([await LoginCredentialStore.get(), await tokenOwner()]).toEqual([ada, '1001']);
  expect(await Promise.all(Object.values(KEYS).map(secureStore.get))).toEqual(Object.values(KEYS).map(() => null));
});

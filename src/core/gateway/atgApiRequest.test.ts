/*
 * Checks how calls to the commerce gateway are queued, which session they go with, and what
 * happens when that session or the customer is gone. `plugInPhone` supplies a fake phone whose
 * token, credentials and session functions a test can replace, and `answerRequests` records what
 * reaches a client and answers it. The order of the recorded addresses is therefore the order in
 * which the queue let calls out. Most tests go through `call`, a POST with the given options.
 */
import { forgetCustomer } from '#/core/customer';
import { NeverSent } from '#/core/http/apiResponse';
import {
  axiosAtgGateway,
  axiosBopisAtgGateway,
  noAuthAxiosAtgGateway,
  unversionedAxiosAtgGateway,
} from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { atgApiRequest, atgBopisApiRequest, inOneTurn } from './atgApiRequest';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outside variables whose names
 * begin with "mock". This one is read inside a function, so it has its value by the time it is
 * needed.
 */
const mockClearCartData = jest.fn();
jest.mock('#/core/holders/accessors', () => ({
  getCustomer: () => undefined,
  getCartInfo: () => ({ clearCartData: mockClearCartData }),
}));

const success = { data: { response: { success: true } } };
const call = (endpoint: string, options = {}) => atgApiRequest({ method: 'POST', endpoint, ...options });
const HOUR = 3_600_000;
/**
 * A token has three parts joined by dots, and the middle one is JSON in base64. `iat` and `exp`
 * are in seconds, hence the division by 1000. The other two parts are mere filler.
 */
const tokenFor = (start: number, end: number) =>
  `head.${btoa(JSON.stringify({ iat: start / 1000, exp: end / 1000 }))}.signature`;
/** It came a minute ago. */
const tokenUntil = (time: number) => tokenFor(Date.now() - 60_000, time);
/**
 * Waits on a real timer, so it would hang under fake ones.
 */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 10));

test('calls go out one at a time, in their order; pickup calls pass them', async () => {
  plugInPhone();
  const finish: (() => void)[] = [];
  // Each request stays unanswered until the test calls its entry in `finish`.
  const requests = answerRequests(axiosAtgGateway, () => new Promise((resolve) => finish.push(() => resolve(success))));
  const pickup = answerRequests(axiosBopisAtgGateway, () => ({ data: { item: {} } }));

  const first = call('/first');
  const second = call('/second');
  expect(await atgBopisApiRequest({ method: 'POST', endpoint: '/inventory/lookup/item' })).toMatchObject({ ok: true });
  expect(pickup).toHaveLength(1);
  // The pickup call has already been answered while `/first` is still under way, and `/second` has
  // not left.
  expect(requests.map(({ url }) => url)).toEqual(['/first']);

  finish.shift()?.();
  expect(await first).toMatchObject({ ok: true });
  // The next call need not have left yet at the moment when the former one's reply arrives.
  await nextTurn();
  expect(requests.map(({ url }) => url)).toEqual(['/first', '/second']);
  finish.shift()?.();
  await second;
});

// `/product` is asked for last of the first three and still leaves first, so the choice falls
// after all three are queued. `/memberships/getMSS` and the recommendations name nobody who waits,
// yet they go later than `/add`, which names nobody either: for them the endpoint decides.
test('calls go out by who waits for them, and nobody waits longer than for the one under way', async () => {
  plugInPhone();
  const requests = answerRequests(axiosAtgGateway, () => success);
  const badge = call('/badge', { awaitedBy: 'nobody' });
  const carousel = call('/product-details/getRecommendedProducts');
  const parts = () => [
    call('/cards', { awaitedBy: 'home' }),
    call('/memberships/getMSS'),
    call('/formats', { awaitedBy: 'page' }),
    call('/add'),
  ];
  // These four are made when `/product` has been answered. The badge and the carousel have waited
  // longer and are passed all the same.
  await call('/product').then(() => Promise.all(parts()));
  await Promise.all([badge, carousel]);
  expect(requests.map(({ url }) => url)).toEqual([
    '/product',
    '/add',
    '/formats',
    '/memberships/getMSS',
    '/cards',
    '/badge',
    '/product-details/getRecommendedProducts',
  ]);
});

test('the next call of a press goes before what the page still lacks', async () => {
  plugInPhone();
  const requests = answerRequests(axiosAtgGateway, () => success);
  const press = async () => {
    // The extra `then` and `await` put several promise steps between the reply and `/add`. The
    // queue must not use that gap to let `/formats` out.
    const { ok } = await call('/lists').then(async (reply) => reply);
    await Promise.resolve(ok);
    await call('/add');
  };
  await Promise.all([press(), call('/formats', { awaitedBy: 'page' })]);
  expect(requests.map(({ url }) => url)).toEqual(['/lists', '/add', '/formats']);
});

// `/formats` is held back until the timers run, whereas the calls of the customer, `/order` after
// the reply to `/look` included, get through without any timer.
test('what the customer waits for goes on when they have left the app, and the phone runs no timers', async () => {
  plugInPhone();
  const requests = answerRequests(axiosAtgGateway, () => success);
  jest.useFakeTimers();
  await call('/product');
  const formats = call('/formats', { awaitedBy: 'page' });
  await Promise.all([call('/look').then(() => call('/order')), call('/add')]);
  expect(requests.map(({ url }) => url)).toEqual(['/product', '/look', '/add', '/order']);
  jest.runAllTimers();
  // Real timers must be back before the reply is awaited, as it may need them.
  jest.useRealTimers();
  expect(await formats).toMatchObject({ ok: true });
});

// Both waits take 30 ms, but leave is given for 10 ms. `mayLeave` must therefore be asked again
// after the wait, or the order would still go out. The token is null so that the call needs a
// session at all.
test.each(['waitIfAppLaunchInProgress', 'atgFetchGuestSession'] as const)(
  'a call never leaves that has waited too long for %s',
  async (name) => {
    const { phone } = plugInPhone({
      [name]: async () => {
        await new Promise((resolve) => setTimeout(resolve, 30));
        phone.token = tokenUntil(Date.now() + 60_000);
      },
    });
    phone.token = null;
    const requests = answerRequests(axiosAtgGateway, () => success);
    const soon = Date.now() + 10;
    await expect(call('/order', { mayLeave: () => Date.now() < soon })).rejects.toThrow(NeverSent);
    expect(requests).toEqual([]);
    // By now the token is good for a minute, and this call goes through.
    expect(await call('/order', { mayLeave: () => true })).toMatchObject({ ok: true });
  },
);

// `/add` is asked for while the turn is under way and has to wait until both of its calls are
// done. Those two name the turn as the one who waits for them.
test('nothing comes between the calls of one turn', async () => {
  plugInPhone();
  const requests = answerRequests(axiosAtgGateway, () => success);
  const ordering = inOneTurn(async () => {
    await call('/look', { awaitedBy: 'turn' });
    return call('/order', { awaitedBy: 'turn' });
  });
  const adding = call('/add');
  expect(await ordering).toMatchObject({ ok: true });
  await adding;
  expect(requests.map(({ url }) => url)).toEqual(['/look', '/order', '/add']);
});

// `/running` and the pickup call get no answer at all, so their replies of -999 can come from
// nothing but the customer's leaving. `/waiting` gets the same reply without ever being sent, and
// `/next` goes out although `/running` never ended.
test('who leaves hears no more of what was asked for them, and nobody waits for it', async () => {
  plugInPhone();
  const never = new Promise<never>(() => {});
  const requests = answerRequests(axiosAtgGateway, ({ url }) => (url === '/running' ? never : success));
  answerRequests(axiosBopisAtgGateway, () => never);
  const asked = [call('/running'), call('/waiting'), atgBopisApiRequest({ method: 'POST', endpoint: '/running' })];
  // Gives `/running` time to leave, so that one call is under way and one still waits when the
  // customer goes.
  await nextTurn();
  forgetCustomer();
  const next = call('/next');
  for (const reply of await Promise.all(asked)) expect(reply).toMatchObject({ ok: false, status: -999 });
  expect(await next).toMatchObject({ ok: true });
  expect(requests.map(({ url }) => url)).toEqual(['/running', '/next']);
});

// In the last two rows the phone's clock is wrong. With the fast one, `exp` lies two hours back
// although the token was good for an hour from its issue; with the slow one, `exp` lies over an
// hour ahead although the token lives 30 seconds. Comparing `exp` with the clock alone would get
// both wrong.
test.each([
  ['a guest without a token gets a session', null, false, 'atgFetchGuestSession'],
  ['a guest with an expired token gets a new one', tokenUntil(Date.now() - 1), false, 'atgFetchGuestSession'],
  ['a customer with an expired token is signed in again', tokenUntil(Date.now() - 1), true, 'sendSignInRequest'],
  ['a good token stays', tokenUntil(Date.now() + 60_000), true, null],
  ['a fast clock costs no sign-in', tokenFor(Date.now() - 3 * HOUR, Date.now() - 2 * HOUR), true, null],
  [
    'a slow clock keeps no expired token',
    tokenFor(Date.now() + HOUR, Date.now() + HOUR + 30_000),
    false,
    'atgFetchGuestSession',
  ],
] as const)('before a call %s', async (_, token, hasCredentials, expected) => {
  const { phone, session } = plugInPhone();
  Object.assign(phone, { token, hasCredentials });
  answerRequests(axiosAtgGateway, () => success);
  await call('/orders');
  // Both functions are counted in each row, so a sign-in in place of a guest session fails the
  // test too.
  for (const name of ['atgFetchGuestSession', 'sendSignInRequest'] as const) {
    expect(session[name]).toHaveBeenCalledTimes(name === expected ? 1 : 0);
  }
});

// With credentials and no token, the call would sign in by itself. The token that the launch
// brings must be looked for after the wait, not before.
test('a call that is made while the app launches goes with the session of the launch', async () => {
  const { phone, session } = plugInPhone({
    waitIfAppLaunchInProgress: async () => {
      phone.token = tokenUntil(Date.now() + 60_000);
    },
  });
  Object.assign(phone, { token: null, hasCredentials: true });
  answerRequests(axiosAtgGateway, () => success);
  expect(await call('/orders')).toMatchObject({ ok: true });
  expect(session.sendSignInRequest).not.toHaveBeenCalled();
});

// The three calls share one attempt and its failure. `/d` is made after that and starts a second
// attempt, because this error doesn't say that the backend has answered.
test('after a refused sign-in the waiting calls fail without trying it again, later ones try', async () => {
  const signIn = jest.fn(async () => {
    throw new Error('DID NOT LOGIN');
  });
  const { phone } = plugInPhone({ sendSignInRequest: signIn });
  Object.assign(phone, { token: null, hasCredentials: true });
  const requests = answerRequests(axiosAtgGateway, () => success);

  const outcomes = await Promise.allSettled([call('/a'), call('/b'), call('/c')]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected']);
  expect(signIn).toHaveBeenCalledTimes(1);
  await expect(call('/d')).rejects.toThrow('DID NOT LOGIN');
  expect(signIn).toHaveBeenCalledTimes(2);

  phone.token = tokenUntil(Date.now() + 60_000);
  expect(await call('/e')).toMatchObject({ ok: true });
  // The four failed calls never reached the gateway; the one request is `/e`.
  expect(requests).toHaveLength(1);
});

test('a refused password leads to the sign-in screen, and is not tried again until somebody has signed in', async () => {
  const signIn = jest.fn(async () => {
    // `isUnanswered: false` marks a refusal that the backend has really given, unlike the plain
    // error in the test before. So `/b` fails without a second attempt.
    throw Object.assign(new Error('DID NOT LOGIN'), { isUnanswered: false });
  });
  const { phone, session } = plugInPhone({ sendSignInRequest: signIn });
  Object.assign(phone, { token: null, hasCredentials: true });
  answerRequests(axiosAtgGateway, () => success);

  for (const endpoint of ['/a', '/b']) await expect(call(endpoint)).rejects.toThrow('DID NOT LOGIN');
  expect(signIn).toHaveBeenCalledTimes(1);
  expect(session.startAnew).toHaveBeenCalledTimes(1);

  // The good token stands for somebody who has signed in. After `/c` has gone out with it, a
  // missing token leads to a new attempt again, which makes two.
  phone.token = tokenUntil(Date.now() + 60_000);
  await call('/c');
  phone.token = null;
  await expect(call('/d')).rejects.toThrow('DID NOT LOGIN');
  expect(signIn).toHaveBeenCalledTimes(2);
});

// In the last row both switches are on, and the unversioned client wins.
test.each([
  [{}, axiosAtgGateway],
  [{ useNoAuthEndpoint: true }, noAuthAxiosAtgGateway],
  [{ useNoAuthEndpoint: true, useUnversionedEndpoint: true }, unversionedAxiosAtgGateway],
])('the options %j choose the client', async (options, client) => {
  plugInPhone();
  const requests = answerRequests(client, () => success);
  await call('/orders', options);
  expect(requests).toHaveLength(1);
});

// The gateway reports a lost session as a 403 with this error code in the body. The session is
// then marked as inactive, and what follows depends on whether it can be renewed and where the
// customer is.
describe('a session that the gateway no longer knows', () => {
  const invalidSession = { status: 403, data: { formExceptions: [{ errorCode: 'invalidSession' }] } };

  test.each([
    ['in checkout', true, 1],
    ['elsewhere', false, 0],
  ])('while the customer is %s', async (_, isAtCheckout, exits) => {
    // The mock is shared by the whole module, so its count has to start from zero in each row.
    mockClearCartData.mockClear();
    // `leaveCheckout` tells whether the customer was in checkout; the cart is cleared just when it
    // says so.
    const { dispatch } = plugInPhone({ leaveCheckout: () => isAtCheckout });
    answerRequests(noAuthAxiosAtgGateway, () => invalidSession);
    expect(await call('/orders', { useNoAuthEndpoint: true })).toMatchObject({ ok: false, status: 403 });
    expect(dispatch).toHaveBeenCalledWith({ type: 'ATG_USER_SESSION__DEACTIVATE' });
    expect(mockClearCartData).toHaveBeenCalledTimes(exits);
  });

  // The first call gets the gateway's own 403. The second, still waiting behind it, ends with
  // -999, as for a customer who has left. Both lead to a single `startAnew`.
  test('ends at the sign-in screen when it can not be renewed, with the calls that wait', async () => {
    const { session, navigation } = plugInPhone({ atgFetchGuestSession: async () => ({ succes: false }) });
    answerRequests(axiosAtgGateway, () => invalidSession);
    const [reply, waiting] = await Promise.all([call('/orders'), call('/order-details/detailed')]);
    expect(reply).toMatchObject({ ok: false, status: 403 });
    expect(waiting).toMatchObject({ ok: false, status: -999 });
    expect(session.startAnew).toHaveBeenCalledTimes(1);
    expect(navigation.leaveCheckout).not.toHaveBeenCalled();
  });
});

// The failed renewal must not become an exception: the caller gets the gateway's status, with the
// body as `error`.
test('a 401 that no new session mended comes back as a reply', async () => {
  plugInPhone({ atgFetchGuestSession: async () => ({ succes: false }) });
  answerRequests(axiosBopisAtgGateway, () => ({ status: 401, data: { message: 'Who?' } }));
  expect(await atgBopisApiRequest({ method: 'POST', endpoint: '/rea/got' })).toMatchObject({
    ok: false,
    status: 401,
    error: { message: 'Who?' },
  });
});

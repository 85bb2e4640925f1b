/*
 * Follows calls through `makeApiRequest` to the reply object that callers get: what a call waits
 * for, how it is cancelled, which failures are raised and whose cookies are kept. The clients are
 * the real ones with a scripted adapter, while the customer and the logger are mocked. An adapter
 * stays on its client after a test, so each test sets its own before it calls.
 */
import { CanceledError } from 'axios';
import { cancelApiRequestFromActions, makeRequestKeyFromActions } from './cancellation';
import { axiosAtgGateway, axiosBazaarVoice, axiosBopisAtgGateway, axiosNodeJs } from './clients';
import { answerRequests, plugInPhone } from './fakeBackend';
import { backOnlineEventEmitter, makeApiRequest, updateApiStatusEvent } from './makeApiRequest';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with `mock`. Both are read when a call is made, not when the mock is set up.
 */
let mockAuth: { isAuthenticated: boolean } | undefined;
const mockLog: string[] = [];

jest.mock('#/core/holders/accessors', () => ({ getCustomer: () => mockAuth }));
jest.mock('#/core/log/logger', () => {
  // Durations differ from run to run, so they are evened out. Both log levels go into one list,
  // which keeps their order.
  const log = (text: string) => mockLog.push(text.replace(/\d+ms/, 'Xms'));
  return { Logger: { getInstance: () => ({ info: log, warn: log }) } };
});

beforeEach(() => {
  mockAuth = undefined;
  // Emptied in place, because the mocked logger holds on to this very array.
  mockLog.length = 0;
});

const order = { method: 'POST', endpoint: '/orders', data: { quantity: 1 } } as const;
const config = { method: 'GET', endpoint: '/config' } as const;

test('a reply of any status comes back as a reply', async () => {
  plugInPhone({ getPublicIpAddress: () => '198.51.100.7' });
  const requests = answerRequests(axiosNodeJs, ({ url }) =>
    url === '/config'
      ? { data: { enable2FA: true }, headers: { 'X-Trace': '7' } }
      : { status: 404, data: { message: 'Back soon' } },
  );
  expect(await makeApiRequest(axiosNodeJs, { ...config, params: { platform: 'ios' } })).toEqual({
    ok: true,
    status: 200,
    data: { enable2FA: true },
    headers: { 'x-trace': '7' },
  });
  // A 404 resolves like a success, with `ok` false. The service's own message becomes the error's,
  // whereas the log below has the one from axios.
  expect(await makeApiRequest(axiosNodeJs, { ...config, endpoint: '/profiles' })).toMatchObject({
    ok: false,
    status: 404,
    data: { message: 'Back soon' },
    error: { message: 'Back soon' },
  });
  expect(requests[0]?.headers).toMatchObject({ 'zarer-true-client-ip': '198.51.100.7', 'x-qf-app-version': '4.15.2' });
  const address = axiosNodeJs.defaults.baseURL;
  // The numbers run on from call to call, so a test that sends something before this one would
  // shift them. Of a successful reply the log names the keys and not the values.
  expect(mockLog).toEqual([
    `req #0 GET: ${address}/config {"platform":"ios"} `,
    'req #0 @ Xms is 200, response.data: keys enable2FA',
    `req #1 GET: ${address}/profiles  `,
    `req #1 @ Xms has Failed - GET: ${address}/profiles  - Request failed with status code 404`,
  ]);
});

test.each([200, 400])('of a reply with status %i nothing is null', async (status) => {
  plugInPhone();
  const data = { name: null, notes: [null, 'a', { author: null, stars: 0 }], place: { city: null, zip: '' } };
  answerRequests(axiosNodeJs, () => ({ status, data }));
  const reply = await makeApiRequest(axiosNodeJs, config);
  // Null entries leave lists as well as records, but 0 and the empty text stay. `toStrictEqual`
  // also fails on a key that is left behind as undefined, which `toEqual` would let pass.
  expect(reply.data).toStrictEqual({ notes: ['a', { stars: 0 }], place: { zip: '' } });
});

test('without a session only the main gateway clients are used', async () => {
  plugInPhone();
  mockAuth = { isAuthenticated: false };
  const [pickup, gateway] = [axiosBopisAtgGateway, axiosAtgGateway].map((client) => answerRequests(client, () => ({})));
  expect(await makeApiRequest(axiosBopisAtgGateway, order)).toMatchObject({ ok: false, status: 0 });
  // The pickup call is turned back before it is logged as a request, and it ends with status 0
  // instead of raising.
  expect(mockLog).toEqual([]);
  expect(await makeApiRequest(axiosAtgGateway, order)).toMatchObject({ ok: true });
  expect([pickup?.length, gateway?.length]).toEqual([0, 1]);
});

test('a call waits for the launch, and then for the sign-in that runs by that time', async () => {
  const events: string[] = [];
  plugInPhone({
    waitIfAppLaunchInProgress: async () => void events.push('launched'),
    waitIfLoginInProgress: async () => void events.push('signed in'),
  });
  answerRequests(axiosNodeJs, () => {
    events.push('sent');
    return {};
  });
  await makeApiRequest(axiosNodeJs, config);
  // The order matters: a sign-in may begin during the launch, so a call that asked about it first
  // could miss it.
  expect(events).toEqual(['launched', 'signed in', 'sent']);
});

test('each newer call cancels the one before by its key', async () => {
  plugInPhone();
  const actions = { debugName: 'suggestions', id: '7' };
  // Gives no answer of its own: a call ends here only when its signal is aborted, with the error
  // that axios raises for that.
  axiosNodeJs.defaults.adapter = ({ signal }) =>
    new Promise((_, reject) => signal?.addEventListener?.('abort', () => reject(new CanceledError())));
  const replies = [];
  for (let typed = 0; typed < 3; typed++) {
    // Cancelling comes before sending, as both use the key `suggestions:7`. The other way round, a
    // call would cancel itself. The first round finds nothing to cancel.
    cancelApiRequestFromActions(actions);
    replies.push(makeApiRequest(axiosNodeJs, { ...config, requestKey: makeRequestKeyFromActions(actions) }));
    // Gives the call time to get through its waiting and reach the adapter before the next round
    // cancels it.
    await new Promise(setImmediate);
  }
  const cancelled = { ok: false, status: -999, data: null };
  // The third call is left out because nothing cancels it: waiting for it would not end.
  expect(await Promise.all(replies.slice(0, 2))).toMatchObject([cancelled, cancelled]);
});

test('a call that nobody wants any more ends, and one that still waited for its turn isn’t sent', async () => {
  const sent = jest.fn();
  axiosNodeJs.defaults.adapter = ({ signal }) =>
    new Promise((_, reject) => {
      sent();
      signal?.addEventListener?.('abort', () => reject(new CanceledError()));
    });
  let endLaunch = () => {};
  const launch = new Promise<void>((resolve) => {
    endLaunch = resolve;
  });
  const wanted = new AbortController();
  plugInPhone();
  const running = makeApiRequest(axiosNodeJs, { ...config, signal: wanted.signal });
  // The first call has to reach the adapter before the next phone is plugged in, or it might wait
  // for that phone's launch as well.
  await new Promise(setImmediate);
  plugInPhone({ waitIfAppLaunchInProgress: () => launch });
  const waiting = makeApiRequest(axiosNodeJs, { ...config, signal: wanted.signal });
  // Aborted while one call is in the adapter and the other still waits for the launch. Only then
  // does the launch end, so the second call goes on with a signal that is aborted already.
  wanted.abort();
  endLaunch();
  expect(await Promise.all([running, waiting])).toMatchObject([{ status: -999 }, { status: -999 }]);
  expect(sent).toHaveBeenCalledTimes(1);
});

test('only a 401 that no new session mended is raised', async () => {
  plugInPhone();
  // This client has no session interceptors, so nothing is renewed and the 401 arrives as it is.
  // Unlike the 404 above, it rejects.
  answerRequests(axiosNodeJs, () => ({ status: 401 }));
  await expect(makeApiRequest(axiosNodeJs, config)).rejects.toMatchObject({ response: { status: 401 } });
});

describe('the cookies of a reply', () => {
  // Two cookies in one text, parted by a comma and a space, and a second header that repeats one
  // of them.
  const headers = {
    'set-cookie': 'JSESSIONID=s2, QF_SEC_STAT=2; Path=/',
    appmetadata: 'QF_SEC_STAT=2, DYN_USER_ID=1',
  };

  test('of the gateway enter the jar', async () => {
    const { phone } = plugInPhone();
    answerRequests(axiosAtgGateway, () => ({ headers }));
    await makeApiRequest(axiosAtgGateway, order);
    // The cookies of `set-cookie` come first, then those of `appmetadata`. A `QF_SEC_STAT` of 2
    // enters as 4 from either header and keeps its attributes. The fake jar doesn't merge, so
    // there are four entries.
    expect(phone.cookies).toEqual(['JSESSIONID=s2', 'QF_SEC_STAT=4; Path=/', 'QF_SEC_STAT=4', 'DYN_USER_ID=1']);
  });

  // The same headers each time: what keeps them out is the endpoint, the client or the status.
  test.each([
    ['of a call that is the same for everybody', axiosAtgGateway, '/browse/getBrowseDetails', { headers }],
    ['of another backend', axiosBazaarVoice, '/reviews.json', { headers }],
    ['of a failure', axiosAtgGateway, '/orders', { headers, status: 500 }],
  ])('%s do not', async (_, client, endpoint, answer) => {
    const { phone } = plugInPhone();
    answerRequests(client, () => answer);
    await makeApiRequest(client, { method: 'GET', endpoint });
    expect(phone.cookies).toEqual([]);
  });

  test.each([
    ['enter it when only the session has been renewed', { token: 'token-2' }, 4],
    ['do not when somebody else has the phone by then', { token: 'token-2', pId: 'p2' }, 0],
  ])('of a late reply %s', async (_, change, count) => {
    const { phone } = plugInPhone();
    answerRequests(axiosAtgGateway, () => {
      // Changes the phone while the request is under way. The pId decides: with `p1` still there,
      // the new token doesn't matter and all four cookies enter; with `p2` they would mix into
      // somebody else's session. The reply itself counts in both cases.
      Object.assign(phone, change);
      return { headers };
    });
    expect(await makeApiRequest(axiosAtgGateway, order)).toMatchObject({ ok: true });
    expect(phone.cookies).toHaveLength(count);
  });
});

test('a reply that has arrived is not lost with its cookies', async () => {
  plugInPhone({
    decodeCookieStringIntoCookieStrings() {
      // The gateway has taken the order by this time. If trouble with the cookies made the call
      // fail, the customer might order again.
      throw new Error('unreadable');
    },
  });
  const listener = jest.fn();
  const subscription = backOnlineEventEmitter.addListener(updateApiStatusEvent, listener);
  answerRequests(axiosAtgGateway, () => ({ data: { QFOrderId: '42' }, headers: { 'set-cookie': 'a=1' } }));
  expect(await makeApiRequest(axiosAtgGateway, order)).toMatchObject({ ok: true, data: { QFOrderId: '42' } });
  expect(listener).toHaveBeenCalledWith(true);
  // The emitter is shared by the module, so the listener would outlast the test.
  subscription.remove();
});

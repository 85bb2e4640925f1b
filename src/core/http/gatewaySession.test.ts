/*
 * Checks what the gateway's interceptors put on a request, when they renew the session and send
 * again, and when they give up and start the app anew. Each test that sends something plugs in a
 * fresh phone and scripts the gateway's answers. The count of refusals and the mark of a reset
 * belong to the module and outlast a test, so some tests begin with an accepted call, which clears
 * both.
 */
import { crashReporter } from '#/platform/crashReporter';
import { axiosAtgGateway as client, noAuthAxiosAtgGateway } from './clients';
import { answerRequests, plugInPhone } from './fakeBackend';

const refused = { status: 401 };
const add = { catalogRefIds: '9780306406157', quantity: 1 };

test('a request carries the session and the client id', async () => {
  const { phone } = plugInPhone({ storedUserName: async () => 'ada@example.com' });
  phone.cookies = ['JSESSIONID=s1', 'channelType=MobileApp'];
  const requests = answerRequests(client, () => ({}));

  // The caller's `Accept` must survive both the client's own `application/json` and the session
  // headers that are merged in afterwards.
  await client.post('/cart-checkout/addItemToOrder', add, { headers: { Accept: '*/*' } });
  await client.get('/global/getConfigurationDetails');
  // An address that names a client id already gets no second one among its params.
  await client.get('/typeahead?clientId=other');
  await client.post('/rea/got', { clientId: null });

  const cookies = 'JSESSIONID=s1; channelType=MobileApp';
  expect(requests).toMatchObject([
    {
      body: { ...add, clientId: 'zarer' },
      headers: {
        Accept: '*/*',
        Authorization: 'Bearer token-1',
        pId: 'p1',
        email: 'ada@example.com',
        Cookie: cookies,
        AppMetadata: cookies,
        'atg-env': 'QF_PROD',
      },
    },
    { params: { clientId: 'zarer' } },
    { params: {} },
    { body: {} },
  ]);
  // `toMatchObject` above would let further properties pass. This one proves that a null
  // `clientId` is taken out and not sent.
  expect(requests[3]?.body).toEqual({});
});

// The address decides: for `/createUser` the session headers are cut short before token, pId or
// cookies are read, although this phone has a token and a pId.
test('signing up takes no session along', async () => {
  plugInPhone();
  const requests = answerRequests(client, () => ({}));
  await client.post('/my-account/createUser', {});
  for (const name of ['Authorization', 'pId', 'Cookie', 'AppMetadata']) {
    expect(requests[0]?.headers).not.toHaveProperty(name);
  }
});

test.each([
  ['401', { status: 401 }],
  ['403', { status: 403 }],
  ['404 with an invalid token', { status: 404, data: { message: 'Invalid token' } }],
  ['404 with an invalid token as text', { status: 404, data: 'Sorry: Invalid token.' }],
])('after a %s the session is renewed and the call sent again, unharmed', async (_, refusal) => {
  const { session } = plugInPhone();
  // Refuses by token, so the replay gets through only if it carries the renewed one, `token-2`.
  const requests = answerRequests(client, ({ headers }) =>
    headers.Authorization === 'Bearer token-1' ? refusal : { data: 'done' },
  );
  expect((await client.post('/cart-checkout/addItemToOrder', add)).data).toBe('done');
  expect(session.atgFetchGuestSession).toHaveBeenCalledWith(false);
  // The replay starts from the request as it was called, with its body still an object. Started
  // from the one that was sent, it would take the JSON text apart into single letters when adding
  // the client id.
  expect(requests.map(({ body }) => body)).toEqual([
    { ...add, clientId: 'zarer' },
    { ...add, clientId: 'zarer' },
  ]);
});

// The second case has the status of a real refusal and differs by its body alone. The last client
// has no session interceptors, so even a 401 passes straight through.
test.each([
  ['an ordinary 404', client, { status: 404, data: 'No such order' }],
  ['the page of a filter on the way', client, { status: 403, data: '<HTML><TITLE>Access Denied</TITLE></HTML>' }],
  ['a server error', client, { status: 500 }],
  ['a refusal on the client without a session', noAuthAxiosAtgGateway, refused],
])('%s goes to the caller at once', async (_, asked, answer) => {
  const { session } = plugInPhone();
  const requests = answerRequests(asked, () => answer);
  await expect(asked.post('/orders')).rejects.toMatchObject({ response: { status: answer.status } });
  expect(requests).toHaveLength(1);
  expect(session.atgFetchGuestSession).not.toHaveBeenCalled();
});

test('a call that is refused under the new session, too, fails like any other', async () => {
  const { session } = plugInPhone();
  const requests = answerRequests(client, () => refused);
  await expect(client.post('/recommendations')).rejects.toMatchObject({ response: refused });
  // The call and its one replay. The second refusal is thrown before it is counted or leads to
  // another renewal.
  expect(requests).toHaveLength(2);
  expect(session.atgFetchGuestSession).toHaveBeenCalledTimes(1);
  expect(session.startAnew).not.toHaveBeenCalled();
});

test.each([
  ['the seventh call in a row that no session helps starts the app anew', null, 1],
  ['calls that the gateway accepts in between keep the app going', {}, 0],
  ['so do those that fail for other reasons', { status: 500 }, 0],
])('%s', async (_, answerInBetween, resets) => {
  const { session } = plugInPhone();
  const requests = answerRequests(client, ({ url }) => {
    // Accepted in each case, to clear what earlier tests left in the count and the reset mark.
    if (requests.length === 1) return {};
    return url === '/recommendations' ? refused : (answerInBetween ?? {});
  });
  await client.post('/orders');
  // Each call is refused twice but counted once, as its replay doesn't count. Six calls renew the
  // session in vain; the seventh brings the count to 7 and resets without trying. With an answer
  // in between, the count goes back to 0 and doesn't get past 1.
  for (let call = 0; call < 7; call++) {
    if (answerInBetween) await client.post('/orders').catch(() => {});
    await expect(client.post('/recommendations')).rejects.toMatchObject({ response: refused });
  }
  expect(session.startAnew).toHaveBeenCalledTimes(resets);
});

test('many calls that are refused together renew the session once', async () => {
  const { session } = plugInPhone();
  answerRequests(client, ({ headers }) => (headers.Authorization === 'Bearer token-1' ? refused : { data: 'done' }));
  // Eight is more than the seven refusals that start the app anew: if each call counted for
  // itself, `startAnew` would be called.
  const calls = Array.from({ length: 8 }, () => client.post('/inventory/lookup/item'));
  expect((await Promise.all(calls)).map(({ data }) => data)).toEqual(calls.map(() => 'done'));
  expect(session.atgFetchGuestSession).toHaveBeenCalledTimes(1);
  expect(session.startAnew).not.toHaveBeenCalled();
});

test('a call that was under way while somebody signed in is sent again with the new session', async () => {
  const { phone, session } = plugInPhone();
  const requests = answerRequests(client, () => {
    if (requests.length > 1) return {};
    // The token changes while the request is out. The refused one then no longer matches the
    // phone's, so the call is repeated without a renewal.
    phone.token = 'token-of-ada';
    return refused;
  });
  await client.post('/orders');
  expect(requests[1]?.headers.Authorization).toBe('Bearer token-of-ada');
  expect(session.atgFetchGuestSession).not.toHaveBeenCalled();
});

test.each([
  ['refused, the customer must sign in', { success: false }, 1],
  ['not answered, everything stored stays', { success: false, isUnanswered: true }, 0],
])('when the new sign-in is %s', async (_, outcome, resets) => {
  const { phone, session } = plugInPhone({ loginAnewOrRestoreLogin: async () => outcome });
  // Leads the renewal to the stored sign-in instead of the guest's session.
  phone.hasCredentials = true;
  answerRequests(client, () => refused);
  await expect(client.post('/orders')).rejects.toMatchObject({ response: refused });
  expect(session.startAnew).toHaveBeenCalledTimes(resets);
});

test('nobody is asked twice who they are, until the gateway has accepted somebody', async () => {
  const { session } = plugInPhone({ atgFetchGuestSession: async () => ({ succes: false }) });
  let isRefused = false;
  answerRequests(client, () => (isRefused ? refused : {}));
  // In each round the accepted call lifts the mark of the last reset. The first refusal then
  // resets the app, and the other two find the mark set and do nothing, which makes one reset a
  // round.
  for (const resets of [1, 2]) {
    isRefused = false;
    await client.post('/orders');
    isRefused = true;
    for (let call = 0; call < 3; call++) await client.post('/orders').catch(() => {});
    expect(session.startAnew).toHaveBeenCalledTimes(resets);
  }
});

// Sends nothing itself: it reads the records that the refused calls of the tests above have left,
// so it can't run alone.
test('the crash reporter learns of the failure, not of the request', () => {
  expect(crashReporter.records).toContainEqual(
    expect.objectContaining({ label: 'API Failure: 401 - /orders', message: 'Request failed with status code 401' }),
  );
  // The long number is the `catalogRefIds` that those calls had in their bodies; the tokens were
  // in their headers.
  expect(JSON.stringify(crashReporter.records)).not.toMatch(/token-\d|9780306406157/);
});

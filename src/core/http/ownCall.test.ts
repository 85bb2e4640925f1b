/*
 * Runs calls through ownCall against faked backends and a faked phone, and lets the customer leave
 * at different moments: before the request goes out, or while its reply is under way. Leaving
 * aborts the call's own signal, so the caller gets the cancelled reply, status -999, and the steps
 * still waiting behind it must stop by themselves.
 */
import { forgetCustomer } from '#/core/customer';
import { makeGate } from '#/core/gate';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { SessionPort } from '#/core/ports';
import type { ApiRequestOptions } from './apiResponse';
import { axiosAtgGateway, axiosNodeJs } from './clients';
import { answerRequests, plugInPhone } from './fakeBackend';
import { makeApiRequest } from './makeApiRequest';

const add = { method: 'POST', endpoint: '/cart-checkout/addItemToOrder' } as const;
const askNode = (options: ApiRequestOptions) => makeApiRequest(axiosNodeJs, options);
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

const noToken = { get: async () => null, set: async () => {}, clear: async () => {} };

test.each<[string, typeof askNode, (wait: () => Promise<void>) => Partial<SessionPort>]>([
  ['the launch', atgApiRequest, (wait) => ({ waitIfAppLaunchInProgress: wait })],
  ['the launch, at another backend', askNode, (wait) => ({ waitIfAppLaunchInProgress: wait })],
  ['a sign-in', atgApiRequest, (wait) => ({ holdSession: () => wait().then(() => () => {}) })],
  ['a sign-in, at another backend', askNode, (wait) => ({ waitIfLoginInProgress: wait })],
  [
    'a renewed token',
    atgApiRequest,
    (wait) => ({ atgUserSession: noToken, atgFetchGuestSession: () => wait().then(() => ({ succes: true })) }),
  ],
])('who leaves while their call waits for %s doesn’t make it in the name of the next', async (_, ask, waiting) => {
  // The gate stays closed until the cancelled reply is in, which shows that ownCall doesn't wait
  // for the blocked step to end.
  const gate = makeGate();
  gate.close();
  plugInPhone(waiting(gate.waitUntilOpen));
  const requests = [axiosAtgGateway, axiosNodeJs].map((client) => answerRequests(client, () => ({})));
  const asked = ask(add);
  await settle();
  forgetCustomer();
  expect(await asked).toMatchObject({ ok: false, status: -999 });
  gate.open();
  // Gives the abandoned call time to run on past the opened gate, where it finds its signal
  // aborted. Without this pause a request sent too late would go unnoticed.
  await settle();
  expect(requests.flat()).toEqual([]);
});

test('a refused call isn’t sent again in the name of the next, and tells nobody of a late reply', async () => {
  const { phone } = plugInPhone();
  // The customer leaves while the backend answers. The first reply is a 401, which would otherwise
  // call for a second try; the second is a good one, which must not reach onReply.
  const requests = answerRequests(axiosAtgGateway, () => {
    phone.token = 'token-of-bob';
    forgetCustomer();
    return requests.length === 1 ? { status: 401 } : {};
  });
  const onReply = jest.fn();
  for (const expected of [1, 2]) {
    expect(await atgApiRequest({ ...add, onReply })).toMatchObject({ status: -999 });
    await settle();
    expect(requests).toHaveLength(expected);
  }
  expect(onReply).not.toHaveBeenCalled();
});

test('what nobody in particular has asked for outlasts them', async () => {
  plugInPhone();
  answerRequests(axiosNodeJs, async () => {
    forgetCustomer();
    return {};
  });
  expect(await askNode({ method: 'GET', endpoint: '/config', needsNoSession: true })).toMatchObject({ ok: true });
});

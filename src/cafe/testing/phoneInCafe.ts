/*
 * Lets tests run the app's own actions against a Fastify sandbox in the same process, without a
 * network. phoneInCafe leads the HTTP clients and the sign-in post to the sandbox, plugs in the
 * ports and returns the means to steer it. It has to be called before any action runs, and begin
 * before each test that needs a fresh start. checkInWith and visa then save tests the usual
 * preparations.
 */
import type { FastifyInstance } from 'fastify';
import { forgetCustomer } from '#/core/customer';
import {
  axiosBopis,
  axiosBopisSearch,
  axiosNodeJs,
  axiosRavidEDod,
  axiosRavidEDodPayment,
  axiosSpreedly,
  axiosStore,
  type NamedHttpClient,
} from '#/core/http/clients';
import { answerRequests } from '#/core/http/fakeBackend';
import * as pauses from '#/core/pause';
import { plugIn } from '#/core/ports';
import * as plainPost from '#/customer/session/plainPost';
import { sessionPort } from '#/customer/session/sessionPort';
import { handleSignInEvent } from '#/customer/session/signIn';
import { fetchAddOrderToCartAction } from '../cart/addToCart';
import type { TypedCard } from '../payment/cardCalls';
import { checkInUserStoreAction } from '../venues/checkIn';

/** For tests: a phone that sends everything to the sandbox. */
export function phoneInCafe(sandbox: FastifyInstance) {
  const clients = [axiosRavidEDod, axiosRavidEDodPayment, axiosSpreedly, axiosNodeJs];
  // A client that isn't connected here keeps its own way of sending, so one that the tested code
  // newly uses has to be added.
  for (const client of [...clients, axiosBopis, axiosBopisSearch, axiosStore]) connect(client, sandbox);
  // Code that waits through pause goes on at once, so waiting costs the tests no time.
  jest.spyOn(pauses, 'pause').mockResolvedValue();
  // This post doesn't go through the connected clients, so it is led to the sandbox separately.
  jest.spyOn(plainPost, 'promiseXHRPost').mockImplementation(async ({ url, headers, body }) => {
    // Only the path of the address is used; host and query are dropped.
    const reply = await sandbox.inject({ method: 'POST', url: new URL(url).pathname, headers, payload: body });
    // A status from 300 on counts as not ok. The data stays text here, whereas connect parses it.
    return { ok: reply.statusCode < 300, status: reply.statusCode, data: reply.payload, headers: {} };
  });
  // The session port is the app's own, while navigation does nothing and knows no address.
  plugIn({
    session: sessionPort,
    navigation: { navigate() {}, openLink() {}, leaveCheckout: () => false, getPublicIpAddress: () => undefined },
  });
  const control = (action: string, payload: object = {}) =>
    sandbox.inject({ method: 'POST', url: `/__control/${action}`, payload });

  /** The phone changes hands. */
  async function signIn(username: string) {
    // Comes before the sign-in, so that the new customer doesn't start with what was kept for the
    // last one.
    forgetCustomer();
    await handleSignInEvent({ username, password: 'Passw0rd1' });
  }

  return {
    /** Everything as at the start, with a customer who has just signed in. */
    async begin(username = 'reader@example.com') {
      // The sign-in already sends requests to the sandbox, so the reset has to be finished first.
      await control('reset');
      await signIn(username);
    },

    signIn,

    /** Hits the next request, or as many as it says. */
    misbehave: (fault: object) => control('faults', { times: 1, ...fault }),

    /** What has reached the services under a path. */
    async requestsTo(path: string): Promise<{ method: string; path: string; body: unknown }[]> {
      // The path goes into the query as it is, so it must not contain characters such as & or #.
      return (await sandbox.inject(`/__control/requests?path=${path}`)).json();
    },
  };
}

function connect(client: NamedHttpClient, sandbox: FastifyInstance) {
  answerRequests(client, async ({ method, url, params, headers, body }) => {
    // getUri joins the client's base address, the path and the params. The result must be absolute
    // to be parsed; then only path and query go on to the sandbox.
    const { pathname, search } = new URL(client.getUri({ url, params }));
    const reply = await sandbox.inject({
      method: method?.toUpperCase() as 'GET' | 'POST',
      url: pathname + search,
      headers: headers as Record<string, string>,
      payload: body ? JSON.stringify(body) : undefined,
    });
    // An empty body is passed on as it is, since parsing it as JSON would throw.
    return { status: reply.statusCode, data: reply.payload && reply.json() };
  });
}

/** Checks in at Port Morris and puts items into the cart. */
export async function checkInWith(...itemIds: string[]) {
  // The check-in comes first because the cart belongs to the café where the customer is. Its
  // result isn't looked at, so a refusal shows only in what the test checks later.
  await checkInUserStoreAction({ storeId: '2676' });
  // One after the other, so the items reach the cart in the order given.
  for (const itemId of itemIds) await fetchAddOrderToCartAction({ itemId });
}

/**
 * All fields are text, which keeps the leading zero of the postal code.
 */
export const visa: TypedCard = {
  nickname: 'Coffee card',
  name: 'Ada Reader',
  cardNumber: '4111111111111111',
  cardCvc: '123',
  month: '12',
  year: '2039',
  address1: '12 Garden Street',
  address2: '',
  postalCode: '07030',
  state: 'NJ',
  country: 'US',
};

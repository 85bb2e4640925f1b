/*
 * Sends requests straight into a Fastify instance with `inject`, so no port has to be open. Each
 * goes through `call`, with the key of either the backend or the gateway, and comes back as
 * status, headers and parsed body. Opening a session takes a token from a reply and binds it to
 * the later gateway calls.
 */
import type { FastifyInstance, InjectOptions } from 'fastify';
import { seal, unseal } from './configuration/sealing';
import { keys } from './keys';

const DEVICE = 'device-0001';

/** Calls the services as the app does, for tests. */
export function testClient(services: FastifyInstance) {
  async function call(method: 'GET' | 'POST', url: string, payload: object, headers: InjectOptions['headers']) {
    // A GET goes out without its payload: spreading `false` adds nothing.
    const reply = await services.inject({ method, url, headers, ...(method === 'POST' && { payload }) });
    return { status: reply.statusCode, headers: reply.headers, body: reply.json() };
  }

  const toBackend = (path: string, payload: object) =>
    call('POST', `/node${path}`, payload, { 'Api-Key': keys.configuration });

  // The caller's headers come last, so they can add to the subscription key or replace it.
  const toGateway = (path: string, payload: object = {}, headers: InjectOptions['headers'] = {}) =>
    call('POST', `/atg/ecom${path}`, payload, { 'Ocp-Apim-Subscription-Key': keys.gatewaySubscription, ...headers });

  const withToken = (token: string) => (path: string, payload?: object) =>
    toGateway(path, payload, { Authorization: `Bearer ${token}` });

  return {
    toGateway,

    /** Opens a guest's session, or goes on with the one that the cookies belong to. */
    async enterAsGuest(cookies = '') {
      const { body } = await toGateway('/generateToken', {}, { AppMetadata: cookies });
      return withToken(body.response.jResponse.jtId);
    },

    async signIn(username: string, password: string, cookies: string | null = null) {
      const handshake = await toBackend('/handshake', { payload: seal({ deviceID: DEVICE }, keys.handshake) });
      const { password: phrase } = unseal<{ password: string }>(handshake.body.payload, keys.handshake);
      // The phrase from the handshake comes in base64 and is decoded before it seals the login;
      // `key` names the same device as the handshake did.
      const reply = await toBackend('/v3/profiles/login', {
        payload: seal({ username, password, cookies }, Buffer.from(phrase, 'base64').toString()),
        key: Buffer.from(DEVICE).toString('base64'),
      });
      return { ...reply, post: withToken(reply.body.atgJWToken) };
    },
  };
}

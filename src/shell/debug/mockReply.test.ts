/*
 * Tests how an endpoint is split and how a mock sits in front of a client's adapter, without any
 * network. The client's own adapter answers "real", so each reply shows which way the request
 * went.
 */
import axios from 'axios';
import { mockReply, splitEndpoint } from './mockReply';

test.each([
  ['/cart', '/cart', {}],
  ['/search?a=1&b=two%20words', '/search', { a: 1, b: 'two words' }],
  ['/orders?clientId=qfapp', '/orders?clientId=qfapp', {}],
  ['/orders?clientId=qfapp&page=2', '/orders?clientId=qfapp', { page: 2 }],
])('%s is split into its address and its parameters', (endpoint, address, params) => {
  expect(splitEndpoint(endpoint)).toEqual({ address, params });
});

test('only the described request is answered, until the mock is taken off', async () => {
  // `reply` is declared on the next line, which works because the adapter reads it only when a
  // request is made.
  const client = axios.create({ adapter: async (config) => ({ ...reply, data: 'real', config }) });
  const reply = { status: 200, statusText: '', headers: {} };
  const removeMock = mockReply(client, { endpoint: '/cart?page=2', status: 500, body: 'faked' });

  // The query's "2" was turned into a number, so it equals the 2 given here. Status 500 fails
  // axios's default check, hence the rejection.
  await expect(client.get('/cart', { params: { page: 2 } })).rejects.toMatchObject({ response: { data: 'faked' } });
  expect((await client.get('/cart', { params: { page: 1 } })).data).toBe('real');
  removeMock();
  expect((await client.get('/cart', { params: { page: 2 } })).data).toBe('real');
});

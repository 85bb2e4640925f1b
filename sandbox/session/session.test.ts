import { products } from '../catalogue/products';
import { services } from '../server';
import { testClient } from '../testClient';

const app = services();
const client = testClient(app);
const ean = Object.values(products).find(
  ({ skuType, availability }) => skuType === 'book' && availability === 'inStock',
)?.ean;

beforeEach(() => app.inject({ method: 'POST', url: '/__control/reset' }));
afterAll(() => app.close());

const itemsIn = async (post: Awaited<ReturnType<typeof client.enterAsGuest>>) =>
  (await post('/order-details/detailed')).body.order.commerceItemCount;

test.each([
  ['no token', {}],
  ['the word that stands for none', { Authorization: 'Bearer null' }],
  ['a token of somebody else', { Authorization: 'Bearer eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiIxMDAxIn0.c2lnbmF0dXJl' }],
])('refuses a session call with %s', async (_, headers) => {
  expect(await client.toGateway('/order-details/detailed', {}, headers)).toMatchObject({ status: 401 });
});

test('refuses a token that has run out', async () => {
  await app.inject({ method: 'POST', url: '/__control/tokens', payload: { lifetimeSeconds: -1 } });
  const post = await client.enterAsGuest();
  expect(await post('/order-details/detailed')).toMatchObject({ status: 401 });
});

test('keeps a guest who comes back with the cookies of the last visit', async () => {
  const post = await client.enterAsGuest();
  const { headers } = await post('/cart-checkout/addItemToOrder', { catalogRefIds: ean, quantity: 1 });
  const returned = await client.enterAsGuest(String(headers.appmetadata));
  expect(await itemsIn(returned)).toBe(1);
  expect(await itemsIn(await client.enterAsGuest())).toBe(0);
});

test("moves a guest's cart into the customer's at sign-in, once", async () => {
  const ada = await client.signIn('reader@example.com', 'Passw0rd1');
  await ada.post('/cart-checkout/addItemToOrder', { catalogRefIds: ean, quantity: 1 });

  const guest = await client.enterAsGuest();
  const { headers } = await guest('/cart-checkout/addItemToOrder', { catalogRefIds: ean, quantity: 2 });
  const cookies = String(headers.appmetadata);
  await client.signIn('reader@example.com', 'Passw0rd1', cookies);
  const again = await client.signIn('reader@example.com', 'Passw0rd1', cookies);

  expect(await itemsIn(again.post)).toBe(3);
  expect(await itemsIn(guest)).toBe(0);
});

test('locks an account after five wrong passwords, even for the right one', async () => {
  for (let attempt = 0; attempt < 5; attempt++) await client.signIn('reader@example.com', 'wrong');
  const { status, body } = await client.signIn('reader@example.com', 'Passw0rd1');
  expect(status).toBe(401);
  expect(body.response.friendlyError).toMatch(/^Your account has been locked/);
});

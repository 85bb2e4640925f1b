import { services } from './server';
import { testClient } from './testClient';

const app = services();
const client = testClient(app);
const misbehave = (payload: object) => app.inject({ method: 'POST', url: '/__control/faults', payload });

beforeEach(() => app.inject({ method: 'POST', url: '/__control/reset' }));
afterAll(() => app.close());

const BOOK = { catalogRefIds: '9780000110107', quantity: 1 };
const OTHER_BOOK = { catalogRefIds: '9780000110121', quantity: 1 };

test.each([
  ['before it acts', {}, 0],
  ['after it has acted', { after: true }, 1],
])('the next call about one book loses its reply %s', async (_, fault, copiesInCart) => {
  const post = await client.enterAsGuest();
  const countCopies = async () => (await post('/order-details/detailed')).body.order.commerceItemCount;
  await misbehave({ path: '/addItemToOrder', bodyHolds: BOOK.catalogRefIds, times: 1, status: 0, ...fault });

  await post('/cart-checkout/addItemToOrder', OTHER_BOOK);
  await expect(post('/cart-checkout/addItemToOrder', BOOK)).rejects.toThrow();
  expect(await countCopies()).toBe(1 + copiesInCart);
  expect(await post('/cart-checkout/addItemToOrder', BOOK)).toMatchObject({ status: 200 });
});

test('a seed does the same harm each time, and a reply still says whether the service has done as asked', async () => {
  const post = await client.enterAsGuest();
  await post('/cart-checkout/addItemToOrder', BOOK);
  const readOrder = async () => (await post('/order-details/detailed')).body;
  const whole = await readOrder();
  const harmed = [];
  for (const careless of [1, 1, 2]) {
    await misbehave({ path: '/', careless });
    harmed.push(await readOrder());
  }
  expect(harmed[0]).toEqual(harmed[1]);
  expect(harmed[0]).not.toEqual(whole);
  expect(harmed[0]).not.toEqual(harmed[2]);
  expect(harmed.map(({ response }) => response?.success)).toEqual(harmed.map(() => whole.response?.success));
});

/*
 * Tries out the faults that the control route can set, on one app that all tests share. Each test
 * sets a fault, acts as a guest, and then reads the order to compare what the replies said with
 * what the service really did. The reset before each test keeps faults and carts from leaking into
 * the next.
 */
import { services } from './server';
import { testClient } from './testClient';

const app = services();
const client = testClient(app);
const misbehave = (payload: object) => app.inject({ method: 'POST', url: '/__control/faults', payload });

// Returns the promise, so that the runner waits for the reset before it starts the test.
beforeEach(() => app.inject({ method: 'POST', url: '/__control/reset' }));
afterAll(() => app.close());

const BOOK = { catalogRefIds: '9780000110107', quantity: 1 };
const OTHER_BOOK = { catalogRefIds: '9780000110121', quantity: 1 };

// The last column tells how many copies of the book the cart holds once its reply is lost.
test.each([
  ['before it acts', {}, 0],
  ['after it has acted', { after: true }, 1],
])('the next call about one book loses its reply %s', async (_, fault, copiesInCart) => {
  const post = await client.enterAsGuest();
  const countCopies = async () => (await post('/order-details/detailed')).body.order.commerceItemCount;
  await misbehave({ path: '/addItemToOrder', bodyHolds: BOOK.catalogRefIds, times: 1, status: 0, ...fault });

  // Goes first to show that bodyHolds spares other books and that this call doesn't use up the one
  // time.
  await post('/cart-checkout/addItemToOrder', OTHER_BOOK);
  await expect(post('/cart-checkout/addItemToOrder', BOOK)).rejects.toThrow();
  // The 1 is the other book, so the cart holds 1 copy if the fault struck before the service
  // acted, and 2 if after.
  expect(await countCopies()).toBe(1 + copiesInCart);
  // The fault was good for one call, so the same request now gets its reply.
  expect(await post('/cart-checkout/addItemToOrder', BOOK)).toMatchObject({ status: 200 });
});

test('an evening is slow, refuses and loses by its seed, and spares a path that a later fault is for', async () => {
  const post = await client.enterAsGuest();
  const countCopies = async () => (await post('/order-details/detailed')).body.order.commerceItemCount;
  // The reset matters for the comparison: luck hangs on seed, path and the count of calls to that
  // path. A scale of 0.001 turns delays of 1 to 25 seconds into as many milliseconds.
  const liveThrough = async (seed: number) => {
    await app.inject({ method: 'POST', url: '/__control/reset' });
    await misbehave({ path: '/', evening: { seed, scale: 0.001, trouble: 0.5 } });
    // Takes the reading of the order out of the evening; otherwise countCopies could itself be
    // refused or lost.
    await misbehave({ path: '/detailed', delayMs: 0 });
    const replies = [];
    for (let call = 0; call < 40; call++) {
      const reply = post('/cart-checkout/addItemToOrder', BOOK);
      // A rejected call becomes an entry of its own, so that all 40 outcomes can be compared in
      // order.
      replies.push(await reply.then(({ status }) => status).catch(() => 'no record'));
    }
    return { replies, copies: await countCopies() };
  };
  const evening = await liveThrough(1);
  expect(new Set(evening.replies)).toEqual(new Set([200, 429, 'no record']));
  expect(await liveThrough(1)).toEqual(evening);
  expect(await liveThrough(2)).not.toEqual(evening);
  // Some were added though nobody heard of it, and some not.
  const countOf = (wanted: unknown) => evening.replies.filter((reply) => reply === wanted).length;
  // With 20 replies of 200 and 10 without a record, say, the cart would have to hold 21 to 29
  // copies.
  expect(evening.copies).toBeGreaterThan(countOf(200));
  expect(evening.copies).toBeLessThan(countOf(200) + countOf('no record'));
});

test('a seed does the same harm each time, and a reply still says whether the service has done as asked', async () => {
  const post = await client.enterAsGuest();
  await post('/cart-checkout/addItemToOrder', BOOK);
  const readOrder = async () => (await post('/order-details/detailed')).body;
  const whole = await readOrder();
  const harmed = [];
  // Seed 1 comes twice to show that the harm repeats, and 2 to show that another seed does other
  // harm.
  for (const careless of [1, 1, 2]) {
    await misbehave({ path: '/', careless });
    harmed.push(await readOrder());
  }
  expect(harmed[0]).toEqual(harmed[1]);
  expect(harmed[0]).not.toEqual(whole);
  expect(harmed[0]).not.toEqual(harmed[2]);
  // Whatever else is harmed, the success flag must match the one in the untouched reply.
  expect(harmed.map(({ response }) => response?.success)).toEqual(harmed.map(() => whole.response?.success));
});

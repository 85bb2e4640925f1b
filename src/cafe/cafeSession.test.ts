/*
 * Checks how requests behave when the café refuses their session or the customer changes
 * meanwhile. Sign-ins are counted at the server, and the one made by begin is always among them,
 * so a count of 2 means a single renewal.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { RavidedodSession } from '#/customer/storage/accessors';
import '#/shell/start/store';
import { services } from '../../sandbox/server';
import { fetchAddOrderToCartAction } from './cart/addToCart';
import { getCart } from './cart/cafeCart';
import { fetchRecentOrdersAction, getCurrentOrders } from './orders/cafeOrders';
import { ravidedodApiRequest } from './services';
import { checkInWith, phoneInCafe } from './testing/phoneInCafe';
import { getCurrentCheckedIn } from './venues/checkIn';

const { begin, signIn, misbehave, requestsTo } = phoneInCafe(services());
const countSignIns = async () => (await requestsTo('/profiles/login')).length;

beforeEach(() => begin());

test('requests whose session has run out share one new sign-in', async () => {
  const former = await RavidedodSession.get();
  // One refusal for each of the three requests below. Whichever notices first signs in, and the
  // others take over its new session.
  await misbehave({ path: '/cafe/', times: 3, status: 401, body: {} });
  const replies = await Promise.all([getCart(), getCurrentOrders(), getCurrentCheckedIn()]);
  expect(replies).toEqual([{ items: [] }, [], null]);
  expect(await RavidedodSession.get()).not.toBe(former);
  expect(await countSignIns()).toBe(2);
});

test('a café that accepts no session doesn’t have the customer signed in time and again', async () => {
  await misbehave({ path: '/cafe/', times: 9, status: 401, body: {} });
  // When the renewed session is refused as well, it is cleared. Later attempts have no token left
  // to renew, so they cause no further sign-in.
  for (let attempt = 0; attempt < 3; attempt++) expect(await fetchRecentOrdersAction()).toBe(false);
  expect(await countSignIns()).toBe(2);
});

test('without a session nothing leaves the phone', async () => {
  await RavidedodSession.clear();
  expect(await ravidedodApiRequest({ method: 'GET', endpoint: '/users/v1/orders/current' })).toEqual({
    ok: false,
    status: 500,
    data: {},
    headers: {},
    message: 'No Ravidedod Authorization Token',
  });
  // The status of 500 above was therefore made up on the phone.
  expect(await requestsTo('/cafe/')).toEqual([]);
});

test('what one customer has asked for never happens in the name of the next', async () => {
  await checkInWith();
  // Only the first customer's latte matches, so the cocoa of the next one isn't refused.
  await misbehave({ path: '/orders/items', bodyHolds: 'latte', status: 401, body: {}, delayMs: 500 });
  const added = fetchAddOrderToCartAction({ itemId: 'latte' });
  // Lets the request leave before the customer changes.
  await sleep(100);
  await signIn('member@example.com');
  await checkInWith('cocoa');
  expect(await added).toBe(false);
  // By now the refusal has come in, and a wrongly repeated latte would be in the second customer's
  // cart.
  await sleep(500);
  expect((await getCart())?.items).toMatchObject([{ item: { name: 'Hot Cocoa' } }]);
});

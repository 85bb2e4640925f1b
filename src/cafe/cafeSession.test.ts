import { RavidedodSession } from '#/customer/storage/accessors';
import '#/shell/start/store';
import { services } from '../../sandbox/server';
import { getCart } from './cart/cafeCart';
import { fetchRecentOrdersAction, getCurrentOrders } from './orders/cafeOrders';
import { phoneInCafe } from './testing/phoneInCafe';
import { getCurrentCheckedIn } from './venues/checkIn';

const { begin, misbehave, requestsTo } = phoneInCafe(services());
const countSignIns = async () => (await requestsTo('/profiles/login')).length;

beforeEach(() => begin());

test('requests whose session has run out share one new sign-in', async () => {
  const former = await RavidedodSession.get();
  await misbehave({ path: '/cafe/', times: 3, status: 401, body: {} });
  const replies = await Promise.all([getCart(), getCurrentOrders(), getCurrentCheckedIn()]);
  expect(replies).toEqual([{ items: [] }, [], null]);
  expect(await RavidedodSession.get()).not.toBe(former);
  expect(await countSignIns()).toBe(2);
});

test('a café that accepts no session doesn’t have the customer signed in time and again', async () => {
  await misbehave({ path: '/cafe/', times: 9, status: 401, body: {} });
  for (let attempt = 0; attempt < 3; attempt++) expect(await fetchRecentOrdersAction()).toBe(false);
  expect(await countSignIns()).toBe(2);
});

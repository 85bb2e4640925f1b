/*
 * Makes sure that a failed load of menus or cards stands as failed with null data, and not as an
 * empty list that would read as "there are none".
 */
import '#/shell/start/store';
import { services } from '../../sandbox/server';
import { fetchCafeCategoriesAction } from './menu/menu';
import { fetchPaymentCardsAction } from './payment/paymentCards';
import { checkInWith, phoneInCafe } from './testing/phoneInCafe';
import { type Cafe, useCafe } from './useCafe';

const { begin, misbehave } = phoneInCafe(services());

test.each<[string, string, () => Promise<unknown>, (cafe: Cafe) => unknown]>([
  ['menus', '/categories', fetchCafeCategoriesAction, ({ categories }) => Object.values(categories)[0]],
  ['cards', '/till/cards', fetchPaymentCardsAction, ({ paymentCards }) => paymentCards],
])('%s that can’t be loaded are never taken for none', async (_, path, load, standing) => {
  await begin();
  await checkInWith();
  // Set after the check-in, so as not to hit its requests. Two failures in a row mean that a
  // single repeat can't rescue the load.
  await misbehave({ path, times: 2, status: 503 });
  await load();
  expect(standing(useCafe.getState())).toEqual({ data: null, status: 'failed' });
});

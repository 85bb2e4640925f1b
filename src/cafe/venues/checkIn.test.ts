/*
 * Plays check-ins with the app's own code against the sandbox, by café and by store, including
 * refusals, a lost reply and a missing session. Results are read in three places: the café's
 * state, the error text shown to the customer, and the requests that reached the sandbox. Each
 * test starts from a reset sandbox and a new sign-in.
 */
import { RavidedodSession } from '#/customer/storage/accessors';
import { useErrorTexts } from '#/navigation/showError';
import '#/shell/start/store';
import { services } from '../../../sandbox/server';
import { fetchAddOrderToCartAction } from '../cart/addToCart';
import { cafeCartSelector } from '../selectors';
import { checkInWith, phoneInCafe } from '../testing/phoneInCafe';
import { useCafe } from '../useCafe';
import { checkInUserStoreAction } from './checkIn';

const { begin, misbehave, requestsTo } = phoneInCafe(services());
/**
 * Undefined as long as no error about the café has been told.
 */
const told = () => useErrorTexts.getState().cafe?.body;

beforeEach(() => begin());

test('a check-in where the customer is already keeps their cart', async () => {
  await checkInWith('latte');
  // Counts the requests so far, so that the slice below holds only those of the second check-in.
  const { length } = await requestsTo('/cafe/users');
  expect(await checkInUserStoreAction({ venueId: 'v2676' })).toBe(true);
  const calls = (await requestsTo('/cafe/users')).slice(length);
  // Sorted, so the order in which the requests arrive doesn't matter. All three only read: with no
  // POST among them, the customer isn't checked in a second time.
  expect(calls.map(({ method, path }) => `${method} ${path.split('/').at(-1)}`).toSorted()).toEqual([
    'GET current',
    'GET items',
    'GET v2676',
  ]);
  expect(cafeCartSelector(useCafe.getState())?.items).toMatchObject([{ item: { name: 'Latte' } }]);
});

// One place is given by café and one by store, as each is refused for a reason of its own.
test.each([
  ['that is closed', { venueId: 'v2678' }, /^Selected cafe store currently closed, please/],
  ['that a store doesn’t have', { storeId: '2044' }, /^There was an issue trying to find a cafe at this store/],
])('a check-in at a café %s is refused with the reason', async (_, place, reason) => {
  expect(await checkInUserStoreAction(place)).toBe(false);
  expect(told()).toMatch(reason);
  expect(useCafe.getState().checkedInVenue).toBeNull();
});

test('who has left a café for one that is closed has no cart', async () => {
  await checkInWith('latte');
  expect(await checkInUserStoreAction({ venueId: 'v2678' })).toBe(false);
  // The refusal doesn't bring back the earlier check-in: the café that was left is gone, and the
  // latte with it.
  expect(useCafe.getState()).toMatchObject({ checkedInVenue: null, cart: undefined });
});

test('a check-in at a store begins with an empty cart, also when an item is still being added', async () => {
  await checkInWith('latte');
  // Holds the adding back for 50 ms, so that it is still under way when the check-in begins.
  await misbehave({ path: '/orders/items', delayMs: 50 });
  // Both calls start here without waiting for each other, the adding first.
  const both = [fetchAddOrderToCartAction({ itemId: 'cocoa' }), checkInUserStoreAction({ storeId: '2676' })];
  expect(await Promise.all(both)).toEqual([true, true]);
  // Neither the latte from before nor the late cocoa may be left. By store the cart starts empty
  // even at the same café, while a check-in by its venueId keeps it.
  expect(cafeCartSelector(useCafe.getState())?.items).toEqual([]);
});

test('a check-in whose reply got lost counts all the same', async () => {
  // The sandbox first carries out the check-in and then loses the reply, so app and service could
  // disagree about where the customer is.
  await misbehave({ path: '/v2676/check-ins', status: 0, after: true });
  expect(await checkInUserStoreAction({ venueId: 'v2676' })).toBe(true);
  expect(useCafe.getState().checkedInVenue).toBe('v2676');
});

test('without a session at the café nothing is sent', async () => {
  await RavidedodSession.clear();
  // The sign-in in begin may already have caused requests, so the test compares counts instead of
  // expecting none.
  const { length } = await requestsTo('/cafe/');
  expect(await checkInUserStoreAction({ venueId: 'v2676' })).toBe(false);
  expect(told()).toMatch(/sign in/);
  expect(await requestsTo('/cafe/')).toHaveLength(length);
});

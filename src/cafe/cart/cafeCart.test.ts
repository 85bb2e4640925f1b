/*
 * Runs the cart's actions against the sandbox server and checks what the café's store then holds
 * and which error text the customer is left with. `begin` runs ahead of each test, `checkInWith`
 * names the items that are in the cart at the start, and `misbehave` makes a chosen request go
 * wrong. Two phones are imitated by putting an older state back into the store while the server
 * keeps the newer cart. The last two tests call plain functions and need no cart in the store.
 */
import { useErrorTexts } from '#/navigation/showError';
import '#/shell/start/store';
import { services } from '../../../sandbox/server';
import { cafeCartSelector } from '../selectors';
import { checkInWith, phoneInCafe } from '../testing/phoneInCafe';
import { useCafe } from '../useCafe';
import { addRecentOrderToCartAction, fetchAddOrderToCartAction, itemKeyOf } from './addToCart';
import { normalizeGetCartResponseData } from './cartRecord';
import { addItemOptionToOrder, removeOrderFromCartAction } from './changeLine';

const { begin, misbehave } = phoneInCafe(services());
/**
 * Reads the store afresh at each call, so the id of a line must be taken before the action that
 * removes it. A cart that isn't loaded counts as empty.
 */
const lines = () => cafeCartSelector(useCafe.getState())?.items ?? [];
const namesInCart = () => lines().map(({ item }) => item.name);
const told = () => useErrorTexts.getState().cafe?.body;

beforeEach(() => begin());

test('an item whose reply got lost is in the cart once', async () => {
  await checkInWith();
  // The server does the work and only its answer is lost, so the action has to find the latte in
  // the cart to give true.
  await misbehave({ path: '/orders/items', bodyHolds: 'latte', status: 0, after: true });
  expect(await fetchAddOrderToCartAction({ itemId: 'latte' })).toBe(true);
  expect(told()).toBeUndefined();
  expect(namesInCart()).toEqual(['Latte']);
});

test('an item goes into the cart once, however often the button is pressed', async () => {
  await checkInWith();
  const press = () => fetchAddOrderToCartAction({ itemId: 'latte' });
  // The second press begins while the first is still running; its false says that it added
  // nothing.
  expect(await Promise.all([press(), press()])).toEqual([true, false]);
  expect(namesInCart()).toEqual(['Latte']);
});

test('of two items pressed one after the other, the second is there though its reply got lost', async () => {
  await checkInWith();
  await misbehave({ path: '/orders/items', bodyHolds: 'cocoa', status: 0, after: true });
  const presses = ['latte', 'cocoa'].map((itemId) => fetchAddOrderToCartAction({ itemId }));
  // Unlike two presses for the same item, both give true: the lost reply for the cocoa must not be
  // mistaken for a failure because the latte came first.
  expect(await Promise.all(presses)).toEqual([true, true]);
  expect(namesInCart()).toEqual(['Latte', 'Hot Cocoa']);
});

test('an item that is sold out leaves the cart as it is, and the customer learns why', async () => {
  await checkInWith('latte');
  expect(await fetchAddOrderToCartAction({ itemId: 'scone' })).toBe(false);
  expect(useErrorTexts.getState().cafe).toMatchObject({
    title: 'Item Out of Stock',
    body: 'This item is out of stock.',
  });
  expect(namesInCart()).toEqual(['Latte']);
});

test('an item that is refused isn’t taken for one that another phone has put into the cart', async () => {
  await checkInWith();
  const shown = useCafe.getState();
  await fetchAddOrderToCartAction({ itemId: 'latte' });
  // Puts back the state from before the latte, which the server still has. The cart read after the
  // refusal is thus one line longer than the one shown, and that growth must not count as success
  // for the scone. The `true` replaces the whole state instead of merging into it.
  useCafe.setState(shown, true);
  expect(await fetchAddOrderToCartAction({ itemId: 'scone' })).toBe(false);
  expect(namesInCart()).toEqual(['Latte']);
});

test('a former order comes again without what has sold out', async () => {
  await checkInWith();
  const line = { selectedItemOptions: {}, selectedItemOptionsList: {}, count: 1 };
  const items = [
    { ...line, itemId: 'latte' },
    { ...line, itemId: 'scone', outOfStock: true },
  ];
  // One item left out doesn't make the whole order fail: the scone is marked as out of stock, the
  // latte goes in, and the result is true.
  expect(await addRecentOrderToCartAction({ id: 1, items })).toBe(true);
  expect(namesInCart()).toEqual(['Latte']);
});

test('a line that another phone has taken out needs no excuse', async () => {
  await checkInWith('latte', 'cocoa');
  const shown = useCafe.getState();
  const lineId = lines()[0]?.id ?? '';
  await removeOrderFromCartAction(lineId);
  // The store shows the line again, so the second removal isn't cut short by the check in
  // `changeLine` and really reaches a server that no longer has the line.
  useCafe.setState(shown, true);
  await removeOrderFromCartAction(lineId);
  expect(namesInCart()).toEqual(['Hot Cocoa']);
  expect(told()).toBeUndefined();
});

test('a line goes once, however often that is asked for', async () => {
  await checkInWith('latte', 'cocoa');
  const lineId = lines()[0]?.id ?? '';
  await Promise.all([removeOrderFromCartAction(lineId), removeOrderFromCartAction(lineId)]);
  expect(namesInCart()).toEqual(['Hot Cocoa']);
  expect(told()).toBeUndefined();
});

test('an option joins a line once, unless it has run out', async () => {
  await checkInWith('latte');
  const orderId = lines()[0]?.id ?? '';
  const optionNames = () => lines()[0]?.itemOptions.map(({ name }) => name);
  await misbehave({ path: '/addons', status: 0, after: true });
  // The first round loses its reply, yet the cart read afterwards has the option; the second round
  // finds it there and has nothing to add.
  for (const _ of [1, 2]) await addItemOptionToOrder({ orderId, itemOptionId: 'oat' });
  expect([optionNames(), told()]).toEqual([['Oat Milk'], undefined]);
  await addItemOptionToOrder({ orderId, itemOptionId: 'almond' });
  expect([optionNames(), told()]).toEqual([['Oat Milk'], 'Almond Milk is out of stock.']);
});

test('a cart isn’t shown without a line that would be paid for', () => {
  const line = { id: 1, menu_item: { id: 2 } };
  // A promotion that comes as a bare string gives no `promoCode`; only an object does.
  expect(normalizeGetCartResponseData({ items: [line], promotion_code: 'TEA' }).promoCode).toBeUndefined();
  // The second line has neither an id nor a menu item, and it makes the whole cart fail instead of
  // leaving a cart of one line.
  expect(() => normalizeGetCartResponseData({ items: [line, {} as typeof line] })).toThrow();
});

// Without options the key is the item's id alone. Otherwise each group adds a dash and its options
// joined by commas, so groups 3 and 5 give `-7,8` and `-9`, and the group ids themselves don't
// appear.
test.each([
  [{ itemId: 12 }, '12'],
  [{ itemId: 12, selectedItemOptions: { 3: [7, 8], 5: [9] } }, '12-7,8-9'],
])('the item %j goes by the key %s', (item, key) => expect(itemKeyOf(item)).toBe(key));

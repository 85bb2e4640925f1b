/*
 * Drives the café's actions against the sandbox server, from the search for a store to the order
 * that is handed over. The tests look at three things: what the action returns, what the café
 * store and the error texts then hold, and which requests reached the service. Faults are set up
 * with misbehave just before the step that they should hit, so the order of the lines within a
 * test matters. The main concern is that one press makes one order at most, even when a reply is
 * lost.
 */
import { waitFor } from '@testing-library/react-native';
import { RavidedodSession } from '#/customer/storage/accessors';
import { GlobalModals } from '#/navigation/globalModals';
import { useErrorTexts } from '#/navigation/showError';
import { store } from '#/shell/start/store';
import { services } from '../../sandbox/server';
import { addRecentOrderToCartAction, fetchAddOrderToCartAction } from './cart/addToCart';
import { removeOrderFromCartAction } from './cart/changeLine';
import { setMembershipNumberAction } from './identity';
import { fetchCafeCategoriesAction, fetchCafeItemOptionsAction, fetchCafeItemsAction } from './menu/menu';
import { fetchCurrentOrdersAction } from './orders/cafeOrders';
import { submitCafeOrderAction } from './orders/submitOrder';
import {
  addPaymentCardAction,
  addTempPaymentCardAction,
  deletePaymentCardsAction,
  deleteTempPaymentCardAction,
  fetchPaymentCardsAction,
} from './payment/paymentCards';
import {
  cafeCartSelector,
  cafeItemsFromCategoryIdSelector,
  cafeSearchVenueResultListSelector,
  currentCafeCategoriesSelector,
  currentOrdersSelector,
  paymentCardListSelector,
  recentOrdersSelector,
} from './selectors';
import { checkInWith, phoneInCafe, visa } from './testing/phoneInCafe';
import { useCafe } from './useCafe';
import { checkInUserStoreAction } from './venues/checkIn';
import { searchCafeWithQueryAction, storeSearchSuggestionsCafeAction } from './venues/venueSearch';

const cafe = useCafe.getState;

const { begin, signIn, misbehave, requestsTo } = phoneInCafe(services());

beforeEach(() => begin('member@example.com'));

test('a customer finds a café, orders from its menu, and follows the order to the counter', async () => {
  expect(await storeSearchSuggestionsCafeAction('Bronx')).toEqual({
    stores: [{ term: 'Port Morris', bopisQuery: '2676' }],
    locations: [{ term: 'Bronx, NY', bopisQuery: '10454' }],
  });
  // From here on each step takes its id from what the step before has put into the store, so none
  // can be left out or moved.
  await searchCafeWithQueryAction('Bronx');
  const [venue] = cafeSearchVenueResultListSelector(cafe());
  expect(venue).toMatchObject({ name: 'Port Morris', storeId: '2676' });

  expect(await checkInUserStoreAction({ venueId: venue?.id ?? '' })).toBe(true);
  await fetchCafeCategoriesAction();
  // The default id keeps an empty list from throwing here; the test then fails at a later
  // expectation.
  const [{ id: categoryId } = { id: '' }] = currentCafeCategoriesSelector(cafe());
  await fetchCafeItemsAction(categoryId);
  const [{ id: itemId } = { id: '' }] = cafeItemsFromCategoryIdSelector(cafe(), { categoryId });
  await fetchCafeItemOptionsAction(itemId);
  expect(cafe().itemOptions.milk?.data?.map(({ name }) => name)).toContain('Oat Milk');

  const selectedItemOptions = { size: ['grande'], milk: ['oat'] };
  expect(await fetchAddOrderToCartAction({ itemId, selectedItemOptions, count: 2 })).toBe(true);
  expect(cafeCartSelector(cafe())?.items).toMatchObject([
    { count: 2, item: { name: 'Latte' }, subtotalAmount: 12.5, taxAmount: 1, totalAmount: 13.5 },
  ]);

  expect(await addPaymentCardAction(visa)).toBe(true);
  const orderId = await submitCafeOrderAction();
  expect(currentOrdersSelector(cafe())).toMatchObject([
    { id: orderId, totalAmount: 13.5, orderStatus: 'accepted', pickupCode: expect.stringMatching(/^\d{3}$/) },
  ]);
  expect(cafeCartSelector(cafe())?.items).toEqual([]);

  // Asks again until the action returns something falsy. The order must then be found among the
  // recent ones as closed.
  while (await fetchCurrentOrdersAction());
  const handedOver = orderId ? recentOrdersSelector(cafe())[orderId] : undefined;
  expect(handedOver).toMatchObject({ id: orderId, orderStatus: 'closed' });
  expect(handedOver && (await addRecentOrderToCartAction(handedOver))).toBe(true);
  // The refill sends one request for each piece, so what was one line with a count of 2 comes back
  // as two lines.
  expect(cafeCartSelector(cafe())?.items).toHaveLength(2);
});

describe('an order', () => {
  const ORDER = '/v1/cafe/order';
  // Counts the recent orders after a refresh. The tests rely on an order just placed being among
  // them, not only those handed over.
  const ordersPlaced = async () => {
    await fetchCurrentOrdersAction();
    return Object.keys(recentOrdersSelector(cafe())).length;
  };
  const told = () => useErrorTexts.getState().cafe?.body;

  // Adds to the outer beforeEach, which runs first: the customer is signed in by the time the card
  // is stored.
  beforeEach(() => addPaymentCardAction(visa));

  test('is placed once, however often the button is pressed', async () => {
    await checkInWith('latte');
    // Both calls start before either has ended, as with a double tap. The second gets false
    // instead of the first one's id.
    const [first, second] = await Promise.all([submitCafeOrderAction(), submitCafeOrderAction()]);
    expect([Boolean(first), second]).toEqual([true, false]);
    expect(await ordersPlaced()).toBe(1);
  });

  test.each([
    ['got lost', { status: 0 }],
    ['says nothing', { status: 200, body: {} }],
  ])('whose reply %s is found among the current ones', async (_, fault) => {
    await checkInWith('latte');
    // With after set, the service takes the order and only its reply is spoilt. The action must
    // therefore find the id by itself and report no error.
    await misbehave({ path: ORDER, after: true, ...fault });
    expect(await submitCafeOrderAction()).toBe(currentOrdersSelector(cafe())[0]?.id);
    expect(told()).toBeUndefined();
  });

  test('that can’t be found after a lost reply is no reason to order twice', async () => {
    await checkInWith('latte');
    // The order exists from here on, though the phone can't know it.
    await misbehave({ path: ORDER, status: 0, after: true });
    // It takes the kitchen a while to know of it.
    await misbehave({ path: '/orders/current', times: 2, status: 200, body: { orders: [] } });
    expect(await submitCafeOrderAction()).toBe(false);
    expect(told()).toMatch(/look at your current orders/);
    // The false above means "unknown", not "not placed". A further press must not send a second
    // order, which the count of 1 proves.
    expect(await submitCafeOrderAction()).toBe(false);
    expect(await ordersPlaced()).toBe(1);
  });

  test('goes through when the session has run out meanwhile', async () => {
    await checkInWith('latte');
    // The refusal stands in for the reply, so the order isn't placed by the first sending. Sending
    // it again after a new sign-in makes one order, not two.
    await misbehave({ path: ORDER, status: 401, body: {} });
    await misbehave({ path: '/cafe/users', times: 2, status: 401, body: {} });
    expect(await submitCafeOrderAction()).toBeTruthy();
    expect(await ordersPlaced()).toBe(1);
  });

  test.each([
    ['filled the cart', () => fetchAddOrderToCartAction({ itemId: 'cocoa' })],
    [
      'linked their membership',
      () => setMembershipNumberAction({ typeMembership: 'QF', qfMembershipNumber: '850001234567' }),
    ],
    ['gone to another café', () => checkInUserStoreAction({ storeId: '2671' })],
  ])('holds what the customer saw, and nothing when they have %s on another phone', async (_, change) => {
    await checkInWith('latte');
    // Keeps the state that the customer sees. The change then goes through this phone's own
    // actions, and putting the old state back makes it look like another phone's doing.
    const shown = cafe();
    await change();
    // The state after the change, to which the refused order must bring the store back by itself.
    const { cart, checkedInVenue } = cafe();
    useCafe.setState(shown);

    expect(await submitCafeOrderAction()).toBe(false);
    expect(told()).toMatch(/has changed/);
    expect(await requestsTo(ORDER)).toEqual([]);
    // The customer now sees the new cart and café, and can decide afresh.
    expect(cafe()).toMatchObject({ cart, checkedInVenue });
  });

  // An item without fields comes with status 200. It must count as a cart that can't be read, not
  // as an empty one, which has a message of its own.
  test.each([
    [
      'the cart can’t be read',
      () => misbehave({ path: '/orders/items', status: 200, body: { items: [{}] } }),
      /couldn't reach/,
    ],
    // Among them a lost reply is looked for.
    ['the current orders can’t be read', () => misbehave({ path: '/orders/current', status: 503 }), /couldn't reach/],
    ['the session at the café has ended', () => RavidedodSession.clear(), /sign in again/],
    ['nothing is in the cart', () => removeOrderFromCartAction(cafeCartSelector(cafe())?.items[0]?.id ?? ''), /empty/],
  ])('isn’t sent when %s, and the customer learns why', async (_, prevent, reason) => {
    await checkInWith('latte');
    // Comes after checkInWith, so that a fault on the same paths doesn't spoil the filling of the
    // cart.
    await prevent();
    expect(await submitCafeOrderAction()).toBe(false);
    expect(told()).toMatch(reason);
    expect(await requestsTo(ORDER)).toEqual([]);
  });

  test('holds what was in the cart at the press, whatever is taken out after it', async () => {
    await checkInWith('latte', 'cocoa');
    // Not awaited, so that the removal is asked for while the order is under way.
    const ordered = submitCafeOrderAction();
    await removeOrderFromCartAction(cafeCartSelector(cafe())?.items[0]?.id ?? '');
    // A failed order gives false, which becomes a key that finds nothing, and the expectation
    // below fails.
    const orderId = (await ordered) || '';
    await waitFor(() => expect(recentOrdersSelector(cafe())[orderId]?.items).toHaveLength(2));
  });

  test('under way when the customer signs out is nothing to the next one', async () => {
    await checkInWith('latte');
    await misbehave({ path: ORDER, after: true, delayMs: 500 });
    const ordered = submitCafeOrderAction();
    // The customer may change only once the request has arrived. Earlier, the order might not be
    // sent at all, and the test would prove nothing.
    await waitFor(async () => expect(await requestsTo(ORDER)).toHaveLength(1));
    await signIn('reader@example.com');
    expect(await ordered).toBe(false);

    await checkInWith('cocoa');
    await addPaymentCardAction(visa);
    const orderId = await submitCafeOrderAction();
    // Exactly one current order, the new customer's own: the former one's late reply has left
    // neither an order nor an error message here.
    expect(currentOrdersSelector(cafe())).toMatchObject([{ id: orderId }]);
    expect(told()).toBeUndefined();
  });

  test('can’t be paid with a card that another phone has removed, which isn’t offered any longer', async () => {
    await checkInWith('latte');
    const shown = cafe();
    await deletePaymentCardsAction({ cardId: Object.keys(paymentCardListSelector(shown))[0] ?? '' });
    // Replaces the whole state, so the phone still offers the card that the service has already
    // dropped.
    useCafe.setState(shown, true);
    expect(await submitCafeOrderAction()).toBe(false);
    expect(told()).toBe('Your card was declined.');
    // The list is refreshed in its own time after the decline, hence the waiting.
    await waitFor(() => expect(paymentCardListSelector(cafe())).toEqual({}));
    expect(await ordersPlaced()).toBe(0);
  });

  test('keeps its card until it is paid', async () => {
    await addTempPaymentCardAction(visa);
    await checkInWith('latte');
    const ordered = submitCafeOrderAction();
    // Runs before the order has ended. If the card were looked up only at payment, it would be
    // gone.
    deleteTempPaymentCardAction();
    expect(await ordered).toBeTruthy();
  });

  test('can be placed after a restart', async () => {
    await checkInWith('latte');
    // The store forgets everything, as after a restart, while the session and the service's cart
    // remain. Checking in without an argument takes up the former café again.
    useCafe.setState(useCafe.getInitialState(), true);
    expect(await checkInUserStoreAction()).toBe(true);
    await fetchPaymentCardsAction();
    expect(await submitCafeOrderAction()).toBeTruthy();
  });

  test('for more than there is names what has run out, and the cart stays', async () => {
    // One latte and three tarts make four lines. The refusal names only the tart, and all four
    // lines stay, the latte included.
    await checkInWith('latte', 'lemon-tart', 'lemon-tart', 'lemon-tart');
    expect(await submitCafeOrderAction()).toBe(false);
    expect(useErrorTexts.getState().cafe?.title).toBe('Item Out of Stock');
    expect(told()).toMatch(/^Sorry! Lemon Tart is no longer/);
    expect(cafeCartSelector(cafe())?.items).toHaveLength(4);
  });

  test('of somebody whom the café no longer serves leads to a new sign-in', async () => {
    await checkInWith('latte');
    await misbehave({ path: ORDER, status: 500, body: { errorCode: 'CAFE_DISABLED' } });
    expect(await submitCafeOrderAction()).toBe(false);
    // This refusal shows up in the app's global modal, not in the café's error texts.
    expect(store.getState().widgets.activeGlobalModal).toBe(GlobalModals.RELOG_ACCOUNT);
  });
});

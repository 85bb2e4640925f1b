/*
 * Dispatches cart actions to the real store and checks what can be read afterwards from the store,
 * the error texts and the gift status selector.
 */
import { cartGiftApiStatusSelector } from '#/checkout/shopSelectors';
import { useErrorTexts } from '#/navigation/showError';
import { store } from '#/shell/start/store';
import { cartGiftApiStatusActions, handleShowErrorToastMessage, refreshCart } from './cartActions';
import { initialCartState } from './order/cartData';
import { cartItem } from './testing/cartItem';

test('the store shows the order that it was given, whatever becomes of that record later', () => {
  const cart = { ...initialCartState(), items: [cartItem({ quantity: 2 })] };
  const heard = jest.fn();
  const stop = store.subscribe(heard);
  store.dispatch(refreshCart({ cart }));
  stop();
  // Changes the caller's own record after the dispatch; the store still shows the item because
  // `refreshCart` handed on a clone.
  cart.items.pop();
  expect(heard).toHaveBeenCalled();
  expect(store.getState().shop.cart.items).toMatchObject([{ quantity: 2 }]);
});

// Only a plain true shows the error; a text, though truthy, shows nothing.
test.each([
  [true, 'Something went wrong with the order, please try again later!'],
  ['The order is locked.', undefined],
])('an order error told with %j', (hasFailed, text) => {
  // The second argument replaces the whole state, so no text lingers from the case before.
  useErrorTexts.setState({}, true);
  store.dispatch(handleShowErrorToastMessage(hasFailed));
  expect(useErrorTexts.getState().cart?.body).toBe(text);
});

test('how the saving of gift options stands is led by its actions', () => {
  const { failed, clear } = cartGiftApiStatusActions.actions;
  store.dispatch(failed);
  expect(cartGiftApiStatusSelector()).toBe('failed');
  store.dispatch(clear);
  expect(cartGiftApiStatusSelector()).toBeNull();
});

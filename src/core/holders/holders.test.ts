/*
 * Checks the shared state holders: when they come within reach, how requests and form errors are
 * recorded, what a leaving customer takes along, and when a view is built. The tests work on the
 * real module-level holders, so what one test leaves behind is there for the next. The link made
 * by `linkHolders` is never undone, so the test that expects `undefined` has to run first.
 */
import { act, renderHook } from '@testing-library/react-native';
import { forgetCustomer } from '#/core/customer';
import { getApi } from './accessors';
import { useApi } from './api';
import { createHolder, linkHolders } from './createHolder';
import { createView } from './createView';
import { useFormContext } from './forms';

test('a holder is out of reach until the screens show', () => {
  expect(getApi()).toBeUndefined();
  linkHolders();
  expect(getApi()).toBe(useApi.getState());
});

test('a request keeps its start through to its end', () => {
  const { fetching, success, failed, reset } = useApi.getState();
  const cart = () => useApi.getState().apiState.cart;
  fetching('cart');
  // `dateStated` is set by `fetching` alone; `success` and `failed` copy it from the status before
  // them, so the same value must turn up in both.
  const { dateStated } = cart();
  success('cart');
  expect(cart()).toEqual({ requestStatus: 'success', dateStated, dateCompleted: expect.any(Number), error: null });
  failed('cart', 'Sold out');
  expect(cart()).toMatchObject({ requestStatus: 'failed', dateStated, error: 'Sold out' });
  reset('cart');
  expect(cart().requestStatus).toBeNull();
});

test('a request by id can be looked up by its id in `statusesById` alone', () => {
  const { fetchingBook, failedBook } = useApi.getState();
  fetchingBook('events', 'A');
  fetchingBook('events', 'B');
  failedBook('events', 'A', 'gone');
  const { apiState, statusesById } = useApi.getState();
  // Both ids were written to the one key "ean", each replacing the last, so "A" and "B" can only
  // be told apart in `statusesById`.
  expect(Object.keys(apiState.events)).toEqual(['ean']);
  expect(statusesById.events).toMatchObject({ A: { requestStatus: 'failed' }, B: { requestStatus: 'fetching' } });
});

test('a field has one message, and a form without messages is gone', () => {
  const { setformErrorMessagesAction: set, clearFormErrorMessagesAction: clear } = useFormContext.getState();
  const errors = () => useFormContext.getState().formErrors;
  set('signup', 'email', 'Missing');
  set('signup', 'name', 'Too long');
  // The old entry for "email" is filtered out and the new one appended, which is why "name" now
  // comes first.
  set('signup', 'email', 'Taken');
  expect(errors().signup?.errorMessage).toEqual([
    { formFieldId: 'name', error: 'Too long' },
    { formFieldId: 'email', error: 'Taken' },
  ]);
  clear('signup', 'name');
  clear('signup', 'email');
  // Clearing a form that has no errors returns the holder unchanged.
  clear('other');
  expect(errors()).toEqual({});
});

test('what a holder keeps goes with the customer, unless it outlasts them', () => {
  const init = () => ({
    homeDetails: null,
    lastResults: [],
    isRefused: false,
    async getHomeDetails() {},
    debugMode: false,
    setDebugMode() {},
  });
  const ofCustomer = createHolder('home', init).useHolder;
  const ofDevice = createHolder('home', init, { outlastsCustomer: true }).useHolder;
  for (const holder of [ofCustomer, ofDevice]) holder.setState({ debugMode: true });
  forgetCustomer();
  expect(ofCustomer.getState().debugMode).toBe(false);
  expect(ofDevice.getState().debugMode).toBe(true);
});

test('a view is put together when it is read, and follows what it shows', () => {
  const show = jest.fn(() => useApi.getState());
  // Registers under "api" again, so from here on `getApi` reads through this view.
  const useView = createView('api', [useApi], show);
  useApi.getState().fetching('cart');
  expect(show).not.toHaveBeenCalled();

  const { result } = renderHook(() => useView(({ apiState }) => apiState.cart.requestStatus));
  act(() => useApi.getState().success('cart'));
  expect(result.current).toBe('success');
});

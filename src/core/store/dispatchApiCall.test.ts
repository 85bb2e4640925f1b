/*
 * Checks which actions `dispatchApiCall` sends for each way a call can end, with a mock in place
 * of the store's `dispatch`.
 */
import type { ApiResponse } from '#/core/http/apiResponse';
import { dispatchApiCall } from './dispatchApiCall';
import { makeApiActionsWithIdPayloadMaker } from './requestStatus';

/**
 * Failed unless a test says otherwise, though the status is 200: success is decided by `ok` alone.
 */
const reply = (facts: Partial<ApiResponse>): ApiResponse => ({
  ok: false,
  status: 200,
  data: null,
  headers: {},
  ...facts,
});
const generic = 'Oops, something went wrong!\nPlease try again.';

test.each([
  ['a good reply', async () => reply({ ok: true }), 'API_CART_SUCCESS', undefined],
  ['a reason', async () => reply({ data: { response: { message: 'Sold out' } } }), 'API_CART_FAILED', 'Sold out'],
  ['an empty reason', async () => reply({ data: { response: { message: '' } } }), 'API_CART_FAILED', generic],
  ['an exception', () => Promise.reject(new Error('offline')), 'API_CART_FAILED', generic],
])('%s ends the status of its id', async (_, call, type, error) => {
  const dispatch = jest.fn();
  await dispatchApiCall(dispatch, makeApiActionsWithIdPayloadMaker('cart', 'CART')('7'), call);
  // Each dispatch has one argument, so flattening the calls gives the actions in their order.
  // Without an error, the spread adds no `error` key.
  expect(dispatch.mock.calls.flat()).toEqual([
    { type: 'API_CART_IN_PROGRESS', payload: { id: '7' } },
    { type, payload: { id: '7', ...(error && { error }) } },
  ]);
});

test('a cancelled call leaves the status to the one that took its place', async () => {
  const dispatch = jest.fn();
  await dispatchApiCall(dispatch, makeApiActionsWithIdPayloadMaker('cart', 'CART')(), async () =>
    reply({ status: -999 }),
  );
  // The one action is the start. `ok` is false in this reply, so if cancelling weren't checked
  // first, a failure would follow as the second.
  expect(dispatch).toHaveBeenCalledTimes(1);
});

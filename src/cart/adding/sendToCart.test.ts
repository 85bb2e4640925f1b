/*
 * Checks how `sendToCart` decides whether a product reached the cart when the reply to the add is
 * lost or cancelled. A small simulated gateway keeps its own quantity, apart from the cart on the
 * phone, so the two can disagree as they would after a lost reply. Each test sets up the gateway
 * before it adds, and looks at both the outcome and what the customer is told.
 */
import { useCartContext } from '#/cart/CartContext';
import { addItemToCart } from '#/cart/calls/cartCalls';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { getCancelledAPIResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { showError } from '#/navigation/showError';
import { sendToCart } from './sendToCart';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/navigation/showError', () => ({ showError: jest.fn() }));

const reply = (data: object) => ({
  ok: true,
  status: 200,
  headers: {},
  data: { response: { success: true }, ...data },
});
const lost = getStandardFailureAPIResponse();

/** A gateway whose cart holds so many copies, and that acts on an add or doesn't before it answers. */
function gateway({ copies, acts, answer, isCartAway = false }: Gateway) {
  let quantity = copies;
  let hasAdded = false;
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    if (endpoint === CommerceEndpoints.ADD_ITEM_TO_ORDER) {
      // Counts the copy before answering, so an add can succeed although its reply is lost.
      if (acts) quantity++;
      hasAdded = true;
      return answer as never;
    }
    if (endpoint !== CommerceEndpoints.GET_ORDER_DETAILS) return reply({}) as never;
    // Order reads fail only after an add, so the cart can still be loaded beforehand.
    if (isCartAway && hasAdded) return lost;
    const line = { id: 'line', catalogRefId: '978', productId: 'prd978', quantity };
    return reply({ order: { commerceItemCount: quantity, commerceItems: quantity ? [line] : [] } }) as never;
  });
}
type Gateway = { copies: number; acts: boolean; answer: object; isCartAway?: boolean };

const add = () => sendToCart('978', () => addItemToCart({ catalogRefIds: '978', quantity: 1, productId: 'prd978' }));

const ADDED = { isAdded: true, lineId: 'line' };
/**
 * `isRefused` needs a reason given by the gateway; without one the customer may try again.
 */
const NOT_ADDED = { isAdded: false, isRefused: false };

// The copies before and after decide: 0 to 1 and 1 to 2 count as added, 1 to 1 as not added. When
// the cart can't be read either, the text only says that it may not have worked.
test.each([
  ['was added to an empty cart', { copies: 0, acts: true }, ADDED, undefined],
  ['was added as another copy', { copies: 1, acts: true }, ADDED, undefined],
  ['was not added', { copies: 1, acts: false }, NOT_ADDED, 'nothing has changed'],
  ['may be in a cart out of reach', { copies: 0, acts: true, isCartAway: true }, NOT_ADDED, 'may not have worked'],
])('when the reply is lost, the cart says that the product %s', async (_, facts, outcome, text) => {
  useCustomer.setState({ isAuthenticated: true });
  gateway({ answer: lost, ...facts });
  // Loads the cart so that `sendToCart` has a number to compare with; without it, a copy found
  // afterwards could be an old one.
  await useCartContext.getState().refreshCart();
  jest.mocked(showError).mockClear();

  expect(await add()).toEqual(outcome);
  if (text) expect(showError).toHaveBeenLastCalledWith('product', { body: expect.stringContaining(text) });
  else expect(showError).not.toHaveBeenCalled();
});

test("a customer who has left isn't told how it ended", async () => {
  // The gateway does add the copy here, yet a cancelled reply leaves no problem to tell, so no
  // error is shown.
  gateway({ copies: 0, acts: true, answer: getCancelledAPIResponse() });
  jest.mocked(showError).mockClear();
  expect(await add()).toEqual(NOT_ADDED);
  expect(showError).not.toHaveBeenCalled();
});

test.each([
  ['has got through', true],
  ['has got lost', false],
])('who presses again while nobody knows of the first copy gets one, whether that %s', async (_, acts) => {
  useCustomer.setState({ isAuthenticated: true });
  gateway({ copies: 0, acts, answer: lost, isCartAway: true });
  expect(await add()).toEqual(NOT_ADDED);
  // The second gateway starts from what the first press really achieved: one copy if it got
  // through, none if it got lost. The phone's cart hasn't learned of either, so both presses carry
  // the same `once` text.
  gateway({ copies: acts ? 1 : 0, acts: true, answer: reply({}) });
  expect(await add()).toMatchObject({ isAdded: true });
  // Once this reload shows one copy, the next press asks for `copy 2 of 978`, which is a new wish
  // and brings the count to 2.
  await useCartContext.getState().refreshCart();
  expect(useCartContext.getState().cartData.itemCount).toBe(1);
  // Whoever has seen it there and presses once more wants another.
  expect(await add()).toMatchObject({ isAdded: true });
  await useCartContext.getState().refreshCart();
  expect(useCartContext.getState().cartData.itemCount).toBe(2);
});

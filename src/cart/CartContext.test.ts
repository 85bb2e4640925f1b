/*
 * Drives the cart holder's reloads against a mocked gateway call, and checks the cart itself, the
 * open modal and the error text. The modal lives in the central store and the text in a holder of
 * its own, so both are reset before each test. The last tests hold back part of one reload to see
 * which order wins when replies overlap.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { linkHolders } from '#/core/holders/createHolder';
import { getCancelledAPIResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { pause } from '#/core/pause';
import { useCustomer } from '#/customer/customer';
import { useErrorTexts } from '#/navigation/showError';
import { store } from '#/shell/start/store';
import { useCartContext } from './CartContext';
import { getOrderDetails } from './calls/cartCalls';
import { initialCartState } from './order/cartData';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const refusal = { formError: true, formExceptions: [{ localizedMessage: '<p>The order is locked.</p>' }] };

beforeEach(() => {
  store.dispatch({ type: '!reset' });
  // `true` replaces the whole state; merging an empty object would leave the previous test's text
  // in place.
  useErrorTexts.setState({}, true);
  useCustomer.setState({ isAuthenticated: true });
});

test('a reload that nobody asked for fails silently', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  await useCartContext.getState().refreshCart({ isQuiet: true, awaitedBy: 'nobody' });
  expect(store.getState().widgets.activeGlobalModal ?? null).toBeNull();
});

// The gateway's own reason, freed of its paragraph tags, comes before the general sentence. A
// cancelled request opens no modal and leaves no text.
test.each([
  ['refused', { ok: false, status: 200, headers: {}, data: refusal }, 'cartError', 'The order is locked.'],
  [
    'out of reach',
    getStandardFailureAPIResponse(),
    'cartError',
    'Something went wrong with the order, please try again later!',
  ],
  ['dropped because the customer has left', getCancelledAPIResponse(), null, undefined],
])('a cart that is %s stays as it was, and the customer learns why', async (_, reply, modal, text) => {
  // A count of 2 set beforehand shows whether a failed reload leaves the cart alone.
  useCartContext.setState({ cartData: { ...initialCartState(), itemCount: 2 } });
  jest.mocked(atgApiRequest).mockResolvedValue(reply);

  await useCartContext.getState().refreshCart();
  expect(useCartContext.getState().cartData.itemCount).toBe(2);
  expect(store.getState().widgets.activeGlobalModal ?? null).toEqual(modal);
  expect(useErrorTexts.getState().cart?.body).toBe(text);
});

test.each([
  ['takes the place of a newer one', () => useCartContext.getState().refreshCart()],
  ['brings back the number before another reader', () => getOrderDetails()],
])('no older order whose notes come late %s', async (_, readAgain) => {
  linkHolders();
  const order = { id: 'o1', commerceItems: [], paymentGroups: [] };
  let bringNotes = () => {};
  const lateNotes = new Promise<void>((resolve) => {
    bringNotes = resolve;
  });
  // Handed out in the order of the reads: the older reload gets the order with 2 pieces, the later
  // read the one with 1.
  const answers = [{ order: { ...order, commerceItemCount: 2 } }, { order: { ...order, commerceItemCount: 1 } }];
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint, awaitedBy }) => {
    // Holds back only the background reload's calls other than the order itself, so that it has
    // its order but can't finish yet.
    if (awaitedBy === 'nobody' && !endpoint.endsWith('detailed')) await lateNotes;
    const data = endpoint.endsWith('detailed') ? answers.shift() : {};
    return { ok: true, status: 200, headers: {}, data: data as never };
  });
  const older = useCartContext.getState().refreshCart({ awaitedBy: 'nobody' });
  // Lets the older reload fetch its order first; otherwise the two reads could swap answers.
  await pause(0);
  await readAgain();
  expect(useCartContext.getState().cartData.itemCount).toBe(1);
  // The older reload now finishes last with its count of 2, which must not replace the 1 already
  // shown.
  bringNotes();
  await older;
  expect(useCartContext.getState().cartData.itemCount).toBe(1);
});

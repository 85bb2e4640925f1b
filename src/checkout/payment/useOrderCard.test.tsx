/*
 * Plays out the races between the usual card, which useOrderCard puts on an order by itself, and
 * another card that the customer adds or picks meanwhile; the customer's card has to win. A fake
 * gateway answers the calls, while each test's act callback appends to payers, whose last entry is
 * the card that the next reply reports. The first test runs the hook alone, the second presses its
 * way through PaymentDetails. Both payers and visit are shared and renewed before each test.
 */
import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { cartItem } from '#/cart/testing/cartItem';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { linkHolders } from '#/core/holders/createHolder';
import { axiosAtgGateway } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { useCustomer } from '#/customer/customer';
import { useSavedCards } from '#/payment/savedCards';
import { StepArea } from '../StepArea';
import { CheckoutStep } from '../steps';
import { type CheckoutVisit, CheckoutVisitProvider, createCheckoutVisit } from '../visit/checkoutVisit';
import { PaymentDetails } from './PaymentDetails';
import { useOrderCard } from './useOrderCard';

const USUAL = '1111';
const OTHER = '4444';

/**
 * Nickname and display number are equal on purpose: the nickname that a request sends can go
 * straight into payers and come back as the card number of the order. Only the first is a default,
 * which makes it the one that usualCardOf picks.
 */
const cards = [
  { creditCardNickName: USUAL, displayNumber: USUAL, creditCardType: 'visa', defaultPayment: true, billingAddress: {} },
  { creditCardNickName: OTHER, displayNumber: OTHER, creditCardType: 'masterCard', billingAddress: {} },
];

let visit: CheckoutVisit;
const AtCheckout = ({ children }: PropsWithChildren) => (
  <CheckoutVisitProvider value={visit}>
    <StepArea step={CheckoutStep.PAYMENT}>{children}</StepArea>
  </CheckoutVisitProvider>
);

/** The cards that the order has been given, one after the other. */
let payers: string[];

/** Answers with the order as it is when a call arrives. What the call does to it comes after that. */
const answerCalls = (act: (path: string, body: unknown) => unknown) =>
  answerRequests(axiosAtgGateway, async ({ url = '', body }) => {
    // Only the newest payer shows up: an empty list gives no payment group, and 1111 followed by
    // 4444 gives a single group with 4444.
    const order = {
      id: 'o1',
      commerceItems: [{ id: 'ci1', productId: 'prd1', catalogRefId: '1', quantity: 1 }],
      paymentGroups: payers.slice(-1).map((creditCardNumber) => ({ paymentMethod: 'creditCard', creditCardNumber })),
    };
    // Awaited, so a test can hold a reply back by returning a promise from act. The path is cut
    // down to its last segment, slash included.
    await act(url.slice(url.lastIndexOf('/')), body);
    return { data: { response: { success: true, orderSummaryDetails: { orderTotal: 15 } }, order } };
  });

beforeAll(() => {
  plugInPhone();
  linkHolders();
});

beforeEach(() => {
  payers = [];
  visit = createCheckoutVisit(false);
  useCustomer.setState({ isAuthenticated: true, atgProfile: { atgUserId: '1001' } as never });
  useCartContext.setState({ cartData: { ...initialCartState(), id: 'o1', items: [cartItem()] } });
  // The load that does nothing keeps the hook's own loading from replacing this list.
  useSavedCards.setState({ cards: { data: cards as never, status: 'loaded' }, load: async () => {} });
});

test('a card that is added while the usual one is being put on the order pays for it', async () => {
  let addNewCard: (() => void) | undefined = () => atgApiRequest({ method: 'POST', endpoint: '/new' });
  answerCalls((path) => {
    if (path === '/selectPayment') payers.push(USUAL);
    if (path === '/new') payers.push(OTHER);
    if (path === '/detailed') {
      // Right after the gateway has said that nobody pays yet.
      addNewCard?.();
      // Cleared after the first look, so that later ones don't add the card again.
      addNewCard = undefined;
    }
  });

  renderHook(useOrderCard, { wrapper: AtCheckout });
  await waitFor(() => expect(useCartContext.getState().cartData.selectedCard?.displayNumber).toBe(OTHER));
  expect(payers.at(-1)).toBe(OTHER);
});

test.each(['before', 'after'])(
  'a card that is chosen while the usual one is on its way pays, by a press %s that has come',
  async (moment) => {
    let letUsualCome = () => {};
    // Holds back the replies to each selectPayment call until letUsualCome runs. Once resolved it
    // delays nothing, so the call for the other card is answered at once.
    const usualComes = new Promise<void>((resolve) => {
      letUsualCome = resolve;
    });
    answerCalls((path, body) => {
      if (path !== '/selectPayment') return;
      payers.push((body as { cardNickName: string }).cardNickName);
      return usualComes;
    });
    visit.getState().settle(CheckoutStep.SHIPPING_ADDRESS);

    render(<PaymentDetails />, { wrapper: AtCheckout });
    // The usual card must have been sent before the press, or there would be no race to test.
    await waitFor(() => expect(payers).toEqual([USUAL]));
    fireEvent.press(screen.getByLabelText(/^Select, Mastercard/));
    if (moment === 'after') {
      letUsualCome();
      await waitFor(() => expect(screen.getByRole('radio', { name: /Visa/ })).not.toBeBusy());
    }
    fireEvent.press(screen.getByText('Continue'));
    // Releases the reply in the "before" case, where Continue was pressed while it was still out.
    // In the "after" case the promise is resolved already and this changes nothing.
    letUsualCome();
    await screen.findByLabelText('edit payment details');
    // The exact list also shows that the chosen card was sent once and the usual one not again.
    expect(payers).toEqual([USUAL, OTHER]);
  },
);

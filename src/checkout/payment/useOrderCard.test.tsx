import { renderHook, waitFor } from '@testing-library/react-native';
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
import { CheckoutVisitProvider, createCheckoutVisit } from '../visit/checkoutVisit';
import { useOrderCard } from './useOrderCard';

const USUAL = '1111';
const NEW = '4444';

const visit = createCheckoutVisit(false);
const AtCheckout = ({ children }: PropsWithChildren) => (
  <CheckoutVisitProvider value={visit}>{children}</CheckoutVisitProvider>
);

beforeAll(() => {
  plugInPhone();
  linkHolders();
});

test('a card that is added while the usual one is being put on the order pays for it', async () => {
  const payers: string[] = [];
  const order = () => ({
    id: 'o1',
    commerceItems: [{ id: 'ci1', productId: 'prd1', catalogRefId: '1', quantity: 1 }],
    paymentGroups: payers.slice(-1).map((creditCardNumber) => ({ paymentMethod: 'creditCard', creditCardNumber })),
  });
  let addNewCard: (() => void) | undefined = () => atgApiRequest({ method: 'POST', endpoint: '/new' });
  answerRequests(axiosAtgGateway, async ({ url = '' }) => {
    const reply = { data: { response: { success: true, orderSummaryDetails: { orderTotal: 15 } }, order: order() } };
    if (url.endsWith('/selectPayment')) payers.push(USUAL);
    if (url.endsWith('/new')) payers.push(NEW);
    if (url.endsWith('/detailed')) {
      // Right after the gateway has said that nobody pays yet.
      addNewCard?.();
      addNewCard = undefined;
    }
    return reply;
  });
  useCustomer.setState({ isAuthenticated: true });
  useCartContext.setState({ cartData: { ...initialCartState(), id: 'o1', items: [cartItem()] } });
  const card = { creditCardNickName: 'Visa', creditCardType: 'visa', displayNumber: USUAL, defaultPayment: true };
  useSavedCards.setState({ cards: { data: [card as never], status: 'loaded' } });

  renderHook(useOrderCard, { wrapper: AtCheckout });
  await waitFor(() => expect(useCartContext.getState().cartData.selectedCard?.displayNumber).toBe(NEW));
  expect(payers.at(-1)).toBe(NEW);
});

import { useCartContext } from '#/cart/CartContext';
import { settle } from '#/cart/cartError';
import { useFormContext } from '#/core/holders/forms';
import { logDanger } from '#/core/log/console';
import { validateisCvvRequired } from '#/core/validation/validators';
import { CVV_FIELD, CVV_FORM } from '#/payment/cards/cvvForm';
import { isCvvRequired } from '#/payment/paymentCalls';
import type { CheckoutVisit } from '../visit/checkoutVisit';
import { attempt } from './attempt';
import { sendOrder } from './sendOrder';

/** Places the order, unless its card has to be confirmed first: the screen asks for the security code then. */
export const placeOrder = (visit: CheckoutVisit) =>
  attempt(async () => {
    if (!(await isPriced())) return;
    const { id: orderId } = useCartContext.getState().cartData;
    const reply = await settle(isCvvRequired({ orderId }));
    // Who has left meanwhile doesn't want it any more.
    if (!visit.getState().isOpen) return;
    const { success, errorMessage } = validateisCvvRequired(reply);
    if (!success) {
      logDanger(`Nobody knows whether the security code is needed: ${errorMessage}`);
      return visit.setState({ orderError: 'Your order was not placed. Please try again.' });
    }
    if (reply.data?.cvvRequired === 'true') return visit.setState({ isCvvAsked: true });
    await sendOrder(visit);
  });

/** Goes on with the security code that the customer has typed. */
export const confirmCvv = (visit: CheckoutVisit) =>
  attempt(async () => {
    if (visit.getState().cvv === '') {
      return useFormContext.getState().setformErrorMessagesAction(CVV_FORM, CVV_FIELD, 'Valid CVV is required');
    }
    visit.setState({ isCvvAsked: false });
    await sendOrder(visit);
  });

/** Nobody orders without knowing what it costs. */
async function isPriced() {
  if (!useCartContext.getState().cartOrderSummary) await useCartContext.getState().getShopOrderSummaryAction();
  return useCartContext.getState().cartOrderSummary !== undefined;
}

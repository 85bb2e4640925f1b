import type { FastifyInstance } from 'fastify';
import { formRefusal } from '../replies';
import { addAddressCalls } from './addressCalls';
import { addCartCalls } from './cartCalls';
import { addDeliveryCalls } from './deliveryCalls';
import { addDiscountCalls } from './discountCalls';
import { openOrder } from './orderCalls';
import { addPaymentCalls } from './paymentCalls';
import { addPurchaseCalls } from './purchaseCalls';

/** Every call that changes the open order. */
export function addCheckoutCalls(gateway: FastifyInstance) {
  gateway.register(
    async (cart) => {
      cart.addHook('preHandler', async ({ shopper }) => {
        shopper.order.changed = Date.now();
      });
      addPurchaseCalls(cart);
      addCartCalls(cart);
      addDiscountCalls(cart);
      addDeliveryCalls(cart);
      addAddressCalls(cart);
      addPaymentCalls(cart);

      cart.post('/checkout', ({ shopper }) =>
        shopper.order.lines.length > 0 ? openOrder(shopper) : formRefusal('QF306', 'Your cart is empty.'),
      );
      // Prices are worked out anew with every reply; this one has a form of its own.
      cart.post('/repriceOrder', () => ({ success: { messageCode: 'ORDER_REPRICED_SUCCESSFULLY' } }));
    },
    { prefix: '/ecom/cart-checkout' },
  );
}

/*
 * Turns the open order into a placed one and lets it be looked up later. `commitOrder` settles the
 * email address, asks `missingIn` whether anything is lacking, and only then calls `buy`, which
 * charges gift cards and rewards, stores the order, sends the mail and closes the cart. The
 * lookups start from the order number and read the placed order without changing it.
 */
import type { FastifyInstance } from 'fastify';
import { products } from '../../catalogue/products';
import { fateOf } from '../../orders/fates';
import { giftCardByNumber } from '../../orders/giftCards';
import { confirmationRecord, orderAccountRecord } from '../../orders/orderAccountRecord';
import { orderRecord } from '../../orders/orderRecord';
import { paidPriceOf } from '../../orders/paidPrice';
import { placedOrderByNumber, placeOrder } from '../../orders/placedOrders';
import { shippingGroupsOf } from '../../orders/shippingGroups';
import { speedsFor } from '../../orders/speeds';
import { totalsOf } from '../../orders/totals';
import { putInOutbox } from '../../outbox';
import { isConfirmedBy } from '../../payment/payPage';
import { closeOrder, type Shopper } from '../../session/shoppers';
import { done, refusal } from '../replies';

const NO_NUMBER = refusal('QF641', 'Please enter valid order number.');
const UNKNOWN_ORDER = refusal('QF641', 'Sorry, this order number doesnt match our records. Please try again.');
const NOT_THEIRS = refusal('QF641', 'You do not have permission to view this order.');

/** Buying what the cart holds, and looking it up afterwards. */
export function addPlacedOrderCalls(gateway: FastifyInstance) {
  type Commit = { email?: string; cvv?: string };
  gateway.post<{ Body: Commit }>('/ecom/order-details/v1/commitOrder', ({ body, shopper }) => {
    // The account's address wins over the one in the request, and the order's own comes last. With
    // `||` an empty text also passes to the next.
    const email = shopper.customer?.email || body.email || shopper.order.email;
    const missing = email ? missingIn(shopper, body.cvv) : 'Please enter your email address.';
    return missing ? refusal('QF801', missing) : buy(shopper, email);
  });

  type Wanted = { orderId?: string; email?: string; pageType?: string };
  gateway.post<{ Body: Wanted }>('/ecom/order-details/v1/getOrderDetails', ({ body }) => {
    const number = body.orderId ?? '';
    const found = placedOrderByNumber(number);
    // A number of digits only, such as '123', is reported as unknown; 'abc' or an empty one as not
    // valid.
    if (!found) return /^\d+$/.test(number) ? UNKNOWN_ORDER : NO_NUMBER;
    // Whoever knows the number and the address may see the order, signed in or not.
    if (found.email.toLowerCase() !== body.email?.toLowerCase()) return NOT_THEIRS;
    const record = body.pageType === 'ThankYou' ? confirmationRecord(found) : orderAccountRecord(found);
    return done({ maOrderDetails: record, qfOrderDetails: null, atgOrderId: found.order.id });
  });

  gateway.post<{ Body: { qfOrderId?: string } }>('/ecom/order-details/getBOPISPostOrderDetails', ({ body }) => {
    const placed = placedOrderByNumber(body.qfOrderId ?? '');
    // An unknown order gives no lines, and so a success with an empty list.
    const lines = placed?.order.lines.filter(({ isPickup }) => isPickup) ?? [];
    // The store knows first that something is ready; what came after that stands in the order.
    const storeStatus = (status: string) => (status === 'Processing' ? 'Ready for Pickup' : status);
    const orderLines = lines.map((line) => ({
      ean: line.ean,
      itemStatus: [{ quantityStatus: placed && storeStatus(fateOf(placed, line).status) }],
    }));
    return done({ bOPISOrderDetails: { orderLines } });
  });
}

/** What still stands between the customer and the order. */
function missingIn({ order, customer }: Shopper, cvv?: string) {
  // The checks stop at the first thing missing, so the customer is told one thing at a time, from
  // cart to card.
  if (order.lines.length === 0) return 'Your cart is empty.';
  // A group with speeds to choose from has to be shipped. If no group has any, the order needs no
  // address.
  const isSent = shippingGroupsOf(order).some((group) => speedsFor(group, customer).length > 0);
  if (isSent && !order.shippingAddress) return 'Please enter a shipping address.';
  // When gift cards or other discounts bring the amount to 0, no card is needed.
  if (totalsOf(order, customer).toPay > 0 && !order.card) return 'Please enter a payment card.';
  // A card confirmed earlier passes without a code; a saved card that was only selected needs one
  // now.
  if (order.card && !order.isCardConfirmed && !isConfirmedBy(cvv)) return "Your card's security code is not valid.";
  return null;
}

/**
 * Call only after `missingIn` has returned null, as nothing is checked again here. The totals are
 * worked out once at the start, and the same figures are used for the charges, the stored order
 * and the mail.
 */
function buy(shopper: Shopper, email: string) {
  const { order, customer } = shopper;
  const totals = totalsOf(order, customer);
  // Taken before balances and rewards go down, so that the reply is worked out from the same state
  // as the totals.
  const record = orderRecord(order, customer);
  for (const [number, amount] of Object.entries(totals.giftCards)) {
    const card = giftCardByNumber(number);
    // A card with 50 of which 20 was applied is left with 30.
    if (card) card.balance -= amount;
  }
  if (customer?.membership) customer.membership.rewardDollars -= totals.rewards;
  // Each eBook line adds its ean once, whatever its quantity. For a guest nothing is added.
  customer?.ownedEbooks.push(...order.lines.map(({ ean }) => ean).filter((ean) => products[ean]?.skuType === 'eBook'));
  // The lines are copied, so the price paid is fixed in the placed order while the open order's
  // lines stay as they are.
  const lines = order.lines.map((line) => ({ ...line, price: paidPriceOf(line, customer) }));
  const { number } = placeOrder({ ...order, lines }, totals, email);
  putInOutbox('mail', { to: email, subject: `Your order ${number}`, text: `Total: $${totals.total.toFixed(2)}` });
  // Comes last, so the cart is not closed if placing the order throws.
  closeOrder(shopper);
  return { ...done(), QFOrderId: number, order: record };
}

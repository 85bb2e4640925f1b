/*
 * Runs four orders through isUnpaid and isBillingMissing, to pin down that the second needs both a
 * gift card and an amount still to pay. Each row starts from the initial cart and sets only the
 * means and the total that it names.
 */
import { type CartData, initialCartState } from '#/cart/order/cartData';
import { normalizeShopOrderSummaryResponseData } from '#/cart/order/orderSummary';
import { isBillingMissing, isUnpaid } from './payment';

const giftCards = [{ paymentId: 'pg1', paymentMethod: 'giftCard', giftCardNumber: '600', discountAmount: 5 }];
const selectedCard = { creditCardNumber: '1111', displayNumber: '1111', nameOnCard: 'Ada Reader' };

type Means = { giftCards?: typeof giftCards; selectedCard?: CartData['selectedCard'] };

// The total is what remains after gift cards: 15 less 5 gives the 10 of the first row. Neither
// function subtracts anything itself, so a row has to state the remainder.
test.each<[string, Means, total: number, expected: object]>([
  ['gift cards for a part of it', { giftCards }, 10, { isUnpaid: true, isBillingMissing: true }],
  ['gift cards for all of it', { giftCards }, 0, { isUnpaid: false, isBillingMissing: false }],
  ['gift cards that were taken back', {}, 15, { isUnpaid: true, isBillingMissing: false }],
  ['a payment card', { selectedCard }, 15, { isUnpaid: false, isBillingMissing: false }],
])('what an order lacks that is paid by %s', (_, means, total, expected) => {
  const cart = initialCartState();
  const order = {
    cartData: {
      ...cart,
      selectedCard: means.selectedCard,
      discounts: { ...cart.discounts, giftCards: means.giftCards ?? [] },
    },
    cartOrderSummary: { ...normalizeShopOrderSummaryResponseData(null), total },
  };
  expect({ isUnpaid: isUnpaid(order), isBillingMissing: isBillingMissing(order) }).toEqual(expected);
});

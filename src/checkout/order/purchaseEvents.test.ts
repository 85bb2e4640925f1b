/*
 * Checks that a purchase is reported with the same figures whether or not the gateway's reply
 * holds the order's record. The purchase and the record describe one sale in two shapes, so both
 * rows share one set of expectations.
 */
import { initialCartState } from '#/cart/order/cartData';
import { normalizeShopOrderSummaryResponseData } from '#/cart/order/orderSummary';
import { cartItem } from '#/cart/testing/cartItem';
import { LL_CHECKOUT_COMPLETED } from '#/core/analytics/events';
import { engagement } from '#/platform/engagement';
import { forgetRecords } from '#/platform/recorder';
import { reportPurchase } from './purchaseEvents';

const { priceInfo, ...cart } = initialCartState();

/** Paid with a gift card of $20, and the rest by card. */
const purchase = {
  cart: { ...cart, itemCount: 2, items: [cartItem({ giftItem: true })], priceInfo: { ...priceInfo, total: 35.5 } },
  summary: { ...normalizeShopOrderSummaryResponseData(null), total: 15.5 },
  initialMembershipType: '',
  hasJoinedRewards: false,
};
/**
 * The groups add up to the total, 15.5 + 20 = 35.5, and the gift card's share must stay out of
 * orderTotal.
 */
const order = {
  commerceItemCount: 2,
  commerceItems: [{ giftItem: true }],
  priceInfo: { total: 35.5 },
  paymentGroups: [{ amount: 15.5 }, { amount: 20, giftCardNumber: '600' }],
};

test.each([
  ['its record', order],
  ['no record, because the reply got lost', undefined],
])('an order is told with what it cost when the gateway gives %s', (_, reply) => {
  // Both rows write to the same records: the first row's would otherwise satisfy the second.
  forgetRecords();
  reportPurchase(purchase, reply);
  expect(engagement.records).toContainEqual({
    call: 'tagEvent',
    details: {
      name: LL_CHECKOUT_COMPLETED,
      attributes: expect.objectContaining({ qty: 2, orderTotal: 15.5, gift: 'yes' }),
    },
  });
  // Here the gift card's share counts: 35.5 * 100 = 3550.
  expect(engagement.records).toContainEqual({
    call: 'tagCompletedCheckout',
    details: { totalPrice: 3550, itemCount: 2 },
  });
});

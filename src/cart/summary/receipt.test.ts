/*
 * Checks the receipt from the gateway's record down to the texts on the screen. Each record passes
 * through the real normalizer before receiptOf sees it, so a change in either can fail a row here.
 */
import type { OrderSummaryRecord } from '#/cart/order/orderReply';
import { normalizeShopOrderSummaryResponseData } from '#/cart/order/orderSummary';
import { receiptOf } from './receipt';

const facts = { itemsText: '2 items', hasShippedItems: true, isCartPage: true };

/**
 * Without a record the summary stays undefined, which differs from an empty record: the first
 * gives dashes, the second "$0.00".
 */
const linesFor = (orderSummaryDetails?: OrderSummaryRecord, more = {}) => {
  const summary = orderSummaryDetails && normalizeShopOrderSummaryResponseData({ response: { orderSummaryDetails } });
  return receiptOf(summary, { ...facts, ...more }).map(({ label, amount }) => `${label} ${amount}`);
};

// Discounts come as 10 and rewards as -5, yet both are shown with a single minus. The gift cards
// of 10 and 15.25 make one line of -$25.25.
test.each<[string, string[], string[]]>([
  [
    'everything at once',
    linesFor({
      orderRawSubtotal: 1234.5,
      discounts: 10,
      rewardsApplied: -5,
      giftWrapItemPrice: 4.99,
      estimatedShipping: 5.5,
      pickUpInStore: 'free',
      estimatedTax: 1.2,
      appliedGiftCardDetails: { a: 10, b: 15.25 },
      caRecyclingFee: 0.25,
      orderTotal: 1206.19,
    }),
    [
      'Subtotal (2 items) $1,234.50',
      'Discounts -$10.00',
      'Rewards Applied -$5.00',
      'Gift Wraps $4.99',
      'Estimated Shipping $5.50',
      'Pick up in Store Free',
      'Estimated Tax $1.20',
      'Q&F Gift Cards -$25.25',
      'Recycle Fee $0.25',
      'Order Total $1,206.19',
    ],
  ],
  [
    'free shipping in checkout',
    linesFor({ estimatedShipping: 0 }, { isCartPage: false }),
    ['Subtotal (2 items) $0.00', 'Shipping Free', 'Estimated Tax $0.00', 'Order Total $0.00'],
  ],
  [
    'before anything is known',
    linesFor(undefined),
    ['Subtotal (2 items) –', 'Estimated Shipping –', 'Estimated Tax –', 'Order Total –'],
  ],
])('the receipt: %s', (_, lines, expected) => {
  expect(lines).toEqual(expected);
});

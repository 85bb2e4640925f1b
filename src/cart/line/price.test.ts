/*
 * Checks which current and former price linePriceOf gives, with each case laying its own facts
 * over the defaults of cartItem.
 */
import { cartItem } from '#/cart/testing/cartItem';
import { linePriceOf } from './price';

/**
 * A total of 27 for 2 pieces gives 13.5 each. The reward message alone isn't enough: the case has
 * to add a promotion message.
 */
const member = { bookDetails: { eanChar: '1', rewardMessage1: 'For members' }, totalAmount: 27, quantity: 2 };

test.each([
  ['without a reduction', { salePrice: 20 }, { current: 20 }],
  ['on sale', { salePrice: 15, unitAmount: 15 }, { current: 15, former: 20 }],
  ['made cheaper by a promotion', { salePrice: 20, unitAmount: 18 }, { current: 18, former: 20 }],
  ['not on sale, with a message', { promotionCartMessage: 'Buy 2' }, { current: 20, former: 20 }],
  ['with a price for members', { promotionCartMessage: 'Members', ...member }, { current: 13.5, former: 20 }],
  ['of a gift card', { commerceitemclasstype: 'giftCardCommerceItem', giftCardAmount: 25 }, { current: 25 }],
])('the price of an item %s', (_, facts, expected) => {
  expect(linePriceOf(cartItem(facts))).toEqual(expected);
});

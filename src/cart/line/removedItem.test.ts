import { cartItem } from '#/cart/testing/cartItem';
import { canComeBack } from './removedItem';

const book = cartItem({ gwp: { giftEan: 'gift' } });
const gift = cartItem({ id: 'gift', ean: 'gift' });

test.each([
  ['a book, with its free gift', book, true],
  ['a free gift alone', gift, false],
  ['a protection plan', cartItem({ skuType: 'Warranty' }), false],
  ['what had a plan', cartItem({ protectionPlanItem: { originalItemId: 'plan' } }), false],
  ['what was wrapped', cartItem({ hasGiftWrap: true }), false],
  ['what was picked up', cartItem({ shipItem: false }), false],
  ['a gift card with its message', cartItem({ commerceitemclasstype: 'giftCardCommerceItem' }), false],
])('whether %s would come back as it was', (_, item, expected) => {
  expect(canComeBack(item, [book, gift])).toBe(expected);
});

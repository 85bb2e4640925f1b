/*
 * Checks the gift rules without any screen: first how presses on the boxes change the wishes, then
 * which items giftSelectionOf reports and with what content.
 */
import { cartItem } from '#/cart/testing/cartItem';
import { type GiftPart, giftSelectionOf, lacksReceipt, toggled, wishesOf } from './giftWishes';

/**
 * Plays the presses in order, each on the wishes the one before has left, starting from what an
 * untouched test item holds.
 */
const after = (...presses: GiftPart[]) => presses.reduce(toggled, wishesOf(cartItem()));

test.each<[string, GiftPart[], string[], boolean]>([
  ['a message brings a receipt', ['message'], ['hasReceipt', 'hasMessage'], false],
  ['wrap brings a receipt', ['wrap'], ['hasReceipt', 'hasWrap'], false],
  ['the receipt stays when the message goes', ['message', 'message'], ['hasReceipt'], false],
  ['wrap without a receipt is not possible', ['wrap', 'receipt'], ['hasWrap'], true],
  [
    'wrap brings the missing receipt of a message',
    ['message', 'receipt', 'wrap'],
    ['hasReceipt', 'hasMessage', 'hasWrap'],
    false,
  ],
])('%s', (_, presses, ticked, isMissing) => {
  const wishes = after(...presses);
  // Collects the names of the ticked boxes. The message text is a string, so the comparison with
  // true drops it, and the names come in the order in which wishesOf lists them.
  expect(Object.entries(wishes).flatMap(([name, value]) => (value === true ? name : []))).toEqual(ticked);
  expect(lacksReceipt(wishes)).toBe(isMissing);
});

test('every gift is sent, and what the customer no longer wants for one', () => {
  const items = [
    cartItem({ id: 'plain' }),
    cartItem({ id: 'kept', giftItem: true, giftMessage: 'For you' }),
    cartItem({ id: 'unwrapped', hasGiftWrap: true }),
    cartItem({ id: 'new' }),
    cartItem({ id: 'withoutReceipt' }),
  ];
  const nothing = wishesOf(cartItem());
  const withMessage = { ...nothing, hasMessage: true, message: ' Enjoy! ' };
  // 'plain' and 'kept' have no entry, so their wishes are read from the order itself.
  const wishes = { unwrapped: nothing, new: { ...withMessage, hasReceipt: true }, withoutReceipt: withMessage };
  // 'plain' is absent as it was never a gift, 'withoutReceipt' because a message alone makes none.
  // 'unwrapped' is listed with everything off, since the order still holds its wrap.
  expect(giftSelectionOf(items, wishes)).toEqual({
    kept: { isGift: true, hasWrap: false, message: 'For you' },
    unwrapped: { isGift: false, hasWrap: false, message: '' },
    new: { isGift: true, hasWrap: false, message: 'Enjoy!' },
  });
});

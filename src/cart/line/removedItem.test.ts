/*
 * Checks which items may be brought back after removal, and that the hook keeps the right one when
 * removals overlap. The first test calls canComeBack directly, and the second drives
 * useItemsWithRemoved against the real cart store.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { cartItem } from '#/cart/testing/cartItem';
import { canComeBack, useItemsWithRemoved } from './removedItem';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The hook forgets the removed item once its screen loses focus, so a constant true keeps it for
  // the whole test.
  useIsFocused: () => true,
}));

/**
 * Its giftEan equals the ean of the gift, and it stands above the gift in the list, so giverOf
 * finds it and the gift can't come back alone.
 */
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

test('an item that stays after all takes no other back that was removed meanwhile', () => {
  const [emma, hound] = [cartItem({ id: 'emma', ean: '1' }), cartItem({ id: 'hound', ean: '2' })];
  useCartContext.setState({ cartData: { ...initialCartState(), items: [emma, hound] } });
  const { result } = renderHook(useItemsWithRemoved);
  act(() => result.current.offerUndo(emma, true));
  act(() => result.current.offerUndo(hound, true));
  // By now hound has taken the place of emma. The failed removal of emma must leave it there,
  // since offerUndo clears only an item with the same id.
  act(() => result.current.offerUndo(emma, false));
  expect(result.current.removedItem?.id).toBe('hound');
  act(() => result.current.offerUndo(hound, false));
  expect(result.current.removedItem).toBeUndefined();
});

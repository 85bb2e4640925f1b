/*
 * Checks the sentence made from two states of an order: what was told before and what holds now.
 * Each row gives both states and the expected text, which is empty where there is no news.
 */
import { cartItem } from '#/cart/testing/cartItem';
import { changeBetween } from './useSpokenChanges';

/**
 * Both states share the item's id, by which they are compared.
 */
const emma = (quantity: number) => [cartItem({ quantity })];

test.each<[string, ...Parameters<typeof changeBetween>, string]>([
  [
    'more of an item',
    { items: emma(1), total: 20 },
    { items: emma(2), total: 40 },
    'Emma, quantity 2, Order Total $40.00',
  ],
  ['less to pay for the same', { items: emma(1), total: 20 }, { items: emma(1), total: 18 }, 'Order Total $18.00'],
  ['a price that is out of reach', { items: emma(2), total: 40 }, { items: emma(1) }, 'Emma, quantity 1'],
  ['a cart that has just been opened', { items: emma(1) }, { items: emma(1), total: 20 }, ''],
  ['nothing new', { items: emma(1), total: 20 }, { items: emma(1), total: 20 }, ''],
])('of %s a screen reader says what has changed', (_, former, now, text) => {
  expect(changeBetween(former, now).replaceAll('\u200e', '')).toBe(text);
});

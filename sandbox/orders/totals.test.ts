/*
 * Checks the sums of totalsOf and how lines join and leave an order. Orders are built through
 * addLine around one book from the catalogue, so the cases depend on it being taxed and shipped as
 * ordinary goods.
 */
import { products } from '../catalogue/products';
import { customerByEmail } from '../customers/customers';
import { addLine, removeLines } from './lines';
import { newOrder, type Order } from './order';
import { roundToCents, totalsOf } from './totals';

const book = Object.values(products).find(({ skuType }) => skuType === 'book')?.ean ?? '';

function orderOf(price: number, quantity: number, more: Partial<Order> = {}) {
  const order = { ...newOrder(), ...more };
  addLine(order, { ean: book, price, quantity });
  return order;
}

// Only the named fields are compared. One book: 7% of 8.99 is 0.63, and with 4.99 for shipping the
// total is 14.61. The coupon takes 6 off 59.97, tax on 53.97 is 3.78, and shipping is free, which
// gives 57.75.
test.each([
  ['one book', orderOf(8.99, 1), { subtotal: 8.99, shipping: 4.99, tax: 0.63, total: 14.61, toPay: 14.61 }],
  ['enough for free shipping', orderOf(20, 2), { subtotal: 40, shipping: 0, tax: 2.8, total: 42.8 }],
  ['a coupon', orderOf(19.99, 3, { coupon: 'READMORE10' }), { subtotal: 59.97, discount: 6, tax: 3.78, total: 57.75 }],
  ['no tax', orderOf(50, 1, { isTaxExempt: true }), { tax: 0, total: 50 }],
  ['reward dollars', orderOf(50, 1, { isTaxExempt: true, rewards: 15 }), { rewards: 15, total: 35 }],
  [
    'two gift cards, the second not used up',
    orderOf(26, 1, {
      isTaxExempt: true,
      giftCards: ['6006491234567890456', '6006491234567890123', '6006491234567890789'],
    }),
    {
      total: 30.99,
      giftCards: { '6006491234567890456': 5, '6006491234567890123': 25, '6006491234567890789': 0.99 },
      toPay: 0,
    },
  ],
])('%s', (_, order, expected) => {
  // Without a customer no member price applies.
  expect(totalsOf(order, null)).toMatchObject(expected);
});

test('premium members pay less for what the shop sells itself', () => {
  const miles = customerByEmail('member@example.com') ?? null;
  const { salePrice = 0 } = products[book] ?? {};
  // The price is rounded for one piece before it is doubled, as the member price is set per piece.
  expect(totalsOf(orderOf(salePrice, 2), miles)).toMatchObject({ subtotal: roundToCents(salePrice * 0.9) * 2 });
  // A price of 3 is not the book's sale price, so members get nothing off.
  expect(totalsOf(orderOf(3, 2), miles)).toMatchObject({ subtotal: 6 });
});

test('the same book goes into one line, and a protection plan goes with its line', () => {
  const order = orderOf(8.99, 1);
  addLine(order, { ean: book, price: 8.99 });
  expect(order.lines.map(({ quantity }) => quantity)).toEqual([2]);

  // The line is kept before the removal, which names the book alone; the plan must go with it
  // through partOf.
  const [line] = order.lines;
  addLine(order, { ean: 'a plan', price: 5, partOf: line?.id ?? null });
  removeLines(order, [line?.id ?? '']);
  expect(order.lines).toEqual([]);
});

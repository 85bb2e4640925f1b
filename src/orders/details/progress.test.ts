/*
 * Tests progressOf with a table: each row changes a few fields of one base book and compares the
 * result, written as "reached/steps label, date", with the expected text. Null stands for an item
 * without progress.
 */
import type { OrderItem } from '../placedOrder';
import { progressOf } from './progress';

/**
 * The two days differ so that the expected text shows which was chosen: "Shipped" gives Mar. 2,
 * the day of shipping, while the unknown "Delivered" falls back to Mar. 7.
 */
const book: OrderItem = {
  ean: '1',
  name: 'Emma',
  quantity: 1,
  itemPrice: 5,
  isElectronic: false,
  isMembership: false,
  skuType: 'book',
  eligibleForCancel: false,
  commerceItemId: 'ci1',
  deliveryDate: '2024-03-07T00:00:00',
  shipDate: '2024-03-02T00:00:00',
};
/**
 * Electronic items have two steps, so "Preparing Shipment" is 1/2 here but 2/3 for the printed
 * book.
 */
const eBook = { isElectronic: true, skuType: 'eBook' };

test.each<[string, Partial<OrderItem>, string | null]>([
  ['a book that is packed', { orderStatus: 'Preparing Shipment' }, '2/3 Preparing Shipment, Est. Arrival: Mar. 7'],
  [
    'an e-book that is prepared',
    { ...eBook, orderStatus: 'Preparing Shipment' },
    '1/2 Preparing Shipment, Est. Arrival: Mar. 7',
  ],
  ['a book to come out', { orderStatus: 'Preorder' }, '1/3 Preorder, Est. to Ship: Mar. 7'],
  ['another', { orderStatus: 'Pre-Order' }, '1/3 Pre-Order, Est. Arrival: Mar. 7'],
  ['a book without a day', { orderStatus: 'InProgress', deliveryDate: '', shipDate: '' }, '1/3 In Progress'],
  ['a parcel on its way', { orderStatus: 'Shipped' }, '3/3 Shipped, Mar. 2'],
  ['a status that nobody knows', { orderStatus: 'Delivered' }, '3/3 Delivered, Mar. 7'],
  ['an e-book', { ...eBook, orderStatus: 'In Your Digital Library' }, '2/2 In Your Digital Library'],
  ['an e-book in a store', { ...eBook, orderStatus: 'Ready for Pickup' }, null],
  ['a magazine', { skuType: 'magazine', orderStatus: 'Processing' }, '1/3 Processing'],
  ['a canceled line', { orderStatus: 'CANCELLED' }, 'canceled CANCELLED, Mar. 7'],
  ['no status', { orderStatus: undefined }, 'canceled , Mar. 7'],
])('%s', (_, changes, expected) => {
  const progress = progressOf({ ...book, ...changes }, false);
  const place = progress?.isCanceled ? 'canceled' : `${progress?.reached}/${progress?.steps}`;
  // The label is kept even when it is missing, hence "canceled , Mar. 7" for no status; a missing
  // date is dropped.
  expect(
    progress && `${place} ${[progress.label, progress.date].filter((text, at) => at === 0 || text).join(', ')}`,
  ).toBe(expected);
});

// The flag alone removes the date: the base book does have a delivery day.
test('what waits in a store has no day of arrival', () => {
  expect(progressOf({ ...book, orderStatus: 'Ready for Pickup' }, true)?.date).toBe('');
});

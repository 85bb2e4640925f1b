/*
 * Feeds hand-built gateway replies to the functions that make the app's record of a placed order.
 * `line` and `replyWith` fill in what a reply needs and `orderOf` normalizes it, so each test
 * spells out only what it is about. Covered are the order's status, its parcels, the store's
 * pickup statuses, a reply without an order and whether an order can still be changed.
 */
import { normalizePlacedOrder, pickupNumberIn, pickupStatusesIn } from './placedOrder';
import type { PlacedOrderReply, RawLine, RawShippingGroup } from './placedOrderReply';
import { isEditWindowOpen } from './rules';

const line = (eanItemId: string, more: Partial<RawLine> = {}): RawLine => ({
  eanItemId,
  lineNumber: `ci${eanItemId}`,
  quantity: 1,
  itemPrice: 5,
  ...more,
});

const payment = { cardType: 'visa', cardNumber: '1111', giftCard: false, authorizationAmount: 12.5 };

/**
 * With `maOrderDetails` null, the order is read from `qfOrderDetails`, the fallback.
 */
const replyWith = (groups: RawShippingGroup[], QFOrderPayments = [payment]): PlacedOrderReply => ({
  response: {
    success: true,
    atgOrderId: 'o1',
    maOrderDetails: null,
    qfOrderDetails: { orderNumber: '7', QFOrderPayments, QFOrderShippingGroup: groups },
  },
});

/**
 * No status is passed along with the number, so the order's status can come only from its lines.
 */
const orderOf = (reply: PlacedOrderReply, statuses = {}) => normalizePlacedOrder({ orderNumber: '7' }, reply, statuses);

test.each([
  [['Canceled', 'Shipped'], 'Shipped'],
  [['Shipped', 'Canceled'], 'Shipped'],
  [['Canceled', 'Canceled'], 'Canceled'],
  [['', 'Processing'], 'Processing'],
  [[undefined], ''],
])('lines with the statuses %j make the order "%s"', (statuses, expected) => {
  const lines = statuses.map((lineStatus, index) => line(String(index), { lineStatus }));
  // Empty and missing statuses are dropped before the first one other than "Canceled" is picked.
  expect(orderOf(replyWith([{ QFOrderLineItem: lines }]))?.orderStatus).toBe(expected);
});

test('each line travels in its own parcel, whatever the day', () => {
  // Both parcels share this day, so only the nesting of the lines can tell which parcel is theirs.
  // The last four characters, " EST", are cut from the result.
  const shipDate = '2024-03-07T00:00:00 EST';
  const parcel = (trackingNumber: string, ean: string) => ({
    trackingNumber,
    shipDate,
    QFOrderLineItem: [line(ean, { shipDate: '2024-01-01T00:00:00 EST' })],
  });
  const order = orderOf(
    replyWith([{ QFOrderLineItem: [line('early')], QFOrderDO: [parcel('T1', 'a'), parcel('T2', 'b')] }]),
  );
  // The line "early" has no ship date, so no parcel is matched to it, and loose lines come first.
  // The other two take their parcel's day, March 7, over their own, January 1.
  expect(order?.groups[0]?.items.map(({ ean, trackingNumber, shipDate }) => [ean, trackingNumber, shipDate])).toEqual([
    ['early', undefined, undefined],
    ['a', 'T1', '2024-03-07T00:00:00'],
    ['b', 'T2', '2024-03-07T00:00:00'],
  ]);
});

test('the store knows better than the order what is ready', () => {
  // Product "1" is in a pickup group and in a delivery, to show that the store's status counts
  // only for the pickup.
  const reply = replyWith([
    {
      bopis: true,
      QFOrderLineItem: [line('1', { lineStatus: 'Processing' }), line('2', { lineStatus: 'Processing' })],
    },
    { QFOrderLineItem: [line('1', { lineStatus: 'Processing' })] },
  ]);
  // The empty status of product "2" is falsy, so its line keeps "Processing" from the order.
  const orderLines = [
    { ean: '1', itemStatus: [{ quantityStatus: 'Ready for Pickup' }] },
    { ean: '2', itemStatus: [{ quantityStatus: '' }] },
  ];
  const statuses = pickupStatusesIn({ response: { success: true, bOPISOrderDetails: { orderLines } } });
  // There is a number because one of the groups has `bopis` set.
  expect(pickupNumberIn(reply)).toBe('7');
  expect(orderOf(reply, statuses)?.groups.map(({ items }) => items.map(({ orderStatus }) => orderStatus))).toEqual([
    ['Ready for Pickup', 'Processing'],
    ['Processing'],
  ]);
});

test('a reply without an order is none', () => {
  expect(orderOf({ response: { success: true, atgOrderId: 'o1' } })).toBeNull();
});

test.each([
  ['Processing', 12.5, true],
  ['processing', 12.5, false],
  ['Shipped', 12.5, false],
  ['Processing', 0, false],
])('an order that is %s and costs %d can be changed: %s', (lineStatus, authorizationAmount, expected) => {
  // The payment is not by gift card, so its amount becomes the record's `orderPrice`.
  const reply = replyWith([{ QFOrderLineItem: [line('1', { lineStatus })] }], [{ ...payment, authorizationAmount }]);
  const order = orderOf(reply);
  expect(order && isEditWindowOpen(order)).toBe(expected);
});

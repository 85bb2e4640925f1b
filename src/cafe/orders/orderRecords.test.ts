/*
 * Checks how raw order replies become orders, cafés and chosen options, by calling the two
 * normalizers directly with small hand-made replies.
 */
import { normalizeCurrentOrderResponseData, normalizeRecentOrderResponseData } from './orderRecords';

test('an order is there for the customer also when nobody says of which café', () => {
  // The third order has no id and falls out of the orders, but its café v2 still counts, because
  // orders and venues are read from the reply separately.
  const reply = {
    orders: [{ id: 1, pickup_code: '407' }, { id: 2, venue: { id: 'v1' } }, { venue: { id: 'v2' } } as never],
  };
  expect(normalizeCurrentOrderResponseData(reply)).toMatchObject({
    orders: [
      { id: 1, pickupCode: '407' },
      { id: 2, venueId: 'v1' },
    ],
    venues: [{ id: 'v1' }, { id: 'v2' }],
  });
});

// Keys 7 and 8 are the add-ons' own ids, not those of the `menu_addon` inside.
test('a former order has its options by their place in it, as the cart takes them', () => {
  const addons = [
    { id: 7, menu_addon: { id: 'oat', name: 'Oat Milk' } },
    { id: 8, menu_addon: { id: 'shot', name: 'Extra Shot' } },
  ];
  const { orders } = normalizeRecentOrderResponseData({
    orders: [{ id: 1, items: [{ menu_item: { id: 'latte' }, count: 2, addons }] }],
  });
  expect(orders[0]?.items).toMatchObject([
    {
      selectedItemOptions: { 7: ['oat'], 8: ['shot'] },
      selectedItemOptionsList: { 7: ['Oat Milk'], 8: ['Extra Shot'] },
    },
  ]);
});

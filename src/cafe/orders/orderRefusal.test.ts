/*
 * Checks which kind of error and which text `explanationOf` gives for a refused order, one table
 * row per kind of refusal.
 */
import { explanationOf } from './orderRefusal';

const SOLD_OUT = 'Latte is out of stock';
const refusal = (message?: object) => ({ errorCode: 'RAVIDEDOD_ERROR', message });

// The sold-out row names Latte twice to show that duplicates are merged. An empty `items` list
// wins over the venue's message, since items are looked at first, so that row gives a bare 'body'.
test.each([
  ['with a message', { errorCode: 'CARD_DECLINED', message: 'Declined' }, ['body', 'Declined']],
  ['by a closed store', refusal({}), ['closedStoreBody', 'The store is not accepting orders at this time.']],
  ['with messages about the store', refusal({ errors: { venue: ['Closed', 'Sorry'] } }), ['body', 'Closed\nSorry']],
  [
    'for what is sold out',
    refusal({ errors: { items: [SOLD_OUT, 'Scone is out of stock', SOLD_OUT] } }),
    [
      'outOfStockBody',
      'Sorry! Latte, Scone are no longer available. Please swipe left on the item to remove and continue with your order.',
    ],
  ],
  ['for items that it doesn’t name', refusal({ errors: { items: [], venue: ['Closed'] } }), ['body']],
  ['without a reason', refusal(), ['body']],
  ['by who knows what', {}, ['body']],
])('an order refused %s is explained', (_, refused, explanation) => {
  expect(explanationOf(refused)).toEqual(explanation);
});

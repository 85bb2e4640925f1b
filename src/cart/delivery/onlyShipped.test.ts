/*
 * Checks which products are barred from store pickup, by a seller's used copy or by category.
 */
import type { ProductRecord } from '#/catalog/productRecord';
import { hasItemThatCantBePickedUp } from './onlyShipped';

test.each([
  ['an ordinary book', { parentCategories: [{ displayName: 'Fiction' }] }, false],
  ["a seller's used copy", { outsourceEanDetails: { outsourceUsed: true } }, true],
  ["a seller's new copy", { outsourceEanDetails: { outsourceUsed: false } }, false],
  ['a magazine', { parentCategories: [{ displayName: 'Fiction' }, { displayName: 'Print Newsstand' }] }, true],
])('%s can only be sent home: %s', (_, bookDetails, expected) => {
  // The cast lets a row hold just the fields that the function reads.
  expect(hasItemThatCantBePickedUp({ bookDetails: bookDetails as ProductRecord })).toBe(expected);
});

/*
 * Runs completeRows and renewRows with both network calls replaced, while the turning of records
 * into row details stays real. The completing tests start from `found`, and completed() folds each
 * delivery into it with withDetails until both calls are through. Ratings are set alike before
 * each test; the reply with the records is each test's own.
 */
import { getBooksDetails } from '#/catalog/productDetails';
import { fetchRatings } from '#/catalog/reviews/ratings';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { completeRows, renewRows, withDetails } from './completeRows';
import type { PdpListEntry } from './productRow';

jest.mock('#/catalog/productDetails', () => ({ getBooksDetails: jest.fn() }));
jest.mock('#/catalog/reviews/ratings', () => ({ fetchRatings: jest.fn() }));

/**
 * Neither row has contributors, which is what makes completeRows ask about it.
 */
const found: PdpListEntry[] = [
  { ean: '1', name: 'One', availabilityStatus: 'inStock', rating: 2 },
  { ean: '2', name: 'Two', availabilityStatus: 'inStock' },
];

async function completed() {
  let rows = found;
  // Ratings and records come in separate calls of `add`. Each builds on `rows`, not on `found`, or
  // the later one would wipe out the earlier.
  await completeRows(found, (details) => {
    rows = withDetails(rows, details);
  });
  return rows;
}

const records = jest.mocked(getBooksDetails);
beforeEach(() => {
  jest.mocked(fetchRatings).mockResolvedValue(new Map([['2', { rating: 4.5, reviewCount: 12 }]]));
});

test('a product without a record can’t be bought, and one without a rating keeps what the list has said', async () => {
  // Only product 1 has a record. For product 2 the lookup gives undefined, which
  // getBookUpdatedStatus turns into outOfStock: true and no status, over the list's own 'inStock'.
  const productDetails = [{ ean: '1', eanChar: '1', qfSKUId: '1', availabilityStatus: 1002, displayName: 'One' }];
  records.mockResolvedValue({ ok: true, status: 200, data: { response: { success: true, productDetails } } } as never);
  expect(await completed()).toMatchObject([
    { name: 'One', availabilityStatus: 'preorder', outOfStock: false, rating: 2 },
    { name: 'Two', availabilityStatus: undefined, outOfStock: true, rating: 4.5, reviewCount: 12 },
  ]);
});

test('when the records can’t be had, the rows keep what the list has said', async () => {
  // A failed reply becomes an empty map, so withDetails changes nothing, while the rating still
  // arrives by its own call.
  records.mockResolvedValue(getStandardFailureAPIResponse());
  expect(await completed()).toMatchObject([
    { availabilityStatus: 'inStock' },
    { availabilityStatus: 'inStock', rating: 4.5 },
  ]);
});

test('rows that have stood for long say what the products cost now', async () => {
  const productDetails = [{ eanChar: '1', qfSKUId: '1', availabilityStatus: 1001, salePrice: 8, listPrice: 10 }];
  records.mockResolvedValue({ ok: true, status: 200, data: { response: { success: true, productDetails } } } as never);
  const add = jest.fn();
  await renewRows([{ ean: '1', name: 'One', listPrice: 9 }], add);
  // One row fits into a single batch, hence the first call. The sale price 8 takes the place of
  // the row's 9, and the record's list price 10 becomes originalPrice.
  expect(add.mock.calls[0][0].get('1')).toMatchObject({ listPrice: 8, originalPrice: 10 });
});

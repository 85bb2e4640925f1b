/*
 * Checks how the lines of an order are built from its items and the product records, and which
 * products can't be picked up. The product lookup is mocked, so only the joining of the two is
 * tested.
 */
import { getBooksDetails } from '#/catalog/productDetails';
import type { ProductRecord } from '#/catalog/productRecord';
import type { OrderReply } from '#/core/gateway/commercePost';
import { type CartLine, hasItemThatCantBePickedUp, linesOf } from './cartLines';

jest.mock('#/catalog/productDetails', () => ({ getBooksDetails: jest.fn() }));

test('each line has the record of its product; gift wrap is no line', async () => {
  const emma = { eanChar: '1', qfSKUId: '1', skuType: 'book' };
  const reply = { ok: true, status: 200, headers: {}, data: { response: { productDetails: [emma] } } };
  jest.mocked(getBooksDetails).mockResolvedValue(reply);
  const line = (ean: string, extras = {}) => ({
    id: `line${ean}`,
    catalogRefId: ean,
    productId: `prd${ean}`,
    quantity: 2,
    ...extras,
  });
  const commerceItems = [
    line('1', { bopisItem: true }),
    line('2'),
    line('3', { commerceitemclasstype: 'giftWrapCommerceItem' }),
  ];
  expect(await linesOf({ commerceItems } as NonNullable<OrderReply['order']>)).toMatchObject([
    { id: 'line1', ean: '1', quantity: 2, shipItem: false, skuType: 'book', bookDetails: emma },
    { id: 'line2', ean: '2', quantity: 2, shipItem: true, skuType: '' },
  ]);
  // Gift wrap is left out before the lookup: '3' isn't asked for.
  expect(getBooksDetails).toHaveBeenCalledWith(['1', '2'], undefined);
});

test.each([
  ['an ordinary book', { parentCategories: [{ displayName: 'Fiction' }] }, false],
  ["a seller's used copy", { outsourceEanDetails: { outsourceUsed: true } }, true],
  ["a seller's new copy", { outsourceEanDetails: { outsourceUsed: false } }, false],
  ['a magazine', { parentCategories: [{ displayName: 'Fiction' }, { displayName: 'Print Newsstand' }] }, true],
])('%s can only be sent home: %s', (_, bookDetails, expected) => {
  expect(hasItemThatCantBePickedUp({ bookDetails: bookDetails as ProductRecord } as CartLine)).toBe(expected);
});

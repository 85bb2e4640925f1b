import { extractProductDetails } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import type { ProductRecord } from '#/catalog/productRecord';
import type { Awaiter } from '#/core/gateway/awaiter';
import type { OrderLine, OrderReply } from '#/core/gateway/commercePost';

/** A product in the cart. */
export type CartLine = {
  id: string;
  ean: string;
  quantity: number;
  /** Sent home; otherwise the customer fetches it from a store. */
  shipItem: boolean;
  /** Empty while the product's record can't be had. */
  skuType: string;
  bookDetails?: ProductRecord;
  isSafeDeleted: boolean;
};

/** Makes the cart's lines of an order, with the products' records. Gift wrap is no line of its own. */
export async function linesOf(order: NonNullable<OrderReply['order']>, awaitedBy?: Awaiter): Promise<CartLine[]> {
  const lines = order.commerceItems.filter((line) => line.commerceitemclasstype !== 'giftWrapCommerceItem');
  if (lines.length === 0) return [];
  const { data } = await getBooksDetails(lines.map(eanOf), awaitedBy);
  const records = new Map(extractProductDetails(data).map((record) => [record.qfSKUId, record]));
  return lines.map((line) => lineOf(line, records.get(eanOf(line))));
}

const eanOf = ({ productId }: OrderLine) => productId.replace('prd', '');

const lineOf = (line: OrderLine, bookDetails?: ProductRecord): CartLine => ({
  id: line.id,
  ean: eanOf(line),
  quantity: line.quantity,
  shipItem: !line.bopisItem,
  skuType: bookDetails?.skuType ?? '',
  bookDetails,
  isSafeDeleted: false,
});

const NOT_IN_STORES = ['Used Textbooks', 'Print Newsstand'];

/** A seller's used copy, a used textbook and a magazine can only be sent home. */
export const hasItemThatCantBePickedUp = ({ bookDetails }: CartLine) =>
  Boolean(bookDetails?.outsourceEanDetails?.outsourceUsed) ||
  Boolean(bookDetails?.parentCategories?.some(({ displayName }) => NOT_IN_STORES.includes(displayName)));

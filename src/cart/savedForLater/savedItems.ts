import { fetchSaveForLaterList, type SavedItemRecord } from '#/cart/calls/savedItemCalls';
import type { CartItemData } from '#/cart/order/cartData';
import { type BookModel, normalizeAtgBookDetailsToBookModel } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { fetchRatings } from '#/catalog/reviews/ratings';
import { seenProduct } from '#/catalog/seenProducts';
import { isDigital, isEGiftCardType } from '#/catalog/vocabulary';
import type { AwaitedBy } from '#/core/gateway/callQueue';

/** Something that the customer has set aside from the cart. */
export type SaveForLaterItem = {
  /** Names it in every call about it. */
  id: string;
  ean: string;
  productId: string;
  name: string;
  imageUrl?: string;
  /** Both are absent while the reviews service doesn't know the product, or can't be reached. */
  rating?: number;
  reviewCount?: number;
  /** The gateway may have no record of it. */
  book?: BookModel;
};

/**
 * All that the customer has set aside; null when that can't be had. The list shows neither prices nor stock, so the gateway
 * is asked only about products that nobody has seen yet.
 */
export async function loadSavedItems(awaitedBy?: AwaitedBy): Promise<SaveForLaterItem[] | null> {
  const records = await fetchSavedRecords(awaitedBy);
  if (!records?.length) return records && [];
  const eans = records.map(({ skuId }) => skuId);
  const unknown = eans.filter((ean) => !seenProduct(ean));
  const [details, ratings] = await Promise.all([
    unknown.length > 0 && getBooksDetails(unknown, awaitedBy),
    fetchRatings(eans),
  ]);
  if (details && !details.ok) return null;
  return records.map((record) => {
    const product = seenProduct(record.skuId);
    const book = product && normalizeAtgBookDetailsToBookModel(product);
    return { ...itemOf(record), ...ratings.get(record.skuId), book };
  });
}

/** The same without the products' own records. */
export async function fetchSavedRecords(awaitedBy?: AwaitedBy): Promise<SavedItemRecord[] | null> {
  const { ok, data } = await fetchSaveForLaterList(awaitedBy);
  return ok && data?.response ? (data.response.saveForLaterList ?? []) : null;
}

const itemOf = ({ id, skuId, productId, productName = '', imageUrls }: SavedItemRecord): SaveForLaterItem => ({
  id,
  ean: skuId,
  productId,
  name: productName,
  imageUrl: imageUrls?.[0],
});

/** Nothing digital goes from the list into the cart. About a product without a record nobody knows. */
export const canBeMovedToCart = ({ book }: SaveForLaterItem) => book !== undefined && !isDigital(book.skuType);

/** What is read or heard on a device can't be bought in the app; a gift card by e-mail can, on a page of its own. */
export const isSoldElsewhere = ({ bookDetails, skuType }: CartItemData) =>
  bookDetails !== undefined && isDigital(skuType) && !isEGiftCardType(skuType);

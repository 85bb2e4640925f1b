import type { AwaitedBy } from '#/core/gateway/callQueue';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';

/** The list in which the gateway keeps what a customer has saved for later. */
export const fetchSaveForLaterListId = (atgUserId: string, awaitedBy?: AwaitedBy) =>
  commercePost<CommerceReply<{ wishlistItems: { listId?: string } }>>(
    '/my-account/getSaveForLaterListId',
    { atgUserId },
    { awaitedBy },
  );

export type SavedItemRecord = {
  id: string;
  skuId: string;
  productId: string;
  productName?: string;
  imageUrls?: string[];
};

/** An empty list is null. */
export const fetchSaveForLaterList = (awaitedBy?: AwaitedBy) =>
  commercePost<CommerceReply<unknown, { saveForLaterList: SavedItemRecord[] | null }>>(
    '/my-account/getSaveForLaterList',
    undefined,
    { awaitedBy },
  );

/** Takes lines out of the cart and into the list. */
export const addItemToSaveForLaterList = ({ itemList, listId }: { itemList: string[]; listId: string }) =>
  commercePost('/cart-checkout/moveItemsFromCart', { itemIds: itemList.join(), quantity: 1, giftlistId: listId });

export const moveSaveForLaterItemToCart = (item: { itemIds: string; catalogRefIds: string; productId: string }) =>
  commercePost('/cart-checkout/addSaveForLaterItemToCart', item);

export const removeSaveForLaterItem = ({ itemId }: { itemId: string }) =>
  commercePost('/cart-checkout/removeSavedForLaterItem', { savedItemToBeRemoved: itemId });

import type { Awaiter } from '#/core/gateway/awaiter';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { needed, readList } from '#/core/http/records';

/** The form that learns of a new wish list's refusal, in its field "newListName". */
export const CREATED_LIST_EXISTS = 'created_list_exists';

export type WishListEntry = {
  /** The entry's own id within its list. */
  id: string;
  ean: string;
  name: string;
  itemImageUrl?: string;
};

/** A list of products that a customer keeps on their account. */
export type WishList = {
  id: string;
  name: string;
  /** Where a product goes when the customer picks no list. */
  default: boolean;
  isPublic: boolean;
  /** The gateway's own count. */
  numOfItems: number;
  items: WishListEntry[];
};

type RawWishList = {
  listId: string;
  name: string;
  default: boolean;
  public: boolean;
  numOfItems: number;
  items?: { itemId: string; catalogRefId: string; name: string; imageUrlList?: string[] }[];
};

/** Never raises. Fields without a value are left out of the body. */
const post = <Content>(
  path: string,
  body: object,
  awaitedBy?: Awaiter,
): Promise<ApiResponse<CommerceReply<unknown, Content>>> =>
  commercePost<CommerceReply<unknown, Content>>(path, body, { awaitedBy }).catch(getStandardFailureAPIResponse);

/** All lists of a customer, or one of them. */
export const fetchWishLists = ({ uid, id }: { uid: string; id?: string }, awaitedBy?: Awaiter) =>
  post<{ wishLists: RawWishList[] }>('/wishList/v1/getWishListDetails', { profileId: uid, wishListId: id }, awaitedBy);

/** The ids of the lists that hold a product. */
export const checkIfEanExistsInWishlists = (profileId: string, ean: string) =>
  post<{ wishListIds: string[] }>('/wishlist/getWLI', { profileId, ean });

export const createWishList = ({ uid, name }: { uid: string; name: string }) =>
  post('/wishList/createWishList', { profileId: uid, eventName: name });

export const addItemToWishList = ({ uid, id, ean }: { uid: string; id: string; ean: string }) =>
  post('/wishlist/addItemToWishlist', { profileId: uid, wishListId: id, ean });

export const removeItemFromWishList = ({ uid, id, itemId }: { uid: string; id: string; itemId?: string }) =>
  post('/wishlist/removeItemFromWishlist', { profileId: uid, wishListId: id, giftItemId: itemId });

/** The lists by their ids, in the order in which the gateway gives them. */
export const normalizeWishListsData = (lists?: RawWishList[]) =>
  new Map(readList(lists, (list) => [needed(list.listId), normalizeWishList(list)]));

const normalizeWishList = ({ listId, name, public: isPublic, numOfItems, items, ...list }: RawWishList) => ({
  id: listId,
  name,
  default: list.default,
  isPublic,
  numOfItems,
  items: readList(items, ({ itemId, catalogRefId, imageUrlList, ...item }) => ({
    id: itemId,
    ean: String(needed(catalogRefId)),
    name: item.name,
    itemImageUrl: imageUrlList?.[0],
  })),
});

import { inOneTurn } from '#/core/gateway/atgApiRequest';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { type ApiResponse, getCancelledAPIResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { needed, readList, shapedLike } from '#/core/http/records';
import {
  ADD_ITEM_TO_WISH_LIST,
  CHECK_IF_EAN_EXISTS_IN_WISHLISTS,
  CREATE_WISH_LIST,
  DELETE_WISH_LIST,
  GET_WISH_LIST_DETAILS,
  REMOVE_ITEM_FROM_WISH_LIST,
  UPDATE_WISH_LIST,
} from './wishListEndpoints';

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

/** By id, in the order in which the gateway gives them. */
export type WishLists = ReadonlyMap<string, WishList>;

/** The list of all lists may hold only some of a list's products, and one that can't be read is left out. */
export const isWhole = ({ items, numOfItems }: WishList) => items.length >= numOfItems;

type RawEntry = { itemId: string; catalogRefId: string; name: string; imageUrlList?: string[] };
type RawWishList = {
  listId: string;
  name: string;
  default: boolean;
  public: boolean;
  numOfItems: number;
  items?: RawEntry[];
};

type ListId = { uid: string; id: string };

/** Never raises. Fields without a value are left out of the body. */
const post = <Content>(
  path: string,
  body: object,
  awaitedBy?: AwaitedBy,
): Promise<ApiResponse<CommerceReply<unknown, Content>>> =>
  commercePost<CommerceReply<unknown, Content>>(path, body, { awaitedBy }).catch(getStandardFailureAPIResponse);

/** All lists of a customer, or one of them with its products in a certain order. Null when they can't be had. */
export async function fetchWishLists(
  { uid, id, sortBy }: { uid: string; id?: string; sortBy?: string },
  awaitedBy?: AwaitedBy,
): Promise<WishLists | null> {
  const body = { profileId: uid, wishListId: id, sortBy };
  const { ok, data } = await post<{ wishLists: RawWishList[] }>(GET_WISH_LIST_DETAILS, body, awaitedBy);
  return ok ? normalizeWishListsData(data?.response?.wishLists) : null;
}

/** The ids of the lists that hold a product. Null when nobody can tell. */
export async function checkIfEanExistsInWishlists(
  profileId: string,
  ean: string,
  awaitedBy?: AwaitedBy,
): Promise<string[] | null> {
  const { ok, data } = await post<{ wishListIds: string[] }>(
    CHECK_IF_EAN_EXISTS_IN_WISHLISTS,
    { profileId, ean },
    awaitedBy,
  );
  return ok ? readList(data?.response?.wishListIds, String) : null;
}

export const createWishList = ({ uid, name, isPublic }: { uid: string; name: string; isPublic?: boolean }) =>
  post(CREATE_WISH_LIST, { profileId: uid, eventName: name, isPublic });

/** `ean` may name several products, with commas between them. */
export const addItemToWishList = ({ uid, id, ean }: ListId & { ean: string }) =>
  post(ADD_ITEM_TO_WISH_LIST, { profileId: uid, wishListId: id, ean });

export const removeItemFromWishList = ({ uid, id, itemId }: ListId & { itemId: string }) =>
  post(REMOVE_ITEM_FROM_WISH_LIST, { profileId: uid, wishListId: id, giftItemId: itemId });

/** What may be changed of a list. */
export type WishListChange = Partial<Pick<WishList, 'name' | 'isPublic'>>;

/**
 * The gateway wants name and openness together. What isn't to change is read just before, or a new name would make public
 * again what has been made private meanwhile.
 */
export async function updateWishList({ uid, id, ...wanted }: ListId & WishListChange) {
  const reply = await inOneTurn(async () => {
    const lists = await fetchWishLists({ uid, id }, 'turn');
    // Nothing has been sent, which is more than no answer would tell.
    if (!lists) throw new Error('The list to be changed could not be read');
    const { name, isPublic } = { ...lists.get(id), ...wanted };
    return post(UPDATE_WISH_LIST, { profileId: uid, giftlistId: id, eventName: name, isPublic }, 'turn');
  });
  return reply ?? getCancelledAPIResponse();
}

export const deleteWishList = ({ uid, id }: ListId) => post(DELETE_WISH_LIST, { profileId: uid, wishlistId: id });

export const normalizeWishListsData = (lists?: RawWishList[]): WishLists =>
  new Map(
    readList(lists, (record) => {
      const list = normalizeWishList(record);
      return [list.id, list];
    }),
  );

function normalizeWishList(record: RawWishList): WishList {
  const example = { name: '', default: true, public: true, numOfItems: 1 };
  const list = shapedLike(record, example);
  const items = readList(record.items, normalizeEntry);
  return {
    id: String(needed(record.listId)),
    name: list.name ?? '',
    default: list.default ?? false,
    isPublic: list.public ?? false,
    numOfItems: list.numOfItems ?? items.length,
    items,
  };
}

const normalizeEntry = ({ itemId, catalogRefId, name, imageUrlList }: RawEntry): WishListEntry => ({
  id: itemId,
  ean: String(needed(catalogRefId)),
  name: String(name ?? ''),
  itemImageUrl: readList(imageUrlList, String)[0],
});

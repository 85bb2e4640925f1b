/*
 * Shows and changes the wish lists of the signed-in customer. Each handler gets the lists from
 * wishListsOf, finds the one meant by its id and changes it in place or through a helper. Entries
 * are kept newest first; adding relies on this order and sorting for display works on a copy of
 * it. Titles and prices are not kept in the entries but looked up in the catalogue by EAN.
 */
import type { FastifyInstance } from 'fastify';
import { pictureAddress } from '../../catalogue/addresses';
import { products } from '../../catalogue/products';
import {
  createWishList,
  deleteWishList,
  type Entry,
  newId,
  type WishList,
  wishListsOf,
} from '../../customers/wishLists';
import { done, refusal } from '../replies';

/** The list's id has another name in each kind of change. */
type Body = {
  /**
   * Without it, getWishListDetails returns all lists.
   */
  wishListId?: string;
  /**
   * Read by updateWishlist.
   */
  giftlistId?: string;
  /**
   * Read by deleteWishList.
   */
  wishlistId?: string;
  eventName?: string;
  isPublic?: boolean;
  /**
   * One EAN, or several with commas between them when items are added.
   */
  ean?: string;
  giftItemId?: string;
  sortBy?: string;
};

const UNKNOWN_LIST = refusal('QF601', 'This list no longer exists.');
const TAKEN_NAME = refusal('QF605', 'You already have a list with this name.');

export function addWishListCalls(account: FastifyInstance) {
  account.post<{ Body: Body }>('/ecom/wishList/v1/getWishListDetails', ({ body, customer }) =>
    done({
      wishLists: wishListsOf(customer)
        .filter(({ id }) => !body.wishListId || id === body.wishListId)
        .map((list) => wishListRecord(list, body.sortBy)),
    }),
  );

  // Returns the ids of the customer's lists that hold the product.
  account.post<{ Body: Body }>('/ecom/wishlist/getWLI', ({ body, customer }) =>
    done({
      wishListIds: wishListsOf(customer)
        .filter(({ entries }) => entries.some(({ ean }) => ean === body.ean))
        .map(({ id }) => id),
    }),
  );

  account.post<{ Body: Body }>('/ecom/wishList/createWishList', ({ body, customer }) => {
    const name = body.eventName?.trim() ?? '';
    const lists = wishListsOf(customer);
    if (isTaken(name, lists)) return TAKEN_NAME;
    // The first list becomes the default. The number of lists is read before the new one is
    // created.
    createWishList(customer, { name, isPublic: body.isPublic ?? false, isDefault: lists.length === 0 });
    return done();
  });

  account.post<{ Body: Body }>('/ecom/wishlist/updateWishlist', ({ body, customer }) => {
    const lists = wishListsOf(customer);
    const list = lists.find(({ id }) => id === body.giftlistId);
    if (!list) return UNKNOWN_LIST;
    // A field that is absent from the body keeps its present value.
    const { eventName: name = list.name, isPublic = list.isPublic } = body;
    // The list itself is among the lists searched, so without the first condition a change of
    // isPublic alone would be refused as a taken name.
    if (name !== list.name && isTaken(name, lists)) return TAKEN_NAME;
    Object.assign(list, { name, isPublic });
    return done();
  });

  account.post<{ Body: Body }>('/ecom/wishlist/deleteWishList', ({ body, customer }) => {
    const list = wishListsOf(customer).find(({ id }) => id === body.wishlistId);
    if (!list) return UNKNOWN_LIST;
    // Only the default list is protected, so a customer who has it can't end up without any list
    // through this call.
    if (list.isDefault) return refusal('QF606', 'Your default list can’t be deleted.');
    deleteWishList(customer, list);
    return done();
  });

  account.post<{ Body: Body }>('/ecom/wishlist/addItemToWishlist', ({ body, customer }) => {
    const list = wishListsOf(customer).find(({ id }) => id === body.wishListId);
    if (!list) return UNKNOWN_LIST;
    // EANs that the catalogue doesn't know are dropped silently.
    const eans = (body.ean ?? '').split(',').filter((ean) => products[ean]);
    // If the list holds C and the body says "A,B,C", only A and B remain. The call is refused only
    // if nothing remains.
    const missing = eans.filter((ean) => !list.entries.some((entry) => entry.ean === ean));
    if (missing.length === 0) return refusal('QF609', 'This item is already in your list.');
    const addedDate = new Date().toISOString();
    // New entries go to the front to keep the newest first. They share one date and stay in the
    // order of the request: A and B before C.
    list.entries.unshift(...missing.map((ean) => ({ itemId: newId(), ean, addedDate })));
    return done();
  });

  account.post<{ Body: Body }>('/ecom/wishlist/removeItemFromWishlist', ({ body, customer }) => {
    const list = wishListsOf(customer).find(({ id }) => id === body.wishListId);
    if (!list) return UNKNOWN_LIST;
    const entry = list.entries.find(({ itemId }) => itemId === body.giftItemId);
    if (!entry) return refusal('QF610', 'This item is no longer in your list.');
    // Compares the object itself, so exactly the entry found above goes.
    list.entries = list.entries.filter((each) => each !== entry);
    return done();
  });
}

/**
 * The comparison is exact: "Gifts" and "gifts" are two names.
 */
const isTaken = (name: string, lists: WishList[]) => lists.some((list) => list.name === name);

/**
 * Builds the client's form of a list. The count and the items come from the same entries, so
 * sorting never changes the number.
 */
const wishListRecord = ({ id, name, isDefault, isPublic, entries }: WishList, sortBy?: string) => ({
  listId: id,
  name,
  type: 'wishlist',
  default: isDefault,
  public: isPublic,
  numOfItems: entries.length,
  items: sorted(entries, sortBy).map(({ itemId, ean, addedDate }) => ({
    itemId,
    catalogRefId: ean,
    name: titleOf(ean),
    quanity: 1,
    priority: 0,
    addedDate,
    imageUrlList: [pictureAddress(ean)],
  })),
});

/**
 * A product that is no longer in the catalogue has an empty title and, below, the price 0, so its
 * entry can still be shown and sorted.
 */
const titleOf = (ean: string) => products[ean]?.work.title ?? '';
const priceOf = (ean: string) => products[ean]?.salePrice ?? 0;

/** The entries stand in the first of these orders already. */
const orders: Record<string, (a: Entry, b: Entry) => number> = {
  'Newest-Oldest': () => 0,
  'Low-High': (a, b) => priceOf(a.ean) - priceOf(b.ean),
  'High-Low': (a, b) => priceOf(b.ean) - priceOf(a.ean),
  'A-Z': (a, b) => titleOf(a.ean).localeCompare(titleOf(b.ean)),
  'Z-A': (a, b) => titleOf(b.ean).localeCompare(titleOf(a.ean)),
};

/**
 * Both branches return a new array, so showing a list never disturbs its kept order. Sorting is
 * stable, so entries with equal prices stay newest first. A sortBy missing from the table gives no
 * comparer; the entries then all compare as the same text and keep their order.
 */
const sorted = (entries: Entry[], sortBy = 'Newest-Oldest') =>
  sortBy === 'Oldest-Newest' ? entries.toReversed() : entries.toSorted(orders[sortBy]);

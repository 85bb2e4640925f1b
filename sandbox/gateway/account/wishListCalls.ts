import type { FastifyInstance } from 'fastify';
import { pictureAddress } from '../../catalogue/addresses';
import { products } from '../../catalogue/products';
import { remember } from '../../memory';
import { done, refusal } from '../replies';

type Entry = { itemId: string; ean: string; addedDate: string };
type WishList = { id: string; name: string; isDefault: boolean; isPublic: boolean; entries: Entry[] };

type Body = { wishListId?: string; eventName?: string; isPublic?: boolean; ean?: string; giftItemId?: string };

/** By customer id. */
const allLists = remember(() => new Map<string, WishList[]>());

let lastNumber = 0;
function newId(kind: string) {
  lastNumber += 1;
  return `${kind}${lastNumber}`;
}

const newList = (name: string, isDefault = false, isPublic = false): WishList => ({
  id: newId('gl'),
  name,
  isDefault,
  isPublic,
  entries: [],
});

function listsOf({ id }: { id: string }) {
  const lists = allLists.current.get(id) ?? [newList('My Wish List', true)];
  allLists.current.set(id, lists);
  return lists;
}

const UNKNOWN_LIST = refusal('QF601', 'This list no longer exists.');

/** Everybody with an account has a default list and can make more. */
export function addWishListCalls(account: FastifyInstance) {
  account.post<{ Body: Body }>('/ecom/wishList/v1/getWishListDetails', ({ body, customer }) =>
    done({
      wishLists: listsOf(customer)
        .filter(({ id }) => !body.wishListId || id === body.wishListId)
        .map(wishListRecord),
    }),
  );

  account.post<{ Body: Body }>('/ecom/wishlist/getWLI', ({ body, customer }) =>
    done({
      wishListIds: listsOf(customer)
        .filter(({ entries }) => entries.some(({ ean }) => ean === body.ean))
        .map(({ id }) => id),
    }),
  );

  account.post<{ Body: Body }>('/ecom/wishList/createWishList', ({ body, customer }) => {
    const name = body.eventName?.trim() ?? '';
    const lists = listsOf(customer);
    if (lists.some((list) => list.name === name)) return refusal('QF605', 'You already have a list with this name.');
    lists.push(newList(name, false, body.isPublic));
    return done();
  });

  account.post<{ Body: Body }>('/ecom/wishlist/addItemToWishlist', ({ body, customer }) => {
    const list = listsOf(customer).find(({ id }) => id === body.wishListId);
    if (!list) return UNKNOWN_LIST;
    const eans = (body.ean ?? '').split(',').filter((ean) => products[ean]);
    const missing = eans.filter((ean) => !list.entries.some((entry) => entry.ean === ean));
    if (missing.length === 0) return refusal('QF609', 'This item is already in your list.');
    const addedDate = new Date().toISOString();
    list.entries.unshift(...missing.map((ean) => ({ itemId: newId('gi'), ean, addedDate })));
    return done();
  });

  account.post<{ Body: Body }>('/ecom/wishlist/removeItemFromWishlist', ({ body, customer }) => {
    const list = listsOf(customer).find(({ id }) => id === body.wishListId);
    if (!list) return UNKNOWN_LIST;
    list.entries = list.entries.filter(({ itemId }) => itemId !== body.giftItemId);
    return done();
  });
}

const wishListRecord = ({ id, name, isDefault, isPublic, entries }: WishList) => ({
  listId: id,
  name,
  type: 'wishlist',
  default: isDefault,
  public: isPublic,
  numOfItems: entries.length,
  items: entries.map(({ itemId, ean, addedDate }) => ({
    itemId,
    catalogRefId: ean,
    name: products[ean]?.work.title,
    quanity: 1,
    priority: 0,
    addedDate,
    imageUrlList: [pictureAddress(ean)],
  })),
});

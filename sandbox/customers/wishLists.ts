/*
 * Keeps the wish lists of all customers in one map, by customer id. Reading, creating and deleting
 * go through wishListsOf, which stores a default list for a customer who has no entry yet. It
 * hands out the stored array itself, so pushing to that array is enough to save a list.
 */
import { inDays } from '../catalogue/dates';
import type { Product } from '../catalogue/product';
import { products, remainders, titles } from '../catalogue/products';
import { remember } from '../memory';
import type { Customer } from './customer';
import { customerByEmail } from './customers';

export type Entry = { itemId: string; ean: string; addedDate: string };

/** The newest entry comes first. */
export type WishList = { id: string; name: string; isDefault: boolean; isPublic: boolean; entries: Entry[] };

/**
 * Lists and entries draw on the same counter, which starts with "101". The ids written out below
 * stay under that, so they can't clash with it.
 */
let lastNumber = 100;
export function newId() {
  lastNumber += 1;
  return String(lastNumber);
}

/**
 * What is given here wins over what newList would fill in, such as the id. The products in holds
 * become entries, and holds itself isn't kept.
 */
type Beginning = Partial<WishList> & { name: string; holds?: Product[] };

/** The first product was added last, an hour ago, and each of the others a day before. */
const newList = ({ holds = [], ...list }: Beginning): WishList => ({
  id: newId(),
  isDefault: false,
  isPublic: false,
  entries: holds.map(({ ean }, index) => ({ itemId: newId(), ean, addedDate: inDays(-index).toISOString() })),
  ...list,
});

/**
 * Keeps the order given, and leaves out an EAN that the catalogue doesn't have.
 */
const editions = (...eans: string[]) => eans.flatMap((ean) => products[ean] ?? []);

/** Whoever isn't named has an empty default list. */
const firstLists: Record<string, () => WishList[]> = {
  'reader@example.com': () => [
    newList({
      id: '20',
      name: 'Gifts',
      isDefault: true,
      isPublic: true,
      holds: editions('9780000130402', '2100000420209', '9780000130303'),
    }),
    newList({ id: '7', name: 'Beach', holds: editions('9780000110206') }),
    newList({ id: '31', name: 'To Be Read', isPublic: true, holds: titles.slice(0, 45) }),
    newList({ id: '32', name: 'Someday' }),
  ],
  'collector@example.com': () => [
    newList({ id: '40', name: 'Everything', isDefault: true, holds: remainders.slice(0, 1000) }),
  ],
  'newcomer@example.com': () => [],
};

/**
 * Needs the customers to exist already, as it looks up their ids by email.
 */
const begin = () => new Map(Object.entries(firstLists).map(([email, lists]) => [customerByEmail(email)?.id, lists()]));

const allLists = remember(begin);

export function wishListsOf({ id }: Customer): WishList[] {
  // Only a missing entry brings the default list. An empty array stands, so the newcomer, or
  // somebody who deleted every list, has none.
  const lists = allLists.current.get(id) ?? [newList({ name: 'My Wish List', isDefault: true })];
  allLists.current.set(id, lists);
  return lists;
}

export function deleteWishList(customer: Customer, list: WishList) {
  // Compares by identity: the list must be one that wishListsOf returned, not a copy. An array
  // fetched earlier still holds it, since a new one takes its place.
  allLists.current.set(
    customer.id,
    wishListsOf(customer).filter((each) => each !== list),
  );
}

export function createWishList(customer: Customer, list: Beginning) {
  wishListsOf(customer).push(newList(list));
}

/** What everybody may see who has the list's address. */
export const publicWishList = (id: string) =>
  [...allLists.current.values()].flat().find((list) => list.id === id && list.isPublic);

/*
 * Loads the menu of the café in which the customer is checked in, level by level: categories, the
 * items of one category, then the options of one item. Each action first asks `currentMenuId` for
 * the menu and does nothing further without one. `loadOneOf` gets the part of the store, the key
 * within it and the request, whose result is a list, or null when it failed.
 */
import { readList } from '#/core/http/records';
import { Logger } from '#/core/log/logger';
import { addonGroupIdsFromItemIdSelector, menuIdFromCurrentVenueSelector } from '../selectors';
import { ravidedodApiRequest } from '../services';
import { loadOneOf, useCafe } from '../useCafe';
import { fetchCafeVenueAction } from '../venues/venueSearch';
import type { Id, NoBody } from '../wire';
import {
  categoryNormalizer,
  itemNormalizer,
  itemOptionNormalizer,
  type RawCategory,
  type RawItem,
  type RawItemOption,
} from './menuRecords';

/** Loads what the café has in which the customer is checked in. @public */
export async function fetchCafeCategoriesAction() {
  const menuId = await currentMenuId('fetchCafeCategoriesAction');
  if (menuId) await loadOneOf('categories', menuId, () => getCafeCategories(menuId));
}

/** @public */ export async function fetchCafeItemsAction(categoryId: Id) {
  const menuId = await currentMenuId('fetchCafeItemsAction');
  // Filed under the category alone, though the request needs the menu as well.
  if (menuId) await loadOneOf('items', categoryId, () => getCafeItems(menuId, categoryId));
}

/** Loads what can be chosen for an item, each group of options by itself. @public */
export async function fetchCafeItemOptionsAction(itemId: Id) {
  const menuId = await currentMenuId('fetchCafeItemOptionsAction');
  if (!menuId) return;
  // The groups are looked up in the store, so the item has to be loaded before its options.
  const groupIds = addonGroupIdsFromItemIdSelector(useCafe.getState(), { itemId });
  // The groups load side by side, and each has its own entry in the store.
  await Promise.all(groupIds.map((id) => loadOneOf('itemOptions', id, () => getCafeItemOptions(menuId, id))));
}

async function currentMenuId(caller: string) {
  const { checkedInVenue, venues } = useCafe.getState();
  // At the check-in its record may have got lost.
  if (checkedInVenue !== null && !venues[checkedInVenue]) await fetchCafeVenueAction(checkedInVenue);
  // Reads the state again, because the one taken above is from before the venue was fetched.
  const menuId = menuIdFromCurrentVenueSelector(useCafe.getState());
  if (!menuId) Logger.getInstance().warn(`${caller} - menuId was ${menuId}`);
  return menuId;
}

const getCafeCategories = async (menuId: string) => {
  const data = await getFromMenu<{ categories?: RawCategory[] }>(menuId, 'categories');
  // Passes null on, so a failed request stays distinct from a menu without categories.
  return data && readList(data.categories, categoryNormalizer);
};

const getCafeItems = async (menuId: string, categoryId: Id) => {
  // The id is encoded because it becomes part of the path: a slash in it would otherwise lead to
  // another endpoint.
  const data = await getFromMenu<{ items?: RawItem[] }>(menuId, `categories/${encodeURIComponent(categoryId)}/items`);
  return data && readList(data.items, itemNormalizer);
};

const getCafeItemOptions = async (menuId: string, groupId: Id) => {
  const data = await getFromMenu<{ addons?: RawItemOption[] }>(
    menuId,
    `addon_groups/${encodeURIComponent(groupId)}/addons`,
  );
  return data && readList(data.addons, itemOptionNormalizer);
};

async function getFromMenu<Data extends object>(menuId: string, path: string): Promise<Data | NoBody | null> {
  const endpoint = `/users/v1/menus/${encodeURIComponent(menuId)}/${path}`;
  const { ok, data } = await ravidedodApiRequest<Data>({ method: 'GET', endpoint });
  // A success without a body becomes an empty object, since null is kept for failure.
  return ok ? (data ?? {}) : null;
}

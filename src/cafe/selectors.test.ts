/*
 * Tests the selectors as plain functions on a state built by hand, with no requests. The sample is
 * a single chain: café v1 has menu m1, which has category hot, then item latte, option group milk
 * and option oat. One test walks down that chain by ids, the other asks an empty state twice and
 * compares the answers.
 */
import {
  addonGroupIdsFromItemIdSelector,
  cafeItemIdsFromCategoryIdSelector,
  cafeItemOptionsSelector,
  cafeItemsFromIdsSelector,
  categoriesFromIdsSelector,
  categorySelector,
  currentCafeCategoryIdsSelector,
  itemOptionsListingsSelector,
} from './selectors';
import { type Cafe, useCafe } from './useCafe';

/**
 * Without the const assertion the status would widen to string and no longer fit the type of a
 * load.
 */
const loaded = <Data>(data: Data) => ({ data, status: 'loaded' as const });
const group = { id: 'milk', name: 'Milk' };
const latte = { id: 'latte', name: 'Latte', description: '', outOfStock: false, addonGroups: [group] };
const oat = { id: 'oat', name: 'Oat Milk', outOfStock: false, calories: 20 };

const nothingYet = useCafe.getInitialState();
/**
 * Each list is keyed by the id of its parent: categories by menu, items by category, options by
 * group. A key that doesn't match breaks the walk at that step.
 */
const cafe: Cafe = {
  ...nothingYet,
  checkedInVenue: 'v1',
  venues: { v1: { id: 'v1', name: 'Port Morris', description: '', coverPhoto: '', menuId: 'm1' } },
  categories: { m1: loaded([{ id: 'hot', name: 'Hot Drinks' }]) },
  items: { hot: loaded([latte]) },
  itemOptions: { milk: loaded([oat]) },
};

test('the menu can be walked by ids', () => {
  const categoryIds = currentCafeCategoryIdsSelector(cafe);
  // The unknown 'cold' gives undefined in its own place, so results line up with the ids asked
  // for.
  expect(categoriesFromIdsSelector(cafe, { categoryIds: [...categoryIds, 'cold'] })).toEqual([
    { id: 'hot', name: 'Hot Drinks' },
    undefined,
  ]);
  const itemIds = cafeItemIdsFromCategoryIdSelector(cafe, { categoryId: 'hot' });
  expect(cafeItemsFromIdsSelector(cafe, { itemIds })).toEqual([latte]);
  const groupIds = addonGroupIdsFromItemIdSelector(cafe, { itemId: 'latte' });
  // The group ids are ['milk'] and the listings { milk: ['oat'] }, which makes [['oat']].
  expect(groupIds.map((id) => itemOptionsListingsSelector(cafe)[id])).toEqual([['oat']]);
  expect(cafeItemOptionsSelector(cafe)).toEqual({ oat });
});

test('what isn’t known is the same nothing each time, so that nothing is drawn anew for it', () => {
  const look = () => [
    currentCafeCategoryIdsSelector(nothingYet),
    cafeItemIdsFromCategoryIdSelector(nothingYet, { categoryId: 'hot' }),
    categorySelector(nothingYet, { categoryId: 'hot' }),
  ];
  const [first, second] = [look(), look()];
  expect(first).toEqual([[], [], {}]);
  // Compares identity, where toEqual would also accept two separate empty lists. A selector that
  // made a new list on each call would look changed to the component that reads it.
  for (const [index, value] of first.entries()) expect(second[index]).toBe(value);
});

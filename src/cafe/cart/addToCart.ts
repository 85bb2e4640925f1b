import { problemOf } from '#/core/change';
import { type CafeErrors, changeCafe, inTurn, messagesOf } from '../cafeChange';
import { reportCafeError } from '../cafeErrorTexts';
import type { CafeRecentOrder } from '../orders/orderRecords';
import { cafeCartSelector } from '../selectors';
import { ravidedodApiRequest } from '../services';
import { isUnderWay, loadOneOf, useCafe } from '../useCafe';
import type { Id } from '../wire';
import { CART, updateCartAction } from './cafeCart';

/** An item with the options chosen for it, by group. Only the options count, not the groups. */
export type ChosenItem = { itemId: Id; selectedItemOptions?: Record<Id, Id[]>; count?: number };

/** Names an item with its options: "12-7,8-9". */
export const itemKeyOf = ({ itemId, selectedItemOptions = {} }: ChosenItem) =>
  [itemId, ...Object.values(selectedItemOptions).map((options) => options.join())].join('-');

/** Puts an item into the cart. False when it isn't there, or nobody knows. */
export const fetchAddOrderToCartAction = (item: ChosenItem) => addToCart(itemKeyOf(item), [item]);

/** @public */ export const addItemToCart = ({ itemId }: { itemId: Id }) => fetchAddOrderToCartAction({ itemId });

/** Puts everything of a former order into the cart that is still to be had. @public */
export const addRecentOrderToCartAction = ({ id, items }: CafeRecentOrder) =>
  addToCart(
    id,
    items
      .filter(({ outOfStock }) => !outOfStock)
      .flatMap(({ itemId, selectedItemOptions, count }) =>
        Array.from({ length: count || 1 }, () => ({ itemId, selectedItemOptions })),
      ),
  );

/** A second press on the same thing waits for nothing and adds nothing. */
async function addToCart(key: Id, items: ChosenItem[]) {
  if (isUnderWay(useCafe.getState().additions[key])) return false;
  const { status } = await loadOneOf('additions', key, () =>
    inTurn(async () => {
      const before = countItems();
      const outcomes = await Promise.all(items.map((item) => changeCafe(() => addOrderToCart(item), { reasonOf })));
      // Also after a failure: some may be there, and an order takes whatever is in the service's cart.
      await updateCartAction(true);
      const problem = outcomes.map((outcome) => problemOf(outcome, NOT_ADDED)).find(Boolean);
      const isRefused = outcomes.some(({ kind }) => kind === 'refused');
      const wanted = items.reduce((sum, { count = 1 }) => sum + count, 0);
      if (!problem || (!isRefused && countItems() === before + wanted)) return true;
      reportCafeError(problem === OUT_OF_STOCK ? 'outOfStockBody' : 'body', problem);
      return null;
    }),
  );
  return status === 'loaded';
}

/** NaN while nobody knows. */
const countItems = () =>
  cafeCartSelector(useCafe.getState())?.items.reduce((sum, { count }) => sum + count, 0) ?? Number.NaN;

const NOT_ADDED = 'Error trying to add to cart';
const OUT_OF_STOCK = 'This item is out of stock.';

const reasonOf = (errors: CafeErrors) =>
  messagesOf(errors, 'menu_item_id') ?? messagesOf(errors, 'addons.menu_addon_id') ?? messagesOf(errors, 'base');

const addOrderToCart = ({ itemId, selectedItemOptions = {}, count = 1 }: ChosenItem) =>
  ravidedodApiRequest<{ errors?: CafeErrors }>({
    method: 'POST',
    endpoint: CART,
    data: {
      item: {
        menu_item_id: itemId,
        count,
        addons_attributes: Object.values(selectedItemOptions)
          .flat()
          .map((id) => ({ menu_addon_id: id })),
      },
    },
  });

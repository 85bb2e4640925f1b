/*
 * Saves the gift wishes of several items at once and reports them together as one request,
 * cartGift. Each item is a change of its own, so some may be saved and logged although the action
 * gives false. An empty selection counts as saved.
 */
import { markOrRemoveProductAsGift } from '#/cart/calls/cartCalls';
import type { CartStore, GiftOptionSelection, OrderOperations } from '#/cart/cartContextValue';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_GIFT_OPTIONS_SAVED } from '#/core/analytics/events';
import { useApi } from '#/core/holders/api';
import { changeOrder } from './changeOrder';

export const giftOperations = (store: CartStore): Pick<OrderOperations, 'sendCartAsGiftAction'> => ({
  async sendCartAsGiftAction(selection) {
    const api = useApi.getState();
    api.fetching('cartGift');
    const results = await Promise.all(Object.entries(selection).map((wishes) => saveWishes(store, ...wishes)));
    const areAllSaved = !results.includes(false);
    if (areAllSaved) api.success('cartGift');
    else api.failed('cartGift', 'Failed to send gift');
    return areAllSaved;
  },
});

async function saveWishes(store: CartStore, id: string, { isGift, hasWrap, message }: GiftOptionSelection[string]) {
  const { kind } = await changeOrder(store, {
    send: () => markOrRemoveProductAsGift({ giftItem: isGift, commerceId: id, giftNote: message, giftWrap: hasWrap }),
    isMade({ cartData }) {
      const item = cartData.items.find((each) => each.id === id);
      // All three wishes have to match: a line with the right wrap but another message does not
      // count as made, nor does a line that is gone.
      return item?.giftItem === isGift && item.hasGiftWrap === hasWrap && item.giftMessage === message;
    },
  });
  if (kind !== 'done') return false;
  addEvent(LL_GIFT_OPTIONS_SAVED, { message: yesNo(message), receipt: yesNo(isGift), giftWrap: yesNo(hasWrap) });
  return true;
}

const yesNo = (value: unknown) => (value ? 'yes' : 'no');

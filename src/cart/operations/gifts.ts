import { markOrRemoveProductAsGift } from '#/cart/calls/cartCalls';
import type { CartStore, GiftOptionSelection, OrderOperations } from '#/cart/cartContextValue';
import { settle, showRefusal } from '#/cart/cartError';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_GIFT_OPTIONS_SAVED } from '#/core/analytics/events';
import { useApi } from '#/core/holders/api';
import { validateAPIResponse } from '#/core/validation/validateAPIResponse';
import { loadCart } from './loading';

export const giftOperations = (store: CartStore): Pick<OrderOperations, 'sendCartAsGiftAction'> => ({
  async sendCartAsGiftAction(selection) {
    const api = useApi.getState();
    api.fetching('cartGift');
    const results = await Promise.all(Object.entries(selection).map(saveWishes));
    if (results.length > 0) await loadCart(store, { isQuiet: results.includes(false) });
    const areAllSaved = !results.includes(false);
    if (areAllSaved) api.success('cartGift');
    else api.failed('cartGift', 'Failed to send gift');
    return areAllSaved;
  },
});

async function saveWishes([id, { isGift, hasWrap, message }]: [string, GiftOptionSelection[string]]) {
  const wishes = { giftItem: isGift, commerceId: id, giftNote: message, giftWrap: hasWrap };
  const reply = await settle(markOrRemoveProductAsGift(wishes));
  if (!reply.ok || !reply.data) {
    showRefusal(reply, validateAPIResponse({ response: reply }));
    return false;
  }
  addEvent(LL_GIFT_OPTIONS_SAVED, { message: yesNo(message), receipt: yesNo(isGift), giftWrap: yesNo(hasWrap) });
  return true;
}

const yesNo = (value: unknown) => (value ? 'yes' : 'no');

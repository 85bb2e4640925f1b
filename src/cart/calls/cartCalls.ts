/*
 * Wraps the gateway's cart endpoints, so that callers pass plain values and get the typed reply
 * back. Nearly all of them build a body, post it through `commercePost` and leave the outcome to
 * the caller. `getOrderDetails` does more: it also passes the item count of a successful reply on
 * to the cart's holder.
 */
import type { GiftCardBalanceEntry } from '#/cart/order/cartData';
import type { GenericOrderReply, OrderReply, OrderSummaryReply } from '#/cart/order/orderReply';
import type { Awaiter } from '#/core/gateway/awaiter';
import { type AwaitedBy, awaiterNow } from '#/core/gateway/callQueue';
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { getCartInfo } from '#/core/holders/accessors';
import { logDanger } from '#/core/log/console';

/** The open order. Whoever reads it, the number at the cart's tab follows, which is in sight even when the cart isn't. */
export async function getOrderDetails(awaitedBy: AwaitedBy = 'customer') {
  const reply = await commercePost<OrderReply>(CommerceEndpoints.GET_ORDER_DETAILS, undefined, {
    // Given as a function, so who is waiting is worked out when it gets called, not when the
    // request is made up.
    awaitedBy: () => orFrame(awaiterNow(awaitedBy)),
  });
  const count = reply.data?.order?.commerceItemCount;
  // The type check lets 0 through, so an emptied cart resets the number, while a reply without an
  // order or a count leaves it as it was.
  if (reply.status === 200 && typeof count === 'number') {
    logDanger(`${CommerceEndpoints.GET_ORDER_DETAILS} UPDATING CART ITEM COUNT TO ${count}`);
    // Without a cart holder the count is dropped and the reply is still returned.
    getCartInfo()?.updateCartCount(count);
  }
  return reply;
}

/**
 * The number at the tab depends on this reply even if no one asked for the order, so 'nobody'
 * becomes 'frame'; other values, such as 'customer', pass unchanged.
 */
const orFrame = (awaiter: Awaiter) => (awaiter === 'nobody' ? 'frame' : awaiter);

/**
 * Unlike `getOrderDetails`, this leaves the item count alone and hands `awaitedBy` on as it came,
 * undefined included.
 */
export const getGenericOrderDetails = (awaitedBy?: AwaitedBy) =>
  commercePost<GenericOrderReply>(CommerceEndpoints.GET_GENERIC_ORDER_DETAILS, undefined, { awaitedBy });

type NewItem = { catalogRefIds: string; quantity: number; productId: string };

const ANY_TYPE = { headers: { Accept: '*/*' } };

export const addItemToCart = (item: NewItem, isPrintMagazineSubscription = false) =>
  commercePost<OrderReply>(
    isPrintMagazineSubscription
      ? CommerceEndpoints.ADD_PRINT_MAGAZINE_SUBSCRIPTION_TO_ORDER
      : CommerceEndpoints.ADD_ITEM_TO_ORDER,
    item,
    ANY_TYPE,
  );

/** Adds what another seller offers; `ean` is that offer's. */
export const addMarketPlaceItemToCart = (item: { catalogRefIds: string; productId: string; ean?: string }) =>
  commercePost<OrderReply>(CommerceEndpoints.ADD_MARKET_PLACE_ITEM_TO_ORDER, item, ANY_TYPE);

/**
 * Goes without the `Accept` header that the other two ways of adding a product send.
 */
export const addItemAsBopis = (item: NewItem & { listPrice: number; webPrice: number; skuType: string }) =>
  commercePost<OrderReply>(CommerceEndpoints.ADD_BOPIS_ITEM_TO_ORDER, item);

type NewGiftCard = NewItem & {
  giftCardValue: string;
  giftCardType: string;
  toNameMessage: string;
  fromNameMessage: string;
  gcMessage: string;
  /** Only a card that goes by e-mail has a recipient's address. */
  reciepientEmailAddress?: string;
  confirmEmailAddress?: string;
};

export const addGiftCardToCart = (giftCard: NewGiftCard) =>
  commercePost(CommerceEndpoints.ADD_GIFT_CARD_TO_ORDER, giftCard);

/**
 * The quantity is text here, whereas `NewItem` has it as a number.
 */
type NewProtectionPlan = { quantity: string; protectionPlanLinkToCommerceItemID: string; selectedPlan: string };

export const addProtectionPlanToOrder = (plan: NewProtectionPlan) =>
  commercePost(CommerceEndpoints.ADD_PROTECTION_PLAN_TO_ORDER, plan);

/**
 * The item's id is itself the name of the field that holds the new quantity, as text: 'ci7' with 3
 * gives `"ci7":"3"`, and the id is repeated in `updatedCommerceItemId`. The quantity is the new
 * total, not a difference.
 */
export const updateQuantity = (commerceItemId: string, isProtectionPlanItem: boolean, quantity: number) =>
  commercePost<CommerceReply<{ gwp: { GWPItemRemoved?: string } }>>(CommerceEndpoints.UPDATE_QUANTITY, {
    [commerceItemId]: String(quantity),
    isProtectionPlanItem,
    updatedCommerceItemId: commerceItemId,
  });

/**
 * The ids travel as one comma-separated text: ['a', 'b'] becomes "a,b". An item and its protection
 * plan can thus go in a single request.
 */
export const removeItems = (commerceItemIds: string[]) =>
  commercePost(CommerceEndpoints.REMOVE_ITEM, { removalCommerceIds: commerceItemIds.join() });

type GiftOptions = { giftItem: boolean; commerceId: string; giftNote: string; giftWrap: boolean };

export const markOrRemoveProductAsGift = (options: GiftOptions) =>
  commercePost(CommerceEndpoints.MARK_OR_REMOVE_PRODUCT_AS_GIFT, options);

export const repriceOrderDetails = () => commercePost(CommerceEndpoints.GET_REPRICE_ORDER);

/** The sums of the open order, or of a placed one. The call can be cancelled by its key. */
export const fetchOrderSummary = (orderNumber?: string, requestKey?: string, awaitedBy?: AwaitedBy) =>
  commercePost<OrderSummaryReply>(
    CommerceEndpoints.GET_ORDER_SUMMARY,
    { cartPage: 'false', ...(orderNumber && { isPostOrder: 'true', orderNumber }) },
    { requestKey, awaitedBy },
  );

/** The gift cards applied to the order, with what is left on each. */
export const fetchUpdateCartGiftCardBalance = () =>
  commercePost<CommerceReply<unknown, { giftCardBalanceListVO: GiftCardBalanceEntry[] }>>(
    CommerceEndpoints.CHECK_GIFT_CARD,
  );

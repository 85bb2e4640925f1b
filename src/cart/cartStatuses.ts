import { makeApiActions } from '#/core/store/requestStatus';

/** Saving the gift options, and loading what the order costs, as the central store calls them. */
export const cartGiftApiStatusActions = makeApiActions('cartGift', 'CART_GIFT');
export const cartOrderSummaryApiStatusActions = makeApiActions('cartOrderSummary', 'CART_ORDER_SUMMARY');

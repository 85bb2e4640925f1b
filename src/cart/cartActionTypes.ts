import { createAction } from '#/core/store/actions';
import { makeApiActions } from '#/core/store/requestStatus';

// What the central store hears of the cart. They stand below the cart's holder, so that slices can name them.

/** The holder has another record of the open order. */
export const REFRESH_CART = 'REFRESH_CART';

export const SET_CART_ITEM_COUNT = 'CART__ITEM_COUNT_SET';
export const setCartItemCountAction = createAction<number>(SET_CART_ITEM_COUNT);

/** Loading what the order costs. */
export const cartOrderSummaryApiStatusActions = makeApiActions('cartOrderSummary', 'CART_ORDER_SUMMARY');

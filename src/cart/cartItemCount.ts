/*
 * Defines the action that carries the cart's item count.
 */
import { createAction } from '#/core/store/actions';

export const SET_CART_ITEM_COUNT = 'CART__ITEM_COUNT_SET';
export const setCartItemCountAction = createAction<number>(SET_CART_ITEM_COUNT);

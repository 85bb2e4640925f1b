/*
 * Opens the cart's product page for the ean of an item.
 */
import type { CartItemData } from '#/cart/order/cartData';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';

export const openProduct = ({ ean }: Pick<CartItemData, 'ean'>) => navigate(Routes.CART__PDP_MAIN, { ean });

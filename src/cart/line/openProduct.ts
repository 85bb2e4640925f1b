import type { CartItemData } from '#/cart/order/cartData';
import { Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';

export const openProduct = ({ ean }: Pick<CartItemData, 'ean'>) => push(Routes.CART__PDP_MAIN, { ean });

import type { CartItemData } from '#/cart/order/cartData';
import { convertForeignLanguageString } from '#/core/text/text';

/** What an item is called. When its record couldn't be had, the number at least is known. */
export const titleOf = ({ ean, displayName = '' }: CartItemData) =>
  convertForeignLanguageString(displayName) || `Item ${ean}`;

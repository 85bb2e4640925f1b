import type { CartItemData } from '#/cart/order/cartData';
import { MarkupText } from '#/ui/text/MarkupText';
import { theme } from '#/ui/theme/theme';
import { discountNoteOf } from './price';

/** Says that a promotion has made an item cheaper. */
export function DiscountNote({ item }: { item: CartItemData }) {
  const note = discountNoteOf(item);
  return note ? <MarkupText markup={note} style={[theme.typography.caption, { color: theme.palette.green }]} /> : null;
}

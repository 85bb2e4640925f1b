import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { titleOf } from '#/cart/line/title';
import type { CartItemData } from '#/cart/order/cartData';
import { useIsPriceOpen } from '#/cart/order/openPrice';
import { useKnownPrice } from '#/cart/summary/PriceFailure';
import { currencyFormatted } from '#/core/text/currency';
import { announce } from '#/platform/screenReader';

/** What an order holds and costs, as far as the customer has been told. */
type Order = { items: readonly CartItemData[]; total?: number };

/** Has a screen reader say what a change has made of the cart, as soon as the new price stands. */
export function useSpokenChanges() {
  const items = useCartContext(({ cartData }) => cartData.items);
  const total = useKnownPrice()?.total;
  const isPriceOpen = useIsPriceOpen();
  const isFocused = useIsFocused();
  const told = useRef<Order>({ items });

  useEffect(() => {
    if (isPriceOpen) return;
    const text = changeBetween(told.current, { items, total });
    told.current = { items, total: total ?? told.current.total };
    if (text && isFocused) announce(text);
  }, [items, total, isPriceOpen, isFocused]);
}

/** How many there are now of what there were more or fewer of, and the new total. The first one is no news by itself. */
export function changeBetween(former: Order, { items, total }: Order) {
  const changes = items.flatMap((item) => {
    const before = former.items.find(({ id }) => id === item.id);
    return before && before.quantity !== item.quantity ? `${titleOf(item)}, quantity ${item.quantity}` : [];
  });
  const isFirst = former.total === undefined && changes.length === 0;
  if (total !== undefined && total !== former.total && !isFirst)
    changes.push(`Order Total $${currencyFormatted(total)}`);
  return changes.join(', ');
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCartContext } from '#/cart/CartContext';
import type { Awaiter } from '#/core/gateway/awaiter';
import { openMissingSession } from '#/customer/session/firstSession';
import { useUpToDate } from '#/ui/screens/useUpToDate';

/** Loads the cart, also for somebody whose session has failed to open. The page itself tells of a failure. */
export async function loadCartScreen(awaitedBy?: Awaiter) {
  await openMissingSession();
  await useCartContext.getState().refreshCart({ isQuiet: true, awaitedBy });
}

/** False as long as nobody can say what the cart holds. */
export const useIsCartKnown = () =>
  useCartContext(({ cartData: { id, items, itemCount }, cartLoad }) => {
    const isUnseen = items.length === 0 && itemCount > 0;
    return !isUnseen && (id !== '0' || Boolean(cartLoad.data));
  });

/**
 * Loads the cart each time the screen comes into view, and tells what there is to show of it. A cart that has been loaded
 * once stays in view, whatever becomes of later attempts.
 */
export function useCartLoading(): 'loading' | 'failed' | 'empty' | 'full' {
  const isFocused = useIsFocused();
  const hasItems = useCartContext(({ cartData }) => cartData.items.length > 0);
  const isEmpty = useCartContext(({ cartData }) => cartData.itemCount === 0);
  const hasFailed = useCartContext(({ cartLoad }) => cartLoad.status === 'failed');
  const isKnown = useIsCartKnown();

  useUpToDate(() => {
    if (isFocused) loadCartScreen(hasItems ? 'page' : 'customer');
  }, String(isFocused));

  useEffect(() => {
    if (!isFocused) return;
    // A warning from the sign-in is for the customer who looks at the cart next.
    return () => useCartContext.getState().setCartWarningMessage('');
  }, [isFocused]);

  if (hasItems && !isEmpty) return 'full';
  if (isKnown && isEmpty) return 'empty';
  return hasFailed ? 'failed' : 'loading';
}

import { useEffect } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { fetchUpdateCartGiftCardBalance, repriceOrderDetails } from '#/cart/calls/cartCalls';
import { logDanger } from '#/core/log/console';

/** The gateway works the order out anew, and looks at the cards' balances, whenever another number of cards pays for it. */
export function useGiftCardPricing() {
  const count = useCartContext(
    ({ cartOrderSummary }) => Object.keys(cartOrderSummary?.appliedGiftCardDetails ?? {}).length,
  );
  useEffect(() => {
    if (count === 0) return;
    repriceOrderDetails()
      .then(fetchUpdateCartGiftCardBalance)
      .catch((error) => logDanger(`The order isn't priced anew: ${error}`));
  }, [count]);
}

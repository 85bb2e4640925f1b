import { useCartContext } from '#/cart/CartContext';
import { BriefFailure } from '#/ui/screens/BriefFailure';

/** What the order costs, unless what is known of that is old. */
export const useKnownPrice = () =>
  useCartContext(({ cartOrderSummary, summaryLoad }) =>
    summaryLoad.status === 'failed' ? undefined : cartOrderSummary,
  );

/**
 * Says so above the button that goes on with the order, which is always in sight, and tries again on request. Where the order
 * itself is missing, what stands on the page may be old, too.
 */
export function PriceFailure() {
  const isOrderMissing = useCartContext(({ cartLoad }) => cartLoad.status === 'failed');
  const isPriceMissing = useCartContext(({ summaryLoad }) => summaryLoad.status === 'failed');
  if (!isPriceMissing) return null;
  return (
    <BriefFailure
      onRetry={() => useCartContext.getState().refreshCartWithNewPrice()}
      title={isOrderMissing ? "Your order couldn't be refreshed." : "The total couldn't be loaded."}
    />
  );
}

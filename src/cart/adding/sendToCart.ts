import { useCartContext } from '#/cart/CartContext';
import type { addItemToCart } from '#/cart/calls/cartCalls';
import type { CartContextValue } from '#/cart/cartContextValue';
import { noteAddition } from '#/cart/operations/acceptedChanges';
import { changeOrder } from '#/cart/operations/changeOrder';
import { readOrder } from '#/cart/order/readOrder';
import { problemOf } from '#/core/change';
import { showError } from '#/navigation/showError';

/** Where the product has gone. `lineId` names its line in the cart, where that is known. */
type Outcome = { isAdded: true; lineId?: string } | { isAdded: false; isRefused: boolean };

const tellOverScreen = (body: string) => showError('product', { body });

/**
 * Puts a product into the cart by the call for its kind, and tells the customer when it isn't there afterwards, or may not be.
 * `tellRefusal` learns what the gateway has against it. The caller shows the cart anew.
 */
export async function sendToCart(
  ean: string,
  send: () => ReturnType<typeof addItemToCart>,
  tellRefusal = tellOverScreen,
): Promise<Outcome> {
  let before: number | undefined;
  const outcome = await changeOrder(useCartContext, {
    // Whoever presses again before the cart has told wants this one copy still, and not another.
    once: `copy ${copiesIn(useCartContext.getState(), ean) + 1} of ${ean}`,
    send() {
      const cart = useCartContext.getState();
      before = cart.cartLoad.status === 'loaded' ? copiesIn(cart, ean) : undefined;
      return send();
    },
    isMade(now) {
      const copies = copiesIn(now, ean);
      return copies > 0 && before === undefined ? undefined : copies > (before ?? 0);
    },
    onOutcome: () => {},
    isShownLater: true,
  });
  if (outcome.kind === 'done') {
    const lines = readOrder(outcome.data?.order)?.commerceItems.map(({ id, catalogRefId }) => ({
      id,
      ean: catalogRefId,
    }));
    noteAddition(useCartContext);
    const items = lines ?? useCartContext.getState().cartData.items;
    return { isAdded: true, lineId: items.findLast((line) => line.ean === ean)?.id };
  }
  const isRefused = outcome.kind === 'refused' && Boolean(outcome.reason);
  const problem = problemOf(outcome);
  if (problem) (isRefused ? tellRefusal : tellOverScreen)(problem);
  return { isAdded: false, isRefused };
}

const copiesIn = ({ cartData }: CartContextValue, ean: string) =>
  cartData.items.reduce((copies, line) => copies + (line.ean === ean ? line.quantity : 0), 0);

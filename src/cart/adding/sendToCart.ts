import { useCartContext } from '#/cart/CartContext';
import type { addItemToCart } from '#/cart/calls/cartCalls';
import { useApi } from '#/core/holders/api';
import { CANCELLED_INSTANCE_STATUS_CODE, RequestStatus } from '#/core/store/requestStatus';
import { pluralizeCount } from '#/core/text/text';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { validateAddItemToOrder } from '#/core/validation/validators';
import { showError } from '#/navigation/showError';

/** Where the product has gone. `lineId` names its line in the cart, where that is known. */
type Outcome = { isAdded: true; lineId?: string } | { isAdded: false; isRefused: boolean };

const LOST = 'The connection was lost';
const NOT_ADDED = `${LOST}, and this item was not added to your cart. Please try again.`;
const NOBODY_KNOWS = `${LOST}, so we can't tell whether this item is in your cart. Please look there before you add it again.`;

/**
 * Puts a product into the cart by the call for its kind, and tells the customer why when it isn't there afterwards. The
 * gateway may have done it although its reply got lost: then the cart itself says so, and nobody buys a thing twice.
 */
export async function sendToCart(
  ean: string,
  send: () => ReturnType<typeof addItemToCart>,
  tellRefusal = tellOverScreen,
): Promise<Outcome> {
  const before = copiesInCart(ean);
  // An error means that there is no session, and nothing was sent.
  const reply = await send().catch(() => null);
  if (!reply) return failed();

  const { success, errorMessage } = validateAddItemToOrder(reply);
  if (success) {
    const line = reply.data?.order?.commerceItems.findLast(({ catalogRefId }) => catalogRefId === ean);
    return { isAdded: true, lineId: line?.id };
  }
  if (reply.status === CANCELLED_INSTANCE_STATUS_CODE) return { isAdded: false, isRefused: false };
  return isUnanswered(reply) ? lookIntoCart(ean, before) : failed(errorMessage, tellRefusal);
}

/** There is no reply, or only that of a machine on the way which got none: the gateway may have acted. */
export const isUnanswered = ({ status }: { status: number }) => status === 0 || status === 502 || status === 504;

const tellOverScreen = (body: string) => showError('product', { body });

/** Only a failure with a reason is a refusal. */
function failed(reason?: string, tell = tellOverScreen): Outcome {
  tell(reason || TRY_AGAIN_LATER);
  return { isAdded: false, isRefused: Boolean(reason) };
}

async function lookIntoCart(ean: string, before?: number): Promise<Outcome> {
  await useCartContext.getState().refreshCart({ isQuiet: true });
  const now = copiesInCart(ean);
  if (before !== undefined && now !== undefined && now > before) {
    return { isAdded: true, lineId: linesWith(ean).at(-1)?.id };
  }
  showError('product', { body: whatIsKnown(before, now) });
  return { isAdded: false, isRefused: false };
}

function whatIsKnown(before?: number, now?: number) {
  if (now === undefined) return NOBODY_KNOWS;
  if (now === 0 || before !== undefined) return NOT_ADDED;
  return `${LOST}. Your cart holds ${pluralizeCount(now, 'copy', 'copies')} of this item now.`;
}

const linesWith = (ean: string) => useCartContext.getState().cartData.items.filter((line) => line.ean === ean);

/** Undefined when the cart couldn't be loaded, or is being loaded. */
function copiesInCart(ean: string) {
  if (useApi.getState().apiState.cart.requestStatus !== RequestStatus.SUCCESS) return undefined;
  return linesWith(ean).reduce((copies, { quantity }) => copies + quantity, 0);
}

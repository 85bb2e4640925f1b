import { useCartContext } from '#/cart/CartContext';
import { addItemToCart } from '#/cart/calls/cartCalls';
import { FORMAT_TYPES } from '#/catalog/vocabulary';
import { LL_ADD_TO_CART } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { vibrateOnce } from '#/platform/vibration';
import { showAddedToCartToast, type ToastHandle } from '#/ui/toasts/toasts';
import { sendToCart } from './sendToCart';

type Piece = {
  ean: string;
  /** What the analytics services learn; nothing without it. */
  reported?: {
    productFormat?: string;
    productTitle?: string;
    price?: number;
    premiumEligible: 'Yes' | 'No';
    rewardsEligible: 'Yes' | 'No';
  };
  format?: string;
  /** Tells why the gateway refuses it; otherwise that stands over the screen. */
  tellRefusal?: (reason: string) => void;
};

type Pieces = { ean: string; format?: string; quantity: number };

/** Puts so many pieces into the cart, which then shows them, or tells why that fails. */
export async function putIntoCart({ ean, format, quantity }: Pieces, tellRefusal?: Piece['tellRefusal']) {
  const item = { catalogRefIds: ean, quantity, productId: `prd${ean}` };
  const isSubscription = format === FORMAT_TYPES.PRINT_MAGAZINE_SUBSCRIPTION;
  const outcome = await sendToCart(ean, () => addItemToCart(item, isSubscription), tellRefusal);
  if (outcome.isAdded) useCartContext.getState().refreshCartWithNewPrice();
  return outcome;
}

/**
 * Puts one piece into the cart from a screen beside the product's page, and says so when the cart holds it. False when
 * the gateway refuses it, and only then: what failed in another way may be tried again.
 */
export async function addPiece(
  { ean, format, reported, tellRefusal }: Piece,
  toast: ToastHandle | null,
  toastOffset?: number,
) {
  const outcome = await putIntoCart({ ean, format, quantity: 1 }, tellRefusal);
  if (!outcome.isAdded) return !outcome.isRefused;

  vibrateOnce();
  showAddedToCartToast(toast, toastOffset);
  if (reported) report(LL_ADD_TO_CART, { ...reported, productId: ean, qty: 1 });
  return true;
}

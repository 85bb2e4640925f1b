import { useCartContext } from '#/cart/CartContext';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';

/**
 * The card that a guest's order is paid by. It belongs to an e-mail address: with another one it is asked for anew, and so
 * it is when the app has been started again and knows none.
 */
export function useGuestCard() {
  const card = useCartContext(({ cartData }) => cartData.selectedCard);
  const isEmailKnown = useGuestInfoContext(({ guestEmail }) => guestEmail.email !== '' && !guestEmail.emailNeedsUpdate);
  return isEmailKnown ? card : undefined;
}

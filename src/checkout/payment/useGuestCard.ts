import { useGuestInfoContext } from '#/auth/session/GuestInfoContext';
import { useCartContext } from '#/cart/CartContext';

/** The card that a guest's order is paid by. It belongs to an e-mail address: with another one it is asked for anew. */
export function useGuestCard() {
  const card = useCartContext(({ cartData }) => cartData.selectedCard);
  const isEmailNew = useGuestInfoContext(({ guestEmail }) => guestEmail.emailNeedsUpdate);
  return isEmailNew ? undefined : card;
}

import { useCartContext } from '#/cart/CartContext';
import { guestDelay } from '#/core/randomDelay';
import type { AddressEntries } from './form/addressEntries';

/** Has an address checked. What the service makes of it stands in the cart's context then. */
export async function verifyAddress({ country, address1, address2, city, state, postalCode: postal }: AddressEntries) {
  await useCartContext.getState().verifyUserAddress({ country, address1, address2, postal, city, state });
  await guestDelay();
}

import type { BillingAddress } from '#/addresses/addressCalls';
import { useCustomer } from '#/customer/customer';
import type { CardPurpose } from '../purposes';
import { GuestBillingAddress } from './GuestBillingAddress';
import { SavedBillingAddresses } from './SavedBillingAddresses';

export type BillingAddressProps = {
  purpose: CardPurpose;
  /** What the card's form holds at present. */
  currentAddress: BillingAddress | null;
  /** The customer has chosen, or their address book holds a likely address. */
  handleCarouselSelection: (address: BillingAddress) => void;
  /** How far the content around it stands from the edges. */
  padding?: number;
};

/** Where a payment card's bills go: an address of the customer's address book, or the one that a guest types. */
export function SelectBillingAddressCarousel(props: BillingAddressProps) {
  const isSignedIn = useCustomer(({ user }) => user.loggedIn);
  return isSignedIn ? <SavedBillingAddresses {...props} /> : <GuestBillingAddress {...props} />;
}

import type { AddressForm } from '#/addresses/addressCalls';
import { useCartContext } from '#/cart/CartContext';
import type { AddressRecord } from '#/cart/order/orderReply';
import { customerId } from '#/customer/customer';
import { editAddressOnProfileAction } from './addressBook';

/** An address that the customer has decided on, as the gateway takes it. */
export type AddressSaveRecord = AddressForm & { isPostOrder: false };

/** The place is the one chosen, a suggested spelling perhaps. Everything else is as the customer entered it. */
export const saveRecordOf = (place: AddressRecord = {}, entered: AddressForm = {}): AddressSaveRecord => ({
  country: place.country ?? '',
  address1: place.address1 ?? '',
  address2: place.address2 ?? '',
  postalCode: place.postalCode ?? '',
  city: place.city ?? '',
  state: place.state ?? '',
  firstName: entered.firstName ?? '',
  lastName: entered.lastName ?? '',
  phoneNumber: entered.phoneNumber ?? '',
  companyName: entered.companyName ?? '',
  shippingNNameId: entered.addressNickname,
  isPostOrder: false,
  excludeUPS: entered.excludeUPS,
  correctionalFacility: entered.correctionalFacility ?? false,
});

export type AddressDestination = 'order' | 'addressBook';

type Outcome = { isSaved: true } | { isSaved: false; message?: string };

type Saved = {
  record: AddressSaveRecord;
  makeDefault?: boolean;
  /** The id of the saved address that it takes the place of. */
  addressId?: string;
};

const withIds = ({ record, makeDefault, addressId }: Saved): AddressForm => ({
  ...record,
  addressId,
  makeDefault,
  profileId: profileId(),
});

const profileId = () => customerId() ?? '';

/** Adds an address to the account, or sends the open order there. */
export async function addAddressTo(destination: AddressDestination, saved: Saved): Promise<Outcome> {
  const cart = useCartContext.getState();
  if (destination === 'order') {
    const { success, errorMessage } = await cart.addAddressAction(withIds(saved), profileId());
    return success ? { isSaved: true } : { isSaved: false, message: errorMessage };
  }
  const isSaved = await cart.addAddressToProfileAction(withIds(saved));
  return isSaved ? { isSaved } : { isSaved, message: useCartContext.getState().addAddressError?.message };
}

/** Changes an address of the account, or that of the open order. */
export async function changeAddressIn(destination: AddressDestination, saved: Saved): Promise<Outcome> {
  if (destination === 'addressBook') return { isSaved: await editAddressOnProfileAction(withIds(saved), profileId()) };
  const isSaved = await useCartContext.getState().editShippingAddressAction(saved.record, profileId());
  return isSaved ? { isSaved } : { isSaved, message: useCartContext.getState().updateAddressError?.message };
}

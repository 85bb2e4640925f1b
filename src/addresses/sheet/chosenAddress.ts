import type { AddressForm, AddressRecord } from '../addressCalls';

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
  makeDefault: entered.makeDefault,
  addressId: entered.addressId,
});

import type { Awaiter } from '#/core/gateway/awaiter';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { commerceGet } from '#/core/gateway/commerceGet';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { AccountEndpoints } from '#/customer/account/accountEndpoints';

/** Any field may be missing. */
export type AddressRecord = {
  firstName?: string;
  lastName?: string;
  address1?: string;
  address2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  country?: string;
  phoneNumber?: string;
};

/** An address of the account's address book. */
export type SavedAddress = AddressRecord & {
  /** Names the address in most calls. */
  addressNickname?: string;
  atgAddressId?: string;
  defaultAddress?: boolean;
  companyName?: string;
  /** "true" where the parcel service doesn't go; the next is a text, too. */
  excludeUPS?: string;
  correctionalFacility?: string;
};

/** An address as the customer typed it, with what the gateway is to do with it. */
export type AddressForm = AddressRecord & {
  /** The address's name in the address book. */
  shippingNNameId?: string;
  addressNickname?: string;
  addressId?: string;
  profileId?: string;
  companyName?: string;
  defaultAddress?: boolean;
  makeDefault?: boolean;
  isPostOrder?: boolean;
  excludeUPS?: boolean;
  correctionalFacility?: boolean;
};

/** Where a card's bills go: an address of the order, of the address book, or one that a guest has typed. */
export type BillingAddress = SavedAddress | AddressForm;

export const getAllCountries = (awaitedBy?: Awaiter) =>
  commerceGet<unknown, { countries: Record<string, string> }>(AccountEndpoints.GET_ALL_COUNTRIES, {}, { awaitedBy });

export const getAllStates = (countryCode: string, awaitedBy?: Awaiter) =>
  commerceGet<unknown, { states: Record<string, unknown> }>(
    AccountEndpoints.GET_ALL_STATES,
    { countryCode },
    { awaitedBy },
  );

export const getAddressDetails = (profileId: string, awaitedBy?: AwaitedBy) =>
  commercePost<CommerceReply<unknown, { addressList: SavedAddress[] }>>(
    AccountEndpoints.GET_ADDRESS_DETAILS,
    { profileId },
    { awaitedBy },
  );

/** Every change of the address book is answered with the customer's whole record. */
export type AddressBookReply = CommerceReply<unknown, { userDetails: { userInfo?: { addressList?: SavedAddress[] } } }>;

export const addAddressToProfile = (address: AddressForm) =>
  commercePost<AddressBookReply>(AccountEndpoints.ADD_ADDRESS_TO_PROFILE, address);

export const editAddresOnProfile = (address: AddressForm) =>
  commercePost<AddressBookReply>(AccountEndpoints.EDIT_ADDRESS_ON_PROFILE, address);

type AddressName = { profileId: string; addressNickName: string };

export const updateDefaultAddress = (address: AddressName) =>
  commercePost<AddressBookReply>(AccountEndpoints.SET_DEFAULT_ADDRESS, address);

export const deleteAddressFromProfile = (address: AddressName) =>
  commercePost<AddressBookReply>(AccountEndpoints.DELETE_ADDRESS_FROM_PROFILE, address);

type AddressToVerify = Pick<AddressRecord, 'country' | 'address1' | 'address2' | 'city' | 'state'> & {
  postal?: string;
};

export type AddressVerification = {
  verificationType?: string;
  suggestions?: AddressRecord[];
  /** What the customer is asked to add. */
  prompt?: string;
  title?: string;
  description?: string;
  note?: string;
  errorCode?: string;
  errorDesc?: string;
};

export const verifyAddress = (address: AddressToVerify) =>
  commercePost<CommerceReply<{ verifyAddress: AddressVerification }>>(AccountEndpoints.GET_VERIFY_ADDRESS, address);

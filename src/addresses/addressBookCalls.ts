/*
 * Posts two changes of a customer's address book to the gateway, both typed to answer with the
 * customer's record.
 */
import type { AddressBookReply, AddressForm } from '#/addresses/addressCalls';
import { commercePost } from '#/core/gateway/commercePost';

export const updateAddressOnProfile = (address: AddressForm) =>
  commercePost<AddressBookReply>('/my-account/updateAddressOnProfile', address);

/**
 * The nickname picks the entry, and `profileId` tells whose book it is in.
 */
export const deleteAddressFromProfile = (addressNickName: string, profileId: string) =>
  commercePost<AddressBookReply>('/my-account/deleteAddressFromProfile', { addressNickName, profileId });

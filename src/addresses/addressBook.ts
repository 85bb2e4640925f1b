import { type AddressBookReply, type AddressForm, setDefaultAddressOnProfile } from '#/addresses/addressCalls';
import { useCartContext } from '#/cart/CartContext';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { showError } from '#/navigation/showError';
import { deleteAddressFromProfile, updateAddressOnProfile } from './addressBookCalls';

/** Every change of the address book is answered with the whole of it. */
async function change(call: Promise<ApiResponse<AddressBookReply>>) {
  const reply = await call.catch(getStandardFailureAPIResponse);
  const { success, userDetails, message } = reply.data?.response ?? {};
  const addresses = userDetails?.userInfo?.addressList;
  if (success && addresses) useCartContext.getState().setAddressDetails(addresses);
  return { success: Boolean(success), message };
}

/** Whether the address now stands in the address book as given. */
export async function editAddressOnProfileAction(address: AddressForm, profileId: string) {
  const { success } = await change(updateAddressOnProfile({ ...address, profileId }));
  return success;
}

export async function setDefaultAddressAction(profileId: string, addressNickName: string) {
  const { success } = await change(setDefaultAddressOnProfile(addressNickName, profileId));
  return success;
}

/** Tells the customer when the address is still there. */
export async function deleteAddressFromProfileAction(addressNickName: string, profileId: string) {
  const { success, message } = await change(deleteAddressFromProfile(addressNickName, profileId));
  if (!success) showError('account', { body: message || 'Sorry! Something went wrong. Please try again later.' });
}

import { useAddressBook } from '#/addresses/addressBook';
import type { AddressSaveRecord } from '#/addresses/sheet/chosenAddress';
import { useCartContext } from '#/cart/CartContext';

/** Sends the open order to an address that has just been entered. Gives the reason when that fails. */
export async function sendToEntered(address: AddressSaveRecord, isDoubtful: boolean) {
  const cart = useCartContext.getState();
  const { success, errorMessage } = await cart.addAddressAction(address);
  if (!success) return errorMessage;
  useCartContext.setState({ undeliverableFlag: isDoubtful });
  cart.setAddedNewAddress(true);
}

/** The same for a saved address that has been changed. */
export async function sendToChanged(address: AddressSaveRecord, isDoubtful: boolean) {
  const { makeDefault, addressId, ...record } = address;
  const isChanged = await useCartContext.getState().editShippingAddressAction(record);
  if (!isChanged) return useAddressBook.getState().errors.change?.message;
  useCartContext.setState({ undeliverableFlag: isDoubtful });
}

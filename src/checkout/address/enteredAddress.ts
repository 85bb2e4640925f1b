import { useAddressBook } from '#/addresses/addressBook';
import type { AddressSaveRecord } from '#/addresses/sheet/chosenAddress';
import { useCartContext } from '#/cart/CartContext';
import { asOneChange } from '#/cart/operations/changeOrder';
import { whilePriceIsOpen } from '#/cart/order/openPrice';

/** Sends the open order to an address that has just been entered. Gives the reason when that fails. */
export async function sendToEntered(address: AddressSaveRecord, isDoubtful: boolean) {
  const sending = whilePriceIsOpen(useCartContext.getState().addAddressAction(address));
  const { success, errorMessage } = await asOneChange(sending, (reply) => reply.success);
  if (!success) return errorMessage;
  useCartContext.setState({ undeliverableFlag: isDoubtful });
}

/** The same for a saved address that has been changed. */
export async function sendToChanged(address: AddressSaveRecord, isDoubtful: boolean) {
  const { makeDefault, addressId, ...record } = address;
  const sending = whilePriceIsOpen(useCartContext.getState().editShippingAddressAction(record));
  if (!(await asOneChange(sending, Boolean))) return useAddressBook.getState().errors.change?.message;
  useCartContext.setState({ undeliverableFlag: isDoubtful });
}

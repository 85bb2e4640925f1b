import { findAdded, useAddressBook } from '#/addresses/addressBook';
import type { AddressForm, AddressRecord, SavedAddress } from '#/addresses/addressCalls';
import { postalKey } from '#/addresses/postalKey';
import { editShippingAddress, selectShippingAddress } from '#/cart/calls/deliveryCalls';
import { validateSelectShippingAddress } from '#/core/validation/validators';
import { customerId } from '#/customer/customer';
import type { OrderDetailsRecord } from '../../placedOrder';
import { changeOrder, REFUSED, refusalIn } from '../refusal';

const goesTo = (address: AddressRecord) => (order: OrderDetailsRecord) =>
  postalKey(order.shippingAddress ?? {}) === postalKey(address);

/** Sends a customer's order to an address of their address book. */
export async function sendToSavedAddress(order: OrderDetailsRecord, address: SavedAddress) {
  const { addressNickname: shippingNNameId = '' } = address;
  const outcome = await changeOrder(order, {
    send: () => selectShippingAddress({ isPostOrder: 'true', shippingNNameId, orderNumber: order.orderNumber }),
    isIn: goesTo(address),
    judge: validateSelectShippingAddress,
  });
  return refusalIn(outcome);
}

/** Sends an order to an address that the customer has typed. It joins their address book, if they have one. */
export async function sendToNewAddress(order: OrderDetailsRecord, address: AddressForm) {
  if (customerId()) return sendToBook(order, address);
  const outcome = await changeOrder(order, {
    // Without the last two fields it would be the open order that changes.
    send: () => editShippingAddress({ ...address, isPostOrder: true, orderNumber: order.orderNumber }),
    isIn: goesTo(address),
    judge: validateSelectShippingAddress,
  });
  return refusalIn(outcome);
}

async function sendToBook(order: OrderDetailsRecord, address: AddressForm) {
  const book = useAddressBook.getState();
  const known = book.addresses.data;
  const present = known?.find((saved) => postalKey(saved) === postalKey(address));
  if (present) return sendToSavedAddress(order, present);

  const refusal = refusalIn(await book.add(address));
  if (refusal) return refusal;
  const added = findAdded(useAddressBook.getState().addresses.data ?? [], address, known);
  return added ? sendToSavedAddress(order, added) : REFUSED;
}

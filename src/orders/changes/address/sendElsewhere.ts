import type { AddressForm, SavedAddress } from '#/addresses/addressCalls';
import { useCartContext } from '#/cart/CartContext';
import { editShippingAddress, selectShippingAddress } from '#/cart/calls/deliveryCalls';
import type { AddressRecord } from '#/cart/order/orderReply';
import type { ApiResponse } from '#/core/http/apiResponse';
import { validateSelectShippingAddress } from '#/core/validation/validators';
import { customerId } from '#/customer/customer';
import type { OrderDetailsRecord } from '../../placedOrder';
import { REFUSED, refusalOf } from '../refusal';

const read = (reply: ApiResponse) => {
  const { success, errorMessage } = validateSelectShippingAddress(reply);
  return success ? null : errorMessage || REFUSED;
};

/** Sends a customer's order to an address of their address book. */
export const sendToSavedAddress = ({ orderNumber }: OrderDetailsRecord, { addressNickname = '' }: SavedAddress) =>
  refusalOf(selectShippingAddress({ isPostOrder: 'true', shippingNNameId: addressNickname, orderNumber }), read);

/** Sends an order to an address that the customer has typed. It joins their address book, if they have one. */
export async function sendToNewAddress(order: OrderDetailsRecord, address: AddressForm) {
  const profileId = customerId();
  if (profileId) {
    const saved = await keepAddress({ ...address, profileId });
    return saved ? sendToSavedAddress(order, saved) : REFUSED;
  }
  // Without the last two fields it would be the open order that changes.
  return refusalOf(editShippingAddress({ ...address, isPostOrder: true, orderNumber: order.orderNumber }), read);
}

/** The address's entry in the address book. A second try doesn't add it again. */
async function keepAddress(address: AddressForm) {
  const { addressDetails: known, addAddressToProfileAction } = useCartContext.getState();
  const entry = findEntry(known, address);
  if (entry) return entry;
  await addAddressToProfileAction(address);
  const { addressDetails } = useCartContext.getState();
  // The gateway may spell it otherwise.
  const isNew = ({ atgAddressId }: SavedAddress) => !known.some((other) => other.atgAddressId === atgAddressId);
  return findEntry(addressDetails, address) ?? addressDetails.find(isNew);
}

const FIELDS = ['firstName', 'lastName', 'address1', 'address2', 'city', 'state', 'postalCode'] as const;
const spelled = (address: AddressRecord) =>
  FIELDS.map((field) => (address[field] ?? '').trim().toLowerCase()).join('\n');

/** Flats of one house, and streets of one name, are different addresses. */
const findEntry = (addresses: SavedAddress[], wanted: AddressRecord) =>
  addresses.find((address) => spelled(address) === spelled(wanted));

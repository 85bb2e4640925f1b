/*
 * Sets the shipping address of an order, either from a form or by picking one from the customer's
 * address book. Forms go through `readAddress` first, and for a signed-in customer through
 * `keepAddress` as well, so the order holds what the address book returned. Adding works on the
 * open order, while editing and selecting work on the one `chosenOrder` finds from the request.
 */
import type { FastifyInstance } from 'fastify';
import { products } from '../../catalogue/products';
import { type AddressForm, keepAddress, readAddress } from '../../customers/addresses';
import type { Address } from '../../customers/customer';
import { addressRecord } from '../../customers/records';
import type { Order } from '../../orders/order';
import { chosenOrder, type OrderChoice } from '../../orders/placedOrders';
import { shippingGroupsOf } from '../../orders/shippingGroups';
import { done, formRefusal, refusal } from '../replies';
import { openOrder } from './orderCalls';

const INCOMPLETE = formRefusal('QF601', 'Please complete your address.');

/**
 * Looked at for US addresses only. An order with a device is refused for AK but accepted for OH,
 * while an order without devices passes for either. An empty order passes too, as `every` holds
 * for an empty list.
 */
const FAR_STATES = ['AK', 'HI', 'PR', 'GU', 'VI', 'AA', 'AE', 'AP'];

/** E-readers are only sent within the contiguous United States. */
const canShipTo = ({ country, state }: Address, { lines }: Order) =>
  (country === 'US' && !FAR_STATES.includes(state)) || lines.every(({ ean }) => products[ean]?.skuType !== 'device');

/** Where the order goes. */
export function addAddressCalls(cart: FastifyInstance) {
  cart.post<{ Body: AddressForm }>('/addShippingAddress', ({ body, shopper }) => {
    const address = readAddress(body);
    if (!address) return INCOMPLETE;
    // A guest has no address book, so the order alone holds the address.
    shopper.order.shippingAddress = shopper.customer ? keepAddress(shopper.customer, address) : address;
    return openOrder(shopper);
  });

  cart.post<{ Body: AddressForm & OrderChoice }>('/v1/editShippingAddress', ({ body, shopper }) => {
    const address = readAddress(body);
    if (!address) return INCOMPLETE;
    const kept = shopper.customer ? keepAddress(shopper.customer, address) : address;
    chosenOrder(shopper.order, body).shippingAddress = kept;
    return { ...done(), shippingAddress: addressRecord(kept) };
  });

  cart.post<{ Body: OrderChoice & { shippingNNameId?: string } }>('/v1/selectShippingAddress', ({ body, shopper }) => {
    const order = chosenOrder(shopper.order, body);
    // A guest has no address book, and chooses the order's own address without a name.
    const address = shopper.customer
      ? shopper.customer.addresses.find(({ nickname }) => nickname === body.shippingNNameId)
      : order.shippingAddress;
    // This also catches a guest whose order has no address yet.
    if (!address) return refusal('QF602', 'This address is no longer in your address book.');
    // The app has a text of its own for this one.
    if (!canShipTo(address, order)) return refusal('QF603', 'cantShipToCountry');
    // Set only after both checks, so a refused choice leaves the earlier address in place.
    order.shippingAddress = address;
    // The groups are worked out after the address is set. An order without groups gives no id
    // instead of an error.
    return { ...done(), shippingAddress: addressRecord(address), shippingGroupId: shippingGroupsOf(order)[0]?.id };
  });
}

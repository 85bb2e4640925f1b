/*
 * Describes one shipping group of an open order, with its worth, its chosen speed and where it
 * goes. Pickup groups take their address from the store, all others from the order.
 */
import { addressRecord } from '../customers/records';
import { type Store, storeById } from '../stores/stores';
import type { Order } from './order';
import type { ShippingGroup } from './shippingGroups';
import { roundToCents } from './totals';

/** One parcel of an open order, or what waits in a store, as the commerce gateway tells of it. */
export function shippingGroupRecord({ id, type, lines }: ShippingGroup, { shippingAddress, speeds, pickup }: Order) {
  // Two pieces at 8.99 and one at 5 give 22.98. Rounding removes the tiny remainders of adding
  // fractions.
  const amount = roundToCents(lines.reduce((sum, { price, quantity }) => sum + price * quantity, 0));
  // The method is undefined until the customer has chosen a speed for this type of group.
  const common = {
    id,
    shippingGroupClassType: type,
    shippingMethod: speeds[type],
    // A group without adjustments holds nothing to send.
    priceInfo: {
      amount,
      adjustments: lines.length > 0 ? [{ adjustmentDescription: 'Group', totalAdjustment: amount }] : [],
    },
  };
  if (type !== 'bopisHardgoodShippingGroup') {
    return { ...common, shippingAddress: shippingAddress && addressRecord(shippingAddress) };
  }
  // If no store is found, the store's fields stay empty, while the phone and the proxy are still
  // written.
  const store = storeById(pickup.storeId);
  return {
    ...common,
    storeId: store?.id,
    storeName: store?.name,
    shippingAddress: store && storeAddress(store),
    shipTextPhone: pickup.textPhone,
    proxyName: pickup.proxy?.name,
    proxyEmail: pickup.proxy?.email,
    proxyPhone: pickup.proxy?.phone,
  };
}

/**
 * Placed orders use this shape too, so a change here shows in both records.
 */
export const storeAddress = ({ address, city, state, zip, phone }: Store) => ({
  address1: address,
  city,
  state,
  postalCode: zip,
  country: 'US',
  phoneNumber: phone,
});

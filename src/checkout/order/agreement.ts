import type { AddressRecord } from '#/addresses/addressCalls';
import { postalKey } from '#/addresses/postalKey';
import type { DeliveryOptionsByShippingGroup } from '#/cart/delivery/deliveryOptions';
import { chosenSpeedOf } from '#/cart/delivery/parcels';
import type { CartData, CartItemData } from '#/cart/order/cartData';
import { isPricedGroup } from '#/cart/order/shippingGroups';

/** An order by all that a customer sees of it before they place it. */
export type Agreement = Pick<CartData, 'id' | 'shippingGroups' | 'discounts' | 'selectedCard'> & {
  items: Pick<CartItemData, 'ean' | 'quantity' | 'shipItem'>[];
  /** Where the parcels go. */
  address?: AddressRecord;
  /** How fast the parcels can travel, and by which day each speed brings them. */
  speeds: DeliveryOptionsByShippingGroup;
  /** What is left to pay after gift cards. */
  total: number;
};

/** What each part of an order comes down to. Two orders that read alike are alike to a customer. */
const parts = {
  content: ({ id, items }) => [
    id,
    ...items.map(({ ean, quantity, shipItem }) => `${quantity} ${ean} ${shipItem}`).sort(),
  ],
  address: ({ address }) => address && postalKey(address),
  delivery: ({ shippingGroups, speeds }) =>
    shippingGroups
      .filter(isPricedGroup)
      .map((group) => {
        const { shippingGroupType, selectedShippingMethod, storeId, proxyName } = group;
        const promise = chosenSpeedOf(group, speeds[group.id])?.deliveryPromise;
        return [shippingGroupType, selectedShippingMethod, promise, storeId, proxyName].join();
      })
      .sort(),
  payment: ({ selectedCard, discounts }) => [
    selectedCard?.creditCardType,
    selectedCard?.displayNumber,
    ...discounts.giftCards.map(({ giftCardNumber }) => giftCardNumber).sort(),
  ],
  total: ({ total }) => total.toFixed(2),
} satisfies Record<string, (order: Agreement) => unknown>;

type Part = keyof typeof parts;

/** In which parts the order that the gateway holds isn't the one that the customer saw. */
export const differencesBetween = (seen: Agreement, held: Agreement) =>
  (Object.keys(parts) as Part[]).filter((part) => {
    const [before, now] = [seen, held].map((order) => JSON.stringify(parts[part](order)));
    return before !== now;
  });

/** "The content and total of your order have changed. …" */
export function tellDifferences(differences: Part[]) {
  const named = differences.join(', ').replace(/, (?=\w+$)/, ' and ');
  const verb = differences.length > 1 ? 'have' : 'has';
  return `The ${named} of your order ${verb} changed. Please check it before you place your order.`;
}

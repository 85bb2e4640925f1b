import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import { hasItemThatCantBePickedUp } from '#/cart/delivery/onlyShipped';
import type { CartItemData } from '#/cart/order/cartData';
import type { AvailabilityStatus } from '#/catalog/availability';
import type { BookModel } from '#/catalog/bookModel';
import type { NewUsedOffer } from '#/product/records';
import { isOrderable } from './offers';

type Cart = { items: readonly Pick<CartItemData, 'ean' | 'bookDetails'>[] };

type AddToCartFacts = {
  product?: Pick<BookModel, 'ean' | 'availabilityStatus' | 'isOutSourceEan'> | null;
  /** The chosen offer of another seller. */
  offer?: Pick<NewUsedOffer, 'stockStatus'>;
  isBopisEligible?: boolean;
  isBopisAvailable?: boolean;
  deliveryOption?: DELIVERY_OPTIONS;
  cart?: Cart;
};

/** Whether the product may not be put into the cart. */
export function getIsDisabledAddtoCard(facts: AddToCartFacts) {
  const { product, offer, isBopisEligible, isBopisAvailable, deliveryOption, cart } = facts;
  if (isPrintMagazineSubscriptionInCart(product, cart)) return true;
  if (product?.isOutSourceEan) return !isOrderable(offer?.stockStatus);
  if (isOrderable(product?.availabilityStatus)) return false;
  return !(deliveryOption === DELIVERY_OPTIONS.BOPIS && isBopisEligible && isBopisAvailable);
}

/** Whether the cart holds the product as a line that no store hands out. One of those is enough. */
export const isPrintMagazineSubscriptionInCart = (product?: Pick<BookModel, 'ean'> | null, cart?: Cart) =>
  Boolean(cart?.items.some((line) => line.ean === product?.ean && hasItemThatCantBePickedUp(line)));

/** What the button says that sends the product home. */
export function shipButtonLabel(status: AvailabilityStatus, isOut: boolean) {
  if (status === 'preorder') return 'Pre-order';
  return isOut ? 'Out of stock' : 'Add to Cart';
}

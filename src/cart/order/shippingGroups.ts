import type { ShippingGroup } from '#/cart/order/cartData';

/** How the items of a shipping group reach the customer, in the gateway's words. */
export const ShippingGroupType = {
  HARD_GOODS: 'hardgoodShippingGroup',
  OVERSIZE: 'oversizeHardgoodShippingGroup',
  MAGAZINES: 'magazineSubscriptionShippingGroup',
  ELECTRONIC: 'electronicShippingGroup',
  PICKUP: 'bopisHardgoodShippingGroup',
  PROTECTION_PLANS: 'protectionPlanElectronicShippingGroup',
  GIFT_CARDS: 'physicalGiftCardShippingGroup',
} as const;

export const isPickupGroup = ({ shippingGroupType }: ShippingGroup) => shippingGroupType === ShippingGroupType.PICKUP;

/** Checkout passes over a group without price adjustments: it holds nothing. */
export const isPricedGroup = ({ priceInfo }: ShippingGroup) => Boolean(priceInfo?.adjustments?.length);

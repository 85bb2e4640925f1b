import { currencyFormatted } from '#/core/text/currency';
import { pluralizeCount } from '#/core/text/text';
import type { CartData, CartItemData, ShippingGroup } from '../order/cartData';
import { isPickupGroup, isPricedGroup, ShippingGroupType } from '../order/shippingGroups';
import type { DeliveryOption, DeliveryOptionsByShippingGroup } from './deliveryOptions';

const { HARD_GOODS, OVERSIZE, MAGAZINES, ELECTRONIC, PICKUP, PROTECTION_PLANS, GIFT_CARDS } = ShippingGroupType;

const isFee = ({ skuType }: CartItemData) => skuType === 'caRecyclingFee';

export const parcelsOf = ({ shippingGroups }: CartData) => shippingGroups.filter(isPricedGroup);

/** The lines of the order that belong to the parcel, fees among them. */
export function linesOf({ shippingRelationship, items }: CartData, { id }: ShippingGroup) {
  const ids = shippingRelationship
    .filter(({ shippingGroupId }) => shippingGroupId === id)
    .map(({ commerceItemId }) => commerceItemId);
  return items.filter((item) => ids.includes(item.id));
}

/** What the parcel holds; a fee is no thing. */
export const itemsOf = (cart: CartData, group: ShippingGroup) => linesOf(cart, group).filter((line) => !isFee(line));

/** How many things the parcel holds. */
export function countOf(cart: CartData, { id }: ShippingGroup) {
  const fees = cart.items.filter(isFee).map((item) => item.id);
  return cart.shippingRelationship
    .filter(({ shippingGroupId, commerceItemId }) => shippingGroupId === id && !fees.includes(commerceItemId))
    .reduce((sum, { quantity }) => sum + quantity, 0);
}

type Heading = { text: string; testID: string };

const headings: Record<string, (count: number, isChoosing: boolean) => Heading> = {
  [ELECTRONIC]: (count, isChoosing) => ({
    text: `${items(count)} ${isChoosing ? 'Shipped from digitally' : 'shipped digitally'}`,
    testID: 'electronicHeader',
  }),
  [PICKUP]: (count) => ({ text: `${items(count)} for Pick Up in Store`, testID: 'bopisHeader' }),
  [MAGAZINES]: (count) => ({
    text: pluralizeCount(count, 'Print Magazine Subscription', 'Print Magazine Subscriptions'),
    testID: 'magazineHeader',
  }),
  [PROTECTION_PLANS]: (count) => ({
    text: pluralizeCount(count, 'Protection Plan', 'Protection Plans'),
    testID: 'protectionPlanHeader',
  }),
  [GIFT_CARDS]: (count) => ({
    text: pluralizeCount(count, 'Quillfield Gift Card', 'Quillfield Gift Cards'),
    testID: 'giftCardHeader',
  }),
};

const items = (count: number) => pluralizeCount(count, 'item', 'items');

/** How many things travel in which way; null for a parcel that holds nothing but fees. */
export function headingOf(cart: CartData, group: ShippingGroup, isChoosing: boolean): Heading | null {
  const count = countOf(cart, group);
  if (count === 0) return null;
  return (
    headings[group.shippingGroupType]?.(count, isChoosing) ?? {
      text: `${items(count)} Shipped from Quillfield`,
      testID: 'shippedFromQFHeader',
    }
  );
}

const travels = ({ shippingGroupType }: ShippingGroup) =>
  [HARD_GOODS, MAGAZINES, OVERSIZE].some((type) => type === shippingGroupType);

/** Something of the order travels to the customer. */
const isDelivered = (cart: CartData) => parcelsOf(cart).some(travels);

/** Whether it is known how fast all of that can travel. Speeds say nothing of a parcel for which nobody has asked. */
export const areSpeedsKnown = (cart: CartData, options?: DeliveryOptionsByShippingGroup | null) =>
  parcelsOf(cart)
    .filter(travels)
    .every(({ id }) => options?.[id]);

/** What the step is about. An e-mail or a gift card alone is nothing that could be picked up. */
export const stepTitleOf = (cart: CartData) => {
  const parcels = parcelsOf(cart);
  const hasPickup = parcels.length === 0 || parcels.some(isPickupGroup);
  return isDelivered(cart) || !hasPickup ? 'Delivery Options' : 'Pick up Options';
};

export const cheapestFirst = (options: DeliveryOption[] = []) =>
  [...options].sort((one, other) => one.shippingPrice - other.shippingPrice);

export const chosenSpeedOf = ({ selectedShippingMethod }: ShippingGroup, options: DeliveryOption[] = []) =>
  options.find(({ shippingMethodId }) => shippingMethodId === selectedShippingMethod);

const hasSpeed = (group: ShippingGroup) => !isPickupGroup(group) && group.shippingGroupType !== ELECTRONIC;

/** Something travels, and not even the gateway knows how fast. */
export const lacksSpeed = (cart: CartData) =>
  parcelsOf(cart).some((group) => hasSpeed(group) && !group.selectedShippingMethod);

/** The speed that a parcel gets when the customer hasn't chosen any; none when it has one. */
export function missingSpeedOf(group: ShippingGroup, options: DeliveryOption[] = []) {
  if (!hasSpeed(group) || chosenSpeedOf(group, options)) return undefined;
  const offered = cheapestFirst(options);
  const named = (name: string) => offered.find(({ displayName }) => displayName === name);
  return named('Member Shipping') ?? named('Standard Shipping') ?? offered[0];
}

/** Whether everything that is shipped has a speed, where there is one to choose. */
export const canContinue = (cart: CartData, options: DeliveryOptionsByShippingGroup = {}) =>
  parcelsOf(cart).length > 0 &&
  parcelsOf(cart).every((group) => {
    const offered = options[group.id];
    return group.shippingGroupType !== HARD_GOODS || offered?.length === 0 || chosenSpeedOf(group, offered);
  });

/** "Member Shipping - FREE" */
export const speedTitleOf = ({ displayName, shippingPrice }: DeliveryOption) =>
  `${displayName} - ${shippingPrice ? `$${currencyFormatted(shippingPrice)}` : 'FREE'}`;

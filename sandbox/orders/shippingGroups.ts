import type { SkuType } from '../catalogue/formats';
import { products } from '../catalogue/products';
import type { Line, Order } from './order';

export type GroupType =
  | 'hardgoodShippingGroup'
  | 'bopisHardgoodShippingGroup'
  | 'electronicShippingGroup'
  | 'magazineSubscriptionShippingGroup'
  | 'protectionPlanElectronicShippingGroup'
  | 'physicalGiftCardShippingGroup';

const typesOfSkus: Partial<Record<SkuType, GroupType>> = {
  eBook: 'electronicShippingGroup',
  digitalAudiobook: 'electronicShippingGroup',
  eMagazine: 'electronicShippingGroup',
  eGiftCards: 'electronicShippingGroup',
  magazine: 'magazineSubscriptionShippingGroup',
  Warranty: 'protectionPlanElectronicShippingGroup',
  giftCard: 'physicalGiftCardShippingGroup',
};

/** Only what lies on the shelves of a store can be picked up there. */
export function groupTypeOf({ ean, isPickup }: Line): GroupType {
  const skuType = products[ean]?.skuType;
  const typeOfSku = skuType && typesOfSkus[skuType];
  return typeOfSku ?? (isPickup ? 'bopisHardgoodShippingGroup' : 'hardgoodShippingGroup');
}

export type ShippingGroup = { id: string; type: GroupType; lines: Line[] };

/** The parcels of an order. The one for ordinary goods is always there, if only to hold the address. */
export function shippingGroupsOf({ id, lines }: Order): ShippingGroup[] {
  const types = new Set<GroupType>(['hardgoodShippingGroup', ...lines.map(groupTypeOf)]);
  return [...types].map((type) => ({
    id: `${id}-${type}`,
    type,
    lines: lines.filter((line) => groupTypeOf(line) === type),
  }));
}

export const isShipped = (line: Line) => groupTypeOf(line) === 'hardgoodShippingGroup';

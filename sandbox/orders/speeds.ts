/*
 * Decides which shipping speeds a group of lines may have and which one applies. speedsFor makes
 * the offer from the group's type, the membership and the worth of the goods, and speedOf matches
 * the order's choice against it.
 */
import type { Customer } from '../customers/customer';
import type { Order } from './order';
import type { GroupType, ShippingGroup } from './shippingGroups';

/**
 * In dollars, and reaching it exactly is enough.
 */
export const FREE_SHIPPING_FROM = 40;

export type Speed = { id: string; displayName: string; shippingPrice: number; days: number };

const member: Speed = { id: '100001', displayName: 'Member Shipping', shippingPrice: 0, days: 4 };
const free: Speed = { id: '100002', displayName: 'Standard Shipping', shippingPrice: 0, days: 5 };
/**
 * It shares its id with the free speed, so a customer's choice still holds when the cart crosses
 * the limit and only the price changes.
 */
const standard: Speed = { ...free, shippingPrice: 4.99 };
const express: Speed = { id: '100004', displayName: 'Express Shipping', shippingPrice: 12.99, days: 2 };

/**
 * These groups get no speeds, and so add nothing to the shipping costs.
 */
const NOT_SENT: GroupType[] = [
  'electronicShippingGroup',
  'protectionPlanElectronicShippingGroup',
  'bopisHardgoodShippingGroup',
];

const PREMIUM_PROGRAMS = ['14', '16', '17', '18'];

/**
 * The loose comparison with null covers both a missing customer and a missing membership. A
 * membership that has run out no longer counts.
 */
export const isPremiumMember = (customer: Customer | null) =>
  customer?.membership != null &&
  PREMIUM_PROGRAMS.includes(customer.membership.program) &&
  customer.membership.expires > new Date();

/** How fast a parcel can go, and for how much. Only ordinary goods leave a choice. */
export function speedsFor({ type, lines }: ShippingGroup, customer: Customer | null): Speed[] {
  if (lines.length === 0 || NOT_SENT.includes(type)) return [];
  if (type !== 'hardgoodShippingGroup') return [free];
  if (isPremiumMember(customer)) return [member, express];
  const worth = lines.reduce((sum, { price, quantity }) => sum + price * quantity, 0);
  // The cheapest must stand first, as speedOf falls back on it. Two books at 20 make 40 and go
  // free; one at 8.99 pays 4.99.
  return [worth >= FREE_SHIPPING_FROM ? free : standard, express];
}

/** The speed that was chosen, or the cheapest until then. */
export function speedOf(group: ShippingGroup, { speeds }: Order, customer: Customer | null): Speed | undefined {
  // A choice that is no longer offered, such as member shipping after the membership has ended,
  // gives way to the first offer. An empty offer gives undefined.
  const offered = speedsFor(group, customer);
  return offered.find(({ id }) => id === speeds[group.type]) ?? offered[0];
}

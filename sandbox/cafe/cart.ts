import { randomUUID } from 'node:crypto';
import type { CartLine, Guest } from './guests';
import { addonById, itemById } from './menu';
import { isSoldOut } from './stock';

const TAX_PERCENT = 8;
const MEMBER_PERCENT = 10;

/** All in whole cents, so that the lines add up to what is charged. */
export function priceOf({ itemId, count, addonIds }: CartLine, { membershipNumber }: Guest) {
  const each = addonIds.reduce((sum, id) => sum + (addonById(id)?.cents ?? 0), itemById(itemId)?.cents ?? 0);
  const subtotal = each * count;
  const discount = membershipNumber ? Math.round((subtotal * MEMBER_PERCENT) / 100) : 0;
  const tax = Math.round(((subtotal - discount) * TAX_PERCENT) / 100);
  return { subtotal, discount, tax, total: subtotal - discount + tax };
}

export function totalOf(guest: Guest) {
  const sum = { subtotal: 0, discount: 0, tax: 0, total: 0 };
  for (const line of guest.lines) {
    const price = priceOf(line, guest);
    for (const name of Object.keys(sum) as (keyof typeof sum)[]) sum[name] += price[name];
  }
  return sum;
}

export const dollars = (cents: number) => cents / 100;

export type NewLine = { menu_item_id?: string; count?: number; addons_attributes?: { menu_addon_id: string }[] };

/** Puts an item into the cart, or says why not. */
export function addLine(guest: Guest, { menu_item_id: itemId = '', count = 1, addons_attributes = [] }: NewLine) {
  const wanted = itemById(itemId);
  if (!guest.venueId) return { base: ['Please check in first.'] };
  if (!wanted) return { menu_item_id: ['This item is not on the menu.'] };
  if (isSoldOut(itemId)) return { menu_item_id: ['This item is out of stock.'] };
  const addonIds = addons_attributes.map(({ menu_addon_id: id }) => id);
  const refusal = refusalOf(addonIds);
  if (refusal) return refusal;
  guest.lines.push({ id: randomUUID(), itemId, count, addonIds });
}

/** Adds an option to a line, or says why not. */
export function addOption(guest: Guest, lineId: string, addonId = '') {
  const line = guest.lines.find(({ id }) => id === lineId);
  if (!line) return { base: ['There is no such line.'] };
  const refusal = refusalOf([addonId]);
  if (refusal) return refusal;
  line.addonIds.push(addonId);
}

function refusalOf(addonIds: string[]) {
  const missing = addonIds.find((id) => !addonById(id) || addonById(id)?.isSoldOut);
  if (missing === undefined) return;
  return { 'addons.menu_addon_id': [`${addonById(missing)?.name ?? 'This option'} is out of stock.`] };
}

export function cartRecord(guest: Guest) {
  const { discount } = totalOf(guest);
  return {
    items: guest.lines.map((line) => lineRecord(line, guest)),
    promotion_code: guest.membershipNumber
      ? { code: 'MEMBER', current_discount_amount: dollars(discount), description: `${MEMBER_PERCENT}% for members` }
      : null,
  };
}

function lineRecord(line: CartLine, guest: Guest) {
  const price = priceOf(line, guest);
  return {
    id: line.id,
    count: line.count,
    subtotal_amount: dollars(price.subtotal),
    discount_amount: dollars(price.discount),
    tax_amount: dollars(price.tax),
    spend_amount: dollars(price.total),
    menu_item: { id: line.itemId, name: itemById(line.itemId)?.name },
    addons: addonRecords(line),
  };
}

export const addonRecords = ({ id, addonIds }: CartLine) =>
  addonIds.flatMap((addonId) => {
    const addon = addonById(addonId);
    if (!addon) return [];
    return {
      id: `${id}-${addonId}`,
      price: dollars(addon.cents),
      alternate_price: null,
      menu_addon: { id: addonId, name: addon.name, urls: { group: `/users/v1/menus/m/addon_groups/${addon.group}` } },
    };
  });

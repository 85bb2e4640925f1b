/*
 * Sorts a cart's shipping groups into headed sections, and tells for a single line when it arrives
 * and whether it could change between parcel and store. The type of each group is turned into a
 * section key; groups with the same key are merged, and the key then picks the words of the
 * heading. The same key is what the questions about single lines take as their section. Nothing is
 * kept between calls, so a changed cart has to be passed in again.
 */
import { countOf, itemsOf } from '#/cart/delivery/parcels';
import { isGiftCardLine } from '#/cart/line/price';
import type { CartData, CartItemData } from '#/cart/order/cartData';
import { ShippingGroupType } from '#/cart/order/shippingGroups';
import { parseDate, toDayCommaMonthDay } from '#/core/dates/dates';
import { pluralizeCount } from '#/core/text/text';

const { HARD_GOODS, MAGAZINES, ELECTRONIC, PICKUP, PROTECTION_PLANS, GIFT_CARDS } = ShippingGroupType;

type Heading = { one: string; many: string; after?: string; testID: string };

/**
 * With `satisfies` the entries are checked against Heading while their exact keys survive, and
 * SectionKey is drawn from those keys. A new entry here therefore becomes a section without
 * further changes.
 */
const headings = {
  [ELECTRONIC]: { one: 'item', many: 'items', after: ' to be delivered electronically', testID: 'electronicHeader' },
  [PROTECTION_PLANS]: { one: 'Protection Plan', many: 'Protection Plans', testID: 'protectionPlanHeader' },
  [GIFT_CARDS]: { one: 'Quillfield Gift Card', many: 'Quillfield Gift Cards', testID: 'giftCardHeader' },
  [MAGAZINES]: {
    one: 'Print Magazine Subscription',
    many: 'Print Magazine Subscriptions',
    testID: 'magazineHeader',
  },
  [PICKUP]: { one: 'item', many: 'items', after: ' to be picked up in store', testID: 'bopisHeader' },
  [HARD_GOODS]: { one: 'item', many: 'items', after: ' to be delivered', testID: 'deliveryHeader' },
} satisfies Record<string, Heading>;

type SectionKey = keyof typeof headings;

/**
 * A type without an entry counts as an ordinary parcel: "oversizeHardgoodShippingGroup" ends up
 * under HARD_GOODS. The cast holds because the `in` check has come first.
 */
const keyOf = (groupType: string) => (groupType in headings ? (groupType as SectionKey) : HARD_GOODS);

export type ReviewSection = { key: SectionKey; heading: string; testID: string; lines: CartItemData[] };

/** What the customer is about to buy, by the way that it takes to them. */
export function reviewSectionsOf(cart: CartData): ReviewSection[] {
  // A Map keeps the order of first insertion, and setting a key again doesn't move it. The
  // sections therefore stand in the order in which their first filled group was met.
  const contents = new Map<SectionKey, { count: number; lines: CartItemData[] }>();
  for (const group of cart.shippingGroups) {
    const lines = itemsOf(cart, group);
    // Without this an empty group would bring up a heading that counts 0 items.
    if (lines.length === 0) continue;
    const key = keyOf(group.shippingGroupType);
    const before = contents.get(key) ?? { count: 0, lines: [] };
    // The count is added up apart from the lines, because a line can stand for several pieces: one
    // line with quantity 2 adds 2 here but a single entry to the list.
    contents.set(key, { count: before.count + countOf(cart, group), lines: [...before.lines, ...lines] });
  }
  return [...contents].map(([key, { count, lines }]) => {
    // The annotation is needed for `after`, which some entries lack; on the bare type of the table
    // it couldn't be read.
    const { one, many, after = '', testID }: Heading = headings[key];
    return { key, heading: pluralizeCount(count, one, many) + after, testID, lines };
  });
}

/** Whether the line is the present that comes with another one. */
export const isGiftWithPurchase = ({ ean }: CartItemData, items: CartItemData[]) =>
  items.some((item) => !isGiftCardLine(item) && item.gwp?.giftEan === ean);

const PLAN_LINE = 'protectionPlanCommerceItem';
/**
 * These are compared letter by letter with `skuType`, unlike the stock status, which is put in
 * lower case first.
 */
const NEVER_IN_STORES = ['Warranty', 'giftCard', 'eGiftCards', 'magazine'];

/**
 * The status comes in more than one spelling, such as "PreOrder" and "preorder", so compare its
 * result with lower-case words.
 */
const stockOf = ({ stockStatus }: CartItemData) => stockStatus.toLowerCase();

/** Whether the line could go the other way: from a parcel to a store or back. */
export const canSwitchDelivery = (line: CartItemData, items: CartItemData[], section: SectionKey) =>
  section !== ELECTRONIC &&
  !isGiftCardLine(line) &&
  stockOf(line) !== 'preorder' &&
  !NEVER_IN_STORES.includes(line.skuType) &&
  !isGiftWithPurchase(line, items);

type Arrival = { label: string; date: string };

/** When the line arrives; null where that has been said already, or nobody knows. */
export function arrivalOf(line: CartItemData, section: SectionKey, country?: string): Arrival | null {
  // This has to stay ahead of the store check, or a plan in the PICKUP section would lose its
  // message and give null.
  if (line.commerceitemclasstype === PLAN_LINE) return { label: '', date: line.reviewPromiseMsg };
  if (section === PICKUP || line.skuType === 'Warranty') return null;
  // A country that isn't known yet counts as abroad, so a gift card gets no arrival until "US" is
  // passed in.
  if (country !== 'US' && line.skuType === 'giftCard') return null;
  if (line.skuType === 'magazine') return { label: line.reviewIssueMsg, date: line.reviewPromiseMsg };
  // For preorders and backorders the label carries the whole message and the date stays empty:
  // "Later" gives a label "Later" with no date beside it.
  if (stockOf(line) === 'preorder') return { label: line.itemLevelMessages, date: '' };
  if (stockOf(line) === 'backorder') return { label: line.deliveryPromiseNoteCheckout, date: '' };
  // A ready message wins, and an empty one falls through to the date because of `||`. Then
  // "20270105" is read as year, month and day and becomes "Tuesday, January 05".
  const date = line.deliveryPromiseMsg || toDayCommaMonthDay(parseDate(line.deliveryPromiseDate, 'YYYYMMDD'));
  return { label: 'Estimated Arrival Date', date };
}

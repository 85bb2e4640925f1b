/*
 * Turns the ordering service's reply about the cart into the record that the app keeps.
 * `normalizeGetCartResponseData` sends each raw line through `lineOf`, which renames the fields
 * and demands the ids of the line and of its item, so one unreadable line fails the whole cart.
 * The options of a line are read as a list of their own.
 */
import { needed, readList } from '#/core/http/records';
import type { Amount, Id } from '../wire';

/** What the service will prepare and charge for, when it is told to. */
export type CafeCart = { items: CartLine[]; promoCode?: PromoCode };

/**
 * `id` belongs to the line and is what a change to the cart must name; `item.id` belongs to the
 * menu.
 */
export type CartLine = {
  id: Id;
  subtotalAmount?: Amount;
  taxAmount?: Amount;
  totalAmount?: Amount;
  discountAmount?: Amount;
  count: number;
  item: { id: Id; name: string };
  itemOptions: LineOption[];
};

type LineOption = {
  id: Id;
  addonGroupId?: string;
  name: string;
  price?: Amount;
  alternatePrice?: Amount;
  /** The option in this line alone. */
  itemOptionOrderId: Id;
};

type PromoCode = { code?: string; discountAmount?: Amount; description?: string };

export type RawCart = {
  items?: RawLine[];
  promotion_code?: string | { code?: string; current_discount_amount?: Amount; description?: string };
};

type RawLine = {
  id: Id;
  count?: number;
  subtotal_amount?: Amount;
  tax_amount?: Amount;
  /** The line's total. */
  spend_amount?: Amount;
  discount_amount?: Amount;
  menu_item: { id: Id; name?: string };
  addons?: {
    id: Id;
    price?: Amount;
    alternate_price?: Amount;
    menu_addon: { id: Id; name?: string; urls?: { group?: string } };
  }[];
};

export const emptyCart: CafeCart = { items: [] };

/** Raises when a line can't be read: left out, it would be paid for all the same. */
export function normalizeGetCartResponseData({ items = [], promotion_code: promotion }: RawCart): CafeCart {
  // Missing `items` give an empty cart. Spreading `false` adds nothing, so without a promotion
  // object there is no `promoCode` key at all.
  return {
    items: items.map(lineOf),
    ...(typeof promotion === 'object' && {
      promoCode: {
        code: promotion.code,
        discountAmount: promotion.current_discount_amount,
        description: promotion.description,
      },
    }),
  };
}

/**
 * A line without a count is one piece. The group's id is what follows `/addon_groups/` in its URL:
 * an ending of `/addon_groups/5` gives `5`, and a URL without that part gives undefined.
 */
const lineOf = ({ menu_item: item, addons, ...line }: RawLine): CartLine => ({
  id: needed(line.id),
  subtotalAmount: line.subtotal_amount,
  taxAmount: line.tax_amount,
  totalAmount: line.spend_amount,
  discountAmount: line.discount_amount,
  count: line.count ?? 1,
  item: { id: needed(item.id), name: item.name ?? '' },
  itemOptions: readList(addons, ({ menu_addon: option, ...addon }) => ({
    id: needed(option.id),
    addonGroupId: option.urls?.group?.split('/addon_groups/')[1],
    name: option.name ?? '',
    price: addon.price,
    alternatePrice: addon.alternate_price,
    itemOptionOrderId: addon.id,
  })),
});

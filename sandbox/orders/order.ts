import { randomInt } from 'node:crypto';
import type { Address, Card } from '../customers/customer';
import type { GroupType } from './shippingGroups';

/** What a gift card is to say, and how much it is to hold. */
export type GiftCardWishes = { value: number; to: string; from: string; message: string; email?: string };

export type Line = {
  id: string;
  ean: string;
  quantity: number;
  /** For one piece, in dollars. */
  price: number;
  isPickup: boolean;
  gift: { note: string; isWrapped: boolean } | null;
  giftCard: GiftCardWishes | null;
  /** The line that this one was added for: the e-reader of a protection plan, the book of a free gift. */
  partOf: string | null;
};

export type Proxy = { name: string; email: string; phone: string };

/** What somebody is about to buy. */
export type Order = {
  id: string;
  /** Where a guest wants to hear about it. */
  email: string;
  changed: number;
  lines: Line[];
  coupon: string;
  bookFairId: string;
  isTaxExempt: boolean;
  /** Reward dollars that the customer spends on it. */
  rewards: number;
  /** Numbers of the gift cards that pay for it, in the order in which they are used up. */
  giftCards: string[];
  shippingAddress: Address | null;
  speeds: Partial<Record<GroupType, string>>;
  pickup: { storeId: string; textPhone: string; proxy: Proxy | null };
  card: Card | null;
  /** The customer has shown that they hold the card, by typing its security code. */
  isCardConfirmed: boolean;
};

export const newId = () => String(randomInt(1e9, 1e10));

export const newOrder = (): Order => ({
  id: `o${newId()}`,
  email: '',
  changed: Date.now(),
  lines: [],
  coupon: '',
  bookFairId: '',
  isTaxExempt: false,
  rewards: 0,
  giftCards: [],
  shippingAddress: null,
  speeds: {},
  pickup: { storeId: '', textPhone: '', proxy: null },
  card: null,
  isCardConfirmed: false,
});

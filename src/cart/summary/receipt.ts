/*
 * Turns the summary of an order into the lines of its receipt, in the order in which they are
 * shown. Subtotal, tax and total have a line in every receipt, shipping has one when something is
 * shipped, and the others appear only with a value of their own. Without a summary the amounts are
 * unknown, not zero.
 */
import type { CartOrderSummary } from '#/cart/order/orderSummary';
import { currencyFormatted } from '#/core/text/currency';

export type ReceiptLine = {
  /** How tests find the row, its label and its amount. */
  ids: readonly [row: string, label: string, amount: string];
  label: string;
  amount: string;
  /**
   * Picks the emphasis of the row; most lines have none.
   */
  kind?: 'total' | 'rewards';
};

type Facts = {
  /** "3 items" */
  itemsText: string;
  hasShippedItems: boolean;
  isCartPage: boolean;
};

/** Stands for an amount that isn't known yet: nobody shall think that it costs nothing. */
export const UNKNOWN = '–';

/**
 * The sign of the input doesn't matter: 5 and -5 both give "-$5.00".
 */
const deduction = (amount: number) => `-$${currencyFormatted(Math.abs(amount))}`;
/**
 * Only undefined is unknown. An amount of 0 gives "$0.00".
 */
const charge = (amount?: number) => (amount === undefined ? UNKNOWN : `$${currencyFormatted(amount)}`);

/** The lines of the receipt. What doesn't apply to the order has none. */
export function receiptOf(summary: CartOrderSummary | undefined, facts: Facts): ReceiptLine[] {
  // These defaults make an absent value look like one that doesn't apply, so its line is left out.
  const {
    discountAmount = 0,
    rewardsApplied = 0,
    giftWrapAmount = 0,
    caRecyclingFee = 0,
    pickUpInStore = '',
  } = summary ?? {};
  // Several cards share one line: 10 and 15.25 give 25.25. Without cards the sum is the starting
  // 0, which hides the line.
  const giftCards = Object.values(summary?.appliedGiftCardDetails ?? {}).reduce((total, amount) => total + amount, 0);
  // The conditions are written as comparisons so that a line left out is false. A bare 0 or empty
  // string would get past the filter below. Shipping of 0 reads "Free", while unknown shipping
  // reads as a dash.
  const lines: (ReceiptLine | false)[] = [
    {
      ids: ['subtotalSection', 'itemCount', 'subtotal'],
      label: `Subtotal (${facts.itemsText})`,
      amount: charge(summary?.subtotal),
    },
    discountAmount !== 0 && {
      ids: ['discountSection', 'discounts', 'discountAmount'],
      label: 'Discounts',
      amount: deduction(discountAmount),
    },
    rewardsApplied !== 0 && {
      ids: ['rewardsAppliedSection', 'rewardsAppliedText', 'rewardsApplied'],
      label: 'Rewards Applied',
      amount: deduction(rewardsApplied),
      kind: 'rewards',
    },
    giftWrapAmount !== 0 && {
      ids: ['giftWrapSection', 'giftWrapsText', 'giftWraps'],
      label: 'Gift Wraps',
      amount: charge(giftWrapAmount),
    },
    facts.hasShippedItems && {
      ids: ['shippingSection', 'shippingText', 'shippingAmount'],
      label: facts.isCartPage ? 'Estimated Shipping' : 'Shipping',
      amount: summary?.shippingAmount === 0 ? 'Free' : charge(summary?.shippingAmount),
    },
    pickUpInStore !== '' && {
      ids: ['bopisSection', 'bopisText', 'bopisSummary'],
      label: 'Pick up in Store',
      amount: capitalized(pickUpInStore),
    },
    { ids: ['taxSection', 'taxText', 'taxAmount'], label: 'Estimated Tax', amount: charge(summary?.taxAmount) },
    giftCards !== 0 && {
      ids: ['giftCardsSection', 'giftCardsText', 'giftCardsAmount'],
      label: 'Q&F Gift Cards',
      amount: deduction(giftCards),
    },
    caRecyclingFee > 0 && {
      ids: ['recyclingFeeSection', 'recyclingFee', 'recyclingFeeAmount'],
      label: 'Recycle Fee',
      amount: charge(caRecyclingFee),
    },
    {
      ids: ['orderTotalSection', 'orderTotal', 'orderTotalAmount'],
      label: 'Order Total',
      amount: charge(summary?.total),
      kind: 'total',
    },
  ];
  return lines.filter((line) => line !== false);
}

/**
 * Raises the first letter of each word and leaves the rest alone: "free" becomes "Free".
 */
const capitalized = (text: string) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

import { fetchUpdateCartGiftCardBalance } from '#/cart/calls/cartCalls';
import type { CartGiftCardPayment, GiftCardBalanceEntry } from '#/cart/order/cartData';
import type { CartOrderSummary } from '#/cart/order/orderSummary';
import { currencyFormatted } from '#/core/text/currency';

/** Nothing is left to pay: another card would have nothing to do. */
export const isPaidByGiftCards = (summary?: CartOrderSummary) =>
  summary !== undefined && summary.total === 0 && Object.keys(summary.appliedGiftCardDetails).length > 0;

/** What is left on each card that pays for the order. */
export async function fetchGiftCardBalances(): Promise<GiftCardBalanceEntry[] | null> {
  const { data } = await fetchUpdateCartGiftCardBalance();
  return data?.response?.giftCardBalanceListVO ?? null;
}

/** What a card pays, and what stays on it: absent when that is nothing, or isn't known. */
export function amountsOf(card: CartGiftCardPayment, balances: readonly GiftCardBalanceEntry[] | null | undefined) {
  const entry = balances?.find(({ giftCardNumber }) => giftCardNumber === card.giftCardNumber);
  // The gateway sends some of these amounts as texts.
  const remaining = Number(entry?.giftCardRemainingBalance ?? 0);
  const paid = entry ? Number(entry.giftCardAppliedAmount) || 0 : card.discountAmount;
  return {
    amount: `-$${entry && paid === 0 ? 0 : currencyFormatted(paid)}`,
    remaining: remaining > 0 ? `$${currencyFormatted(remaining)}` : undefined,
  };
}

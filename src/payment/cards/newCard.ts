import type { BillingAddress } from '#/addresses/addressCalls';
import { whileCustomerStays } from '#/core/customer';
import { useFormContext } from '#/core/holders/forms';
import { type ProtectedCard, protectCard, TRY_LATER } from '#/payment/processor/protectCard';
import { CARD_FORM, type CardEntries, cardFieldIds } from './cardEntries';

export type NewCard = CardEntries & { billingAddress: BillingAddress; makeAsDefault: boolean };

/** What became of adding it. */
export type Addition =
  | { isAdded: true /** On the pay page, not by the scripts. */; isRegistered: boolean }
  /** What no field can tell stands in `problem`. */
  | { isAdded: false; problem?: string };

export const NO_ANSWER =
  'We got no answer, so your card may not have been added. Please check your connection and try again.';

export const showCardError = (fieldId: string, error: string) =>
  useFormContext.getState().setformErrorMessagesAction(CARD_FORM, fieldId, error);

type Taken =
  | { isTaken: true; card: ProtectedCard; registered?: { lastFour: string; type: string; checkoutId?: string } }
  | { isTaken: false; problem?: string };

/**
 * Has the card processor take the card in. What comes of it is good for one use, so each try needs another. A number that no
 * card has is told at the fields.
 */
export async function takeIn(card: CardEntries, cvvError: string, placedOrderId?: string): Promise<Taken> {
  const protection = await whileCustomerStays(protectCard(card, placedOrderId), () => null);
  // Their card must not reach the account of the next customer.
  if (!protection) return { isTaken: false };
  if (protection.outcome === 'protected') return { isTaken: true, ...protection };
  if (protection.outcome !== 'noSuchCard') return { isTaken: false, problem: protection.message || TRY_LATER };
  showCardError(cardFieldIds.number, 'Please provide a valid credit card number');
  showCardError(cardFieldIds.cvv, cvvError);
  return { isTaken: false };
}

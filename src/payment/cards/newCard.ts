import type { BillingAddress } from '#/addresses/addressCalls';
import { whileCustomerStays } from '#/core/customer';
import { atForm } from '#/core/holders/forms';
import type { Opening } from '#/navigation/useOpening';
import { type ProtectedCard, protectCard, TRY_LATER } from '#/payment/processor/protectCard';
import { CARD_FORM, type CardEntries, cardFieldIds } from './cardEntries';

export type NewCard = CardEntries & { billingAddress: BillingAddress; makeAsDefault: boolean };

/** Whether a form still holds the card that was sent. The customer may be entering the next one by now. */
export const holdsStill = (entered: CardEntries, sent: CardEntries) =>
  (['name', 'number', 'expiry', 'cvv'] as const).every((field) => entered[field].trim() === sent[field]);

/** What a problem with a card is headed by where its form is gone. */
export const headingOf = (number: string) => `Your card ending in ${number.slice(-4)}`;

/** What somebody has against a card: by the ids of its fields, and what none of them can tell. */
export type Refusal = { problem?: string; fieldErrors?: Record<string, string> };

/** What became of adding it. `isRegistered` tells that it was taken in on the pay page, not by the scripts. */
export type Addition = { isAdded: true; isRegistered: boolean } | ({ isAdded: false } & Refusal);

export const NO_ANSWER =
  'We got no answer, so your card may not have been added. Please check your connection and try again.';

/** For the sheet of a card: tells at its fields what concerns them, and everything else in an alert. */
export const atCard =
  (showAlert: (problem: string) => void, formId = CARD_FORM) =>
  (problem: string, fieldId?: string) =>
    fieldId ? atForm(formId)(problem, fieldId) : showAlert(problem);

export function tellRefusal(opening: Opening, { problem, fieldErrors = {} }: Refusal) {
  const reasons = Object.entries(fieldErrors).map(([fieldId, error]) => ({ error, fieldId }));
  const all = problem ? [{ error: problem, fieldId: undefined }, ...reasons] : reasons;
  // Where the fields are gone, one reason is enough.
  for (const { error, fieldId } of opening.isThere() ? all : all.slice(0, 1)) opening.tell(error, fieldId);
}

type Taken =
  | { isTaken: true; card: ProtectedCard; registered?: { lastFour: string; type: string; checkoutId?: string } }
  | { isTaken: false; refusal: Refusal };

/**
 * Has the card processor take the card in. What comes of it is good for one use, so each try needs another. A number that no
 * card has is told at its fields.
 */
export async function takeIn(card: CardEntries, cvvError: string, placedOrderId?: string): Promise<Taken> {
  const protection = await whileCustomerStays(protectCard(card, placedOrderId), () => null);
  // Their card must not reach the account of the next customer.
  if (!protection) return { isTaken: false, refusal: {} };
  if (protection.outcome === 'protected') return { isTaken: true, ...protection };
  if (protection.outcome !== 'noSuchCard') {
    return { isTaken: false, refusal: { problem: protection.message || TRY_LATER } };
  }
  const fieldErrors = {
    [cardFieldIds.number]: 'Please provide a valid credit card number',
    [cardFieldIds.cvv]: cvvError,
  };
  return { isTaken: false, refusal: { fieldErrors } };
}

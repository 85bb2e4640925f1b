import { change, problemOf } from '#/core/change';
import type { ApiResponse } from '#/core/http/apiResponse';
import { tellLate } from '#/navigation/tellLate';
import { fetchSavedCards, type SavedCreditCard, useSavedCards } from '#/payment/savedCards';
import { expiryOf } from './cardEntries';
import { headingOf } from './newCard';
import type { CardChange } from './useCardEdit';

/** Changes a saved card, and makes it the default one where that is wanted. The list is loaded anew before this ends. */
export async function changeSavedCard<Body>(
  card: SavedCreditCard,
  wanted: CardChange,
  send: () => Promise<ApiResponse<Body>>,
) {
  const outcome = await change(send, {
    hasHappened: async () => (await fetchSavedCards())?.some((saved) => isSameCard(saved, card) && isAs(saved, wanted)),
  });
  if (outcome.kind !== 'done') return outcome;
  if (wanted.makeDefault && !card.defaultPayment) await makeUsual(card);
  else await useSavedCards.getState().loadChanged();
  return outcome;
}

/** Makes a saved card the default one. A refusal has led to the account's settings: the reason follows there. */
export async function makeUsual({ creditCardNickName, displayNumber }: SavedCreditCard) {
  const outcome = await useSavedCards.getState().makeDefault(creditCardNickName);
  const problem = problemOf(outcome, 'Something went wrong, please try again later.');
  if (problem) tellLate(headingOf(displayNumber), problem);
}

const isSameCard = (one: SavedCreditCard, other: SavedCreditCard) =>
  one.creditCardNickName === other.creditCardNickName;

const isAs = (saved: SavedCreditCard, { expiry, billingAddress }: CardChange) =>
  expiryOf(saved) === expiry && (!billingAddress || saved.billingAddress.address1 === billingAddress.address1);

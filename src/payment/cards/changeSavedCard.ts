import { change } from '#/core/change';
import type { ApiResponse } from '#/core/http/apiResponse';
import { fetchSavedCards, type SavedCreditCard, useSavedCards } from '#/payment/savedCards';
import { expiryOf } from './cardEntries';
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
  const cards = useSavedCards.getState();
  if (wanted.makeDefault && !card.defaultPayment) return cards.makeDefault(card.creditCardNickName);
  await cards.load();
  return outcome;
}

const isSameCard = (one: SavedCreditCard, other: SavedCreditCard) =>
  one.creditCardNickName === other.creditCardNickName;

const isAs = (saved: SavedCreditCard, { expiry, billingAddress }: CardChange) =>
  expiryOf(saved) === expiry && (!billingAddress || saved.billingAddress.address1 === billingAddress.address1);

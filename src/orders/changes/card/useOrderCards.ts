import { useEffect } from 'react';
import { putFirst } from '#/core/putFirst';
import { customerId } from '#/customer/customer';
import { savedCardOf, tileCardOf } from '#/payment/cards/cardOfOrder';
import { useSavedCards } from '#/payment/savedCards';
import type { OrderDetailsRecord } from '../../placedOrder';

const loadCards = () => useSavedCards.getState().load();

/** The cards that a placed order can be charged to, first of all the one that pays for it. A guest has that one alone. */
export function useOrderCards({ cardType, cardLastDigits, billingAddress }: OrderDetailsRecord) {
  const isGuest = !customerId();
  const savedCards = useSavedCards((saved) => saved.cards.data);
  useEffect(() => {
    loadCards();
  }, []);

  const selectedCard = {
    creditCardType: cardType?.replaceAll(' ', ''),
    creditCardNumber: cardLastDigits,
    displayNumber: cardLastDigits,
    nameOnCard: billingAddress?.firstName ?? '',
    billingAddress: billingAddress ?? undefined,
  };
  const guestCards = isGuest ? [tileCardOf(selectedCard)] : undefined;
  const paying = guestCards?.[0] ?? savedCardOf(selectedCard, savedCards ?? []);
  const cards = guestCards ?? (savedCards && putFirst(savedCards, paying));
  return { isGuest, cards, paying, retry: loadCards };
}

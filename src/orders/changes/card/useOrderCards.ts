import { useEffect } from 'react';
import { orderCardFirst, savedCardOf, tileCardOf } from '#/checkout/payment/payment';
import { useShopContext } from '#/checkout/ShopContext';
import { customerId } from '#/customer/customer';
import type { OrderDetailsRecord } from '../../placedOrder';

const loadCards = () => useShopContext.getState().getCreditCards({ atgUserId: customerId() });

/** The cards that a placed order can be charged to, first of all the one that pays for it. A guest has that one alone. */
export function useOrderCards({ cardType, cardLastDigits, billingAddress }: OrderDetailsRecord) {
  const isGuest = !customerId();
  const savedCards = useShopContext((shop) => shop.creditCards);
  const areMissing = useShopContext(({ areCreditCardsMissing }) => areCreditCardsMissing);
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
  const paying = guestCards?.[0] ?? savedCardOf(selectedCard, savedCards);
  const cards = guestCards ?? (savedCards && orderCardFirst(savedCards, paying));
  return { isGuest, cards, paying, areMissing, retry: loadCards };
}

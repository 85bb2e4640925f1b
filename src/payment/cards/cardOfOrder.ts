import type { SelectedCartCard } from '#/cart/order/cartData';
import { getWPPaymentCardType } from '#/payment/processor/cardTypes';
import type { SavedCreditCard } from '#/payment/savedCards';

/** The saved card that the order is paid by; with two alike nobody can tell. */
export function savedCardOf(order: SelectedCartCard | undefined, cards: SavedCreditCard[] = []) {
  if (!order) return undefined;
  const alike = cards.filter(
    ({ creditCardType, displayNumber }) =>
      displayNumber === order.displayNumber &&
      getWPPaymentCardType(creditCardType) === getWPPaymentCardType(order.creditCardType),
  );
  return alike.length === 1 ? alike[0] : undefined;
}

/** A guest's card, as the tiles of saved cards want it. */
export const tileCardOf = ({ creditCardType = '', displayNumber, nameOnCard, billingAddress }: SelectedCartCard) => ({
  creditCardNickName: '',
  creditCardId: '',
  creditCardType,
  displayNumber,
  defaultPayment: false,
  nameOnCard,
  creditCardExpMo: '',
  creditCardExpYr: '',
  billingAddress: billingAddress ?? {},
});

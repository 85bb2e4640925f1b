import type { CartContextValue } from '#/cart/cartContextValue';
import type { SelectedCartCard } from '#/cart/order/cartData';
import { getWPPaymentCardType } from '#/payment/processor/cardTypes';
import type { SavedCreditCard } from '#/payment/savedCards';

type Order = Pick<CartContextValue, 'cartData' | 'cartOrderSummary'>;

/** Gift cards, or something else, pay for all of it. */
export const isCovered = ({ cartOrderSummary }: Order) => cartOrderSummary?.total === 0;

/** Gift cards pay for a part, and nobody has said who pays for the rest. */
export const isBillingMissing = ({ cartData, cartOrderSummary }: Order) =>
  cartData.discounts.giftCards.length > 0 &&
  (cartOrderSummary?.total ?? 0) > 0 &&
  !(cartOrderSummary && cartOrderSummary.rewardsApplied > 0) &&
  !cartData.selectedCard;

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

/** The card that the order is paid by comes first. */
export function orderCardFirst(cards: SavedCreditCard[], orderCard?: SavedCreditCard) {
  return orderCard ? [orderCard, ...cards.filter((card) => card !== orderCard)] : cards;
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

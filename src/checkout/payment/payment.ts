import type { CartContextValue } from '#/cart/cartContextValue';
import type { SelectedCartCard } from '#/cart/order/cartData';
import { getWPPaymentCardType } from '#/payment/processor/cardTypes';
import type { SavedCreditCard } from '#/payment/savedCards';

type Order = Pick<CartContextValue, 'cartData' | 'cartOrderSummary'>;

/** Gift cards, or something else, pay for all of it. */
export const isCovered = ({ cartOrderSummary }: Order) => cartOrderSummary?.total === 0;

/** Something is left to pay, and nobody has said who pays it. */
export const isUnpaid = ({ cartData, cartOrderSummary }: Order) =>
  (cartOrderSummary?.total ?? 0) > 0 &&
  !(cartOrderSummary && cartOrderSummary.rewardsApplied > 0) &&
  !cartData.selectedCard;

/** Gift cards pay for a part, and that is all. */
export const isBillingMissing = (order: Order) => order.cartData.discounts.giftCards.length > 0 && isUnpaid(order);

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

/** The card that pays as long as the customer says nothing: their default one, or the only one that they have. */
export const usualCardOf = (cards: SavedCreditCard[]) =>
  cards.find(({ defaultPayment }) => defaultPayment) ?? (cards.length === 1 ? cards[0] : undefined);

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

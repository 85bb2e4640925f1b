import type { CartContextValue } from '#/cart/cartContextValue';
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

/** The card that pays as long as the customer says nothing: their default one, or the only one that they have. */
export const usualCardOf = (cards: SavedCreditCard[]) =>
  cards.find(({ defaultPayment }) => defaultPayment) ?? (cards.length === 1 ? cards[0] : undefined);

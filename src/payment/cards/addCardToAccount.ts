import { useCartContext } from '#/cart/CartContext';
import { useShopContext } from '#/checkout/ShopContext';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { LL_PAYMENT_ADDED } from '#/core/analytics/events';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { bodyOf } from '#/core/validation/validateAPIResponse';
import { TRY_LATER } from '#/payment/processor/protectCard';
import { monthOf, yearOf } from './cardEntries';
import { type NewCard, NO_ANSWER, type Outcome, takeIn } from './newCard';

/** Adds a card to the account. What is wrong with its number is told at the fields. */
export async function addCardToAccount(card: NewCard): Promise<Outcome> {
  const taken = await takeIn(card, 'Please provide a valid CVC number');
  if (!taken.isTaken) return { isAdded: false, problem: taken.problem };

  const shop = useShopContext.getState();
  const reply = await shop
    .addMyCC({
      ...taken.card,
      nameOnCard: card.name,
      expirationMonth: monthOf(card.expiry),
      expirationYear: yearOf(card.expiry),
      makeAsDefault: card.makeAsDefault,
      ...card.billingAddress,
    })
    .catch(getStandardFailureAPIResponse);
  const { formError, formExceptions, response } = bodyOf(reply);
  const isAdded = reply.ok && !formError;
  // After a lost reply too: the account may hold the card all the same.
  if (isAdded || reply.status === 0) shop.setAddedNewCC(true);
  if (reply.status === 0) return { isAdded: false, problem: NO_ANSWER };
  if (!isAdded) {
    return { isAdded, problem: response?.message || formExceptions?.[0]?.localizedMessage || TRY_LATER };
  }
  useCartContext.getState().refreshCart();
  addEventToBoth(LL_PAYMENT_ADDED, {});
  return { isAdded, isRegistered: taken.registered !== undefined };
}

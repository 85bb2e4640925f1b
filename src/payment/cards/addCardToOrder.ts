import { useCartContext } from '#/cart/CartContext';
import { useShopContext } from '#/checkout/ShopContext';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { LL_PAYMENT_ADDED } from '#/core/analytics/events';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { bodyOf } from '#/core/validation/validateAPIResponse';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { TRY_LATER } from '#/payment/processor/protectCard';
import { BILLING_FIELD, cardFieldIds, monthOf, yearOf } from './cardEntries';
import { type NewCard, NO_ANSWER, type Outcome, showCardError, takeIn } from './newCard';

/** Remembers, by last digits and type, which of the saved cards shall become the usual one. */
export type UpdateCardDefault = (lastFour: string, type: string) => void;

/** Pays the open order by a new card. What is wrong with the card is told at its fields. */
export async function addCardToOrder(card: NewCard, updateCardDefault: UpdateCardDefault): Promise<Outcome> {
  const taken = await takeIn(card, 'Please provide a valid CVV number');
  if (!taken.isTaken) return { isAdded: false, problem: taken.problem };

  const { registered } = taken;
  const isRegistered = registered !== undefined;
  if (registered && card.makeAsDefault) updateCardDefault(registered.lastFour, registered.type);
  const shop = useShopContext.getState();
  const reply = await shop
    .addCC({
      ...taken.card,
      nameOnCard: card.name,
      creditCardExpirationMonth: monthOf(card.expiry),
      creditCardExpirationYear: yearOf(card.expiry),
      makeAsDefault: card.makeAsDefault,
      ...card.billingAddress,
    })
    .catch(getStandardFailureAPIResponse);
  const isAdded = reply.ok && !bodyOf(reply).formError;
  // After a lost reply too: the order may carry the card all the same.
  if (isAdded || reply.status === 0) useCartContext.getState().refreshCart();
  if (!isAdded) return { isAdded, problem: tellRefusal(reply, isRegistered) };

  shop.setAddedNewCC(true);
  useGuestInfoContext.getState().setGuestEmailUpdate(false);
  addEventToBoth(LL_PAYMENT_ADDED, {});
  return { isAdded, isRegistered };
}

const DUPLICATE =
  'This credit card / billing address already exists in your account. Please update the card or choose a saved billing address';

/** The gateway's own codes, where they aren't the names of the fields. */
const fieldIdsByCode: Record<string, string> = {
  invalidExpirationYear: cardFieldIds.expiry,
  invalidExpirationMonth: cardFieldIds.expiry,
  creditcardnotValidOrExpired: cardFieldIds.expiry,
  creditcardnotValid: cardFieldIds.number,
};
const ownFieldIds: string[] = [...Object.values(cardFieldIds), BILLING_FIELD];

/** Tells at the fields why the gateway refused a card, and gives what belongs to none of them. */
function tellRefusal(reply: ApiResponse, isRegistered: boolean) {
  const { response, formError, formExceptions = [] } = bodyOf(reply);
  if (reply.status === 0) return NO_ANSWER;
  if (isRegistered && response?.message) return response.message;
  if (!formError) return TRY_LATER;

  let problem: string | undefined;
  for (const { errorCode = '', localizedMessage = TRY_LATER } of formExceptions) {
    const fieldId = fieldIdsByCode[errorCode] ?? errorCode;
    const isDuplicate = errorCode === 'duplicateCreditcard';
    if (isDuplicate) showCardError('message', DUPLICATE);
    if (ownFieldIds.includes(fieldId)) showCardError(fieldId, localizedMessage);
    else if (!isDuplicate || !isRegistered) problem = localizedMessage;
  }
  return problem;
}

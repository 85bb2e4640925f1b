/*
 * Puts a new card on the open order and sorts a refusal to the place where the form can show it.
 * The card is first taken in, then sent with its billing address through `change`, which also gets
 * a look at the order to find out whether the card has arrived. All of it runs as one change of
 * the order while the price is open. Success selects the card in the cart, an unknown outcome
 * still refreshes the cart, and a refusal becomes field errors, a problem or both.
 */
import { useCartContext } from '#/cart/CartContext';
import { getOrderDetails } from '#/cart/calls/cartCalls';
import { payWith } from '#/cart/operations/acceptedChanges';
import { asOneChange } from '#/cart/operations/changeOrder';
import { whilePriceIsOpen } from '#/cart/order/openPrice';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { LL_PAYMENT_ADDED } from '#/core/analytics/events';
import { change, NOT_ARRIVED, type Outcome, problemOf } from '#/core/change';
import { createTurns } from '#/core/createTurns';
import type { ErrorEnvelope } from '#/core/validation/validateAPIResponse';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { addBillingAndCard } from '#/payment/paymentCalls';
import { kindOfNumber } from '#/payment/processor/cardTypes';
import { TRY_LATER } from '#/payment/processor/protectCard';
import { useSavedCards } from '#/payment/savedCards';
import { BILLING_FIELD, cardFieldIds, monthOf, yearOf } from './cardEntries';
import { type Addition, type NewCard, NO_ANSWER, takeIn } from './newCard';

/** Remembers, by last digits and type, which of the saved cards shall become the usual one. */
export type UpdateCardDefault = (lastFour: string, type: string) => void;

const inTurn = createTurns<Addition>();

/** Pays the open order by a new card. Nothing is ordered meanwhile. Gives null when the card has been sent once more. */
export const addCardToOrder = (card: NewCard, updateCardDefault: UpdateCardDefault): Promise<Addition | null> =>
  asOneChange(
    whilePriceIsOpen(inTurn(card, () => add(card, updateCardDefault))),
    (addition) => addition?.isAdded !== false,
  );

async function add(card: NewCard, updateCardDefault: UpdateCardDefault): Promise<Addition> {
  const taken = await takeIn(card, 'Please provide a valid CVV number');
  if (!taken.isTaken) return { isAdded: false, ...taken.refusal };

  const { registered } = taken;
  // Decides later whose words a refusal is told in, and lets the caller know which way the card
  // was protected.
  const isRegistered = registered !== undefined;
  // Last digits and type come from the registration alone; without one, the wish for a usual card
  // travels just as `makeAsDefault` in the call.
  if (registered && card.makeAsDefault) updateCardDefault(registered.lastFour, registered.type);
  const lastDigits = card.number.slice(-4);
  // `lookAtOrder` is called right here, not merely handed over, so it notes the paying card before
  // anything is sent. The billing address is spread last, so its fields would win over others of
  // the same name.
  const outcome = await change(
    () =>
      addBillingAndCard({
        ...taken.card,
        nameOnCard: card.name,
        creditCardExpirationMonth: monthOf(card.expiry),
        creditCardExpirationYear: yearOf(card.expiry),
        makeAsDefault: card.makeAsDefault,
        ...card.billingAddress,
      }),
    { once: `card ${lastDigits} for the order`, hasHappened: lookAtOrder(lastDigits) },
  );
  if (outcome.kind === 'done') {
    await useSavedCards.getState().loadChanged();
    const { name: nameOnCard, billingAddress } = card;
    const creditCardType = kindOfNumber(card.number);
    // The cart gets the last digits only; the full number serves here just to find the kind of
    // card.
    payWith(useCartContext, { displayNumber: lastDigits, creditCardType, nameOnCard, billingAddress });
  }
  // A refusal leaves the order as it was. After an unknown outcome the card may be on it all the
  // same, so the price is asked for again then too.
  if (outcome.kind !== 'refused') useCartContext.getState().refreshCartWithNewPrice();
  if (outcome.kind !== 'done') return { isAdded: false, ...refusalIn(outcome, isRegistered) };

  useGuestInfoContext.getState().setGuestEmailUpdate(false);
  addEventToBoth(LL_PAYMENT_ADDED, {});
  return { isAdded: true, isRegistered };
}

/** Whether the order has come to be paid by a card with these digits. */
function lookAtOrder(lastDigits: string) {
  // Digits that paid before prove nothing: if the order was already paid by 1111, finding 1111
  // again doesn't count as the new card having arrived.
  const wasPaidBy = useCartContext.getState().cartData.selectedCard?.displayNumber;
  return async () => {
    const { order } = (await getOrderDetails()).data ?? {};
    const isPaidBy = order?.paymentGroups?.some(({ creditCardNumber }) => creditCardNumber?.endsWith(lastDigits));
    // Gives undefined when no order could be read, and false when one was read without the card.
    // The first leaves the outcome open, the second settles it.
    return order && isPaidBy === true && wasPaidBy !== lastDigits;
  };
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
/**
 * Codes that may be used as field names as they stand. Any other code has no field and must be
 * told as the problem.
 */
const ownFieldIds: string[] = [...Object.values(cardFieldIds), BILLING_FIELD];

/** Why the gateway refused a card. */
function refusalIn(outcome: Outcome<ErrorEnvelope>, isRegistered: boolean) {
  if (outcome.kind === 'unknown') return { problem: outcome.reason ?? NO_ANSWER };
  // Without a refusal that came from the gateway there is no reply to take apart, so the general
  // words have to do.
  if (outcome.kind !== 'refused' || outcome.code === NOT_ARRIVED) return { problem: problemOf(outcome) };
  const { response, formError, formExceptions = [] } = outcome.data ?? {};
  // The response's message is used for registered cards alone; others get the text to try later,
  // unless `formError` points to the exceptions below.
  if (isRegistered && response?.message) return { problem: response.message };
  if (!formError) return { problem: TRY_LATER };

  const fieldErrors: Record<string, string> = {};
  let problem: string | undefined;
  // "creditcardnotValid" ends up under `emptyCreditCardNumber`, "shippingError" under its own
  // name, and "QF1" as the problem. If several codes fit no field, the last one's message stays. A
  // duplicate sets `message`, and for a card that isn't registered its own text becomes the
  // problem as well.
  for (const { errorCode = '', localizedMessage = TRY_LATER } of formExceptions) {
    const fieldId = fieldIdsByCode[errorCode] ?? errorCode;
    const isDuplicate = errorCode === 'duplicateCreditcard';
    if (isDuplicate) fieldErrors.message = DUPLICATE;
    if (ownFieldIds.includes(fieldId)) fieldErrors[fieldId] = localizedMessage;
    else if (!isDuplicate || !isRegistered) problem = localizedMessage;
  }
  return { problem, fieldErrors };
}

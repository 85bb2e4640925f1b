/*
 * Adds a card to the account without touching what an order is paid by. The typed card is first
 * taken in, then sent through `change` together with a check that looks for it among the saved
 * cards. After success the saved cards are loaded again and the cart's prices refreshed; a failure
 * comes back as a problem or as field errors.
 */
import { useCartContext } from '#/cart/CartContext';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { LL_PAYMENT_ADDED } from '#/core/analytics/events';
import { change, problemOf } from '#/core/change';
import { createTurns } from '#/core/createTurns';
import { judgeBySuccess } from '#/core/validation/validators';
import { addCardOnProfile } from '#/payment/paymentCalls';
import { TRY_LATER } from '#/payment/processor/protectCard';
import { fetchSavedCards, useSavedCards } from '#/payment/savedCards';
import { expiryOf, monthOf, yearOf } from './cardEntries';
import { type Addition, type NewCard, NO_ANSWER, takeIn } from './newCard';

const inTurn = createTurns<Addition>();

/** Adds a card to the account. Gives null when the card has been sent once more. */
export const addCardToAccount = (card: NewCard) => inTurn(card, () => add(card));

async function add(card: NewCard): Promise<Addition> {
  const taken = await takeIn(card, 'Please provide a valid CVC number');
  if (!taken.isTaken) return { isAdded: false, ...taken.refusal };

  const lastDigits = card.number.slice(-4);
  // The check matches by last four digits and expiry, such as 1111 with 0730. When the saved cards
  // can't be fetched it gives undefined, not false, so "can't tell" stays apart from "isn't
  // there".
  const outcome = await change(
    () =>
      addCardOnProfile({
        ...taken.card,
        nameOnCard: card.name,
        expirationMonth: monthOf(card.expiry),
        expirationYear: yearOf(card.expiry),
        makeAsDefault: card.makeAsDefault,
        ...card.billingAddress,
      }),
    {
      judge: judgeBySuccess,
      once: `card ${lastDigits} for the account`,
      // The account never holds a card twice.
      hasHappened: async () =>
        (await fetchSavedCards())?.some(
          (saved) => saved.displayNumber === lastDigits && expiryOf(saved) === card.expiry,
        ),
    },
  );
  if (outcome.kind === 'unknown') return { isAdded: false, problem: outcome.reason ?? NO_ANSWER };
  if (outcome.kind !== 'done') return { isAdded: false, problem: problemOf(outcome, TRY_LATER) };
  // Waited for, so the list has been loaded again when the caller hears of success; the cart's
  // refresh is merely started.
  await useSavedCards.getState().loadChanged();
  useCartContext.getState().refreshCartWithNewPrice();
  addEventToBoth(LL_PAYMENT_ADDED, {});
  return { isAdded: true, isRegistered: taken.registered !== undefined };
}

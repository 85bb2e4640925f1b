/*
 * Turns operations on payment cards into actions for a store to run. Calling a creator only keeps
 * its arguments; the work begins when the returned function is run, and that function hands back
 * the operation's own result. Loading, choosing the default and removing go through the saved
 * cards' state, the two additions straight to the calls.
 */
import type { ActionFunction } from '#/core/store/actions';
import type { AddCardRequest, AddMyCardRequest } from './cardRequests';
import { addBillingAndCard, addCardOnProfile, type CardOfCustomer } from './paymentCalls';
import { useSavedCards } from './savedCards';

// @public The payment cards for code that knows the central store alone.

const actionOf =
  <Given extends unknown[], Result>(operation: (...given: Given) => Result) =>
  (...given: Given): ActionFunction<Result> =>
  () =>
    operation(...given);

export const getCreditCardsAction = actionOf(() => useSavedCards.getState().load());
export const addCCAction = actionOf((card: AddCardRequest) => addBillingAndCard(card));
export const addMyCCAction = actionOf((card: AddMyCardRequest) => addCardOnProfile(card));
export const setCCAsDefaultAction = actionOf((card: CardOfCustomer) =>
  useSavedCards.getState().makeDefault(card.creditCardNickName),
);
export const removeCCAction = actionOf((card: CardOfCustomer) =>
  useSavedCards.getState().remove(card.creditCardNickName),
);

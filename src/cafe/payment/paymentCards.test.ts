/*
 * Runs the payment card actions against the sandbox services, from adding a card to removing it,
 * including replies that fail or get lost. Results are read through the selectors, and mostly
 * after a fresh `fetchPaymentCardsAction`, so that the service's own list is checked and not just
 * what the phone remembers.
 */
import { waitFor } from '@testing-library/react-native';
import { useFormContext } from '#/core/holders/forms';
import { store } from '#/shell/start/store';
import { services } from '../../../sandbox/server';
import { getSelectedPaymentCardSelector, paymentCardListSelector } from '../selectors';
import { phoneInCafe, visa } from '../testing/phoneInCafe';
import { useCafe } from '../useCafe';
import {
  ADD_CARD_FORM,
  addPaymentCardAction,
  addTempPaymentCardAction,
  deletePaymentCardsAction,
  deleteTempPaymentCardAction,
  fetchPaymentCardsAction,
} from './paymentCards';

const { begin, misbehave } = phoneInCafe(services());
/**
 * Needs both states: the cards are in `useCafe`, while the choice of card is dispatched to the
 * store.
 */
const selectedCard = () => getSelectedPaymentCardSelector(useCafe.getState(), store.getState());
const cards = () => Object.values(paymentCardListSelector(useCafe.getState()));

beforeEach(() => begin());

test('a card for one order pays, and is gone afterwards', async () => {
  await addPaymentCardAction(visa);
  expect(await addTempPaymentCardAction({ ...visa, cardNumber: '5555555555554444' })).toBe(true);
  // The reload replaces the phone's list with the service's, so `temp` below shows that the mark
  // survives it.
  await fetchPaymentCardsAction();
  expect(selectedCard()).toMatchObject({ lastFourDigits: '4444', temp: true });

  deleteTempPaymentCardAction();
  expect(selectedCard()).toBeUndefined();
  // The selection is cleared at once, but the card leaves the list only after the service has
  // answered, and the action doesn't wait for that.
  await waitFor(() => expect(cards()).toHaveLength(1));
  await fetchPaymentCardsAction();
  expect(cards()).toMatchObject([{ lastFourDigits: '1111' }]);
});

test('a card is saved once, however often the button is pressed', async () => {
  // The second call finds `newCard` under way and gives false without sending anything.
  expect(await Promise.all([addPaymentCardAction(visa), addPaymentCardAction(visa)])).toEqual([true, false]);
  await fetchPaymentCardsAction();
  expect(cards()).toHaveLength(1);
});

test('a card that the vault refuses says why at its fields', async () => {
  expect(await addPaymentCardAction({ ...visa, cardNumber: '1', year: '2020' })).toBe(false);
  // The complaint about the year is expected at 'month', where `tokenOf` puts it.
  expect(useFormContext.getState().formErrors[ADD_CARD_FORM]?.errorMessage).toEqual([
    { formFieldId: 'number', error: 'Number is invalid' },
    { formFieldId: 'month', error: 'Year is expired' },
  ]);
});

test.each([
  ['got lost', { status: 0 }],
  ['says nothing', { status: 200, body: {} }],
])('a card whose reply %s is saved once', async (_, fault) => {
  // Matching on the nickname hits the request that saves the card, not the later listing in which
  // `saveCard` finds it by its token.
  await misbehave({ path: '/till/cards', bodyHolds: visa.nickname, after: true, ...fault });
  expect(await addPaymentCardAction(visa)).toBe(true);
  await fetchPaymentCardsAction();
  expect(cards()).toHaveLength(1);
  expect(selectedCard()).toMatchObject({ lastFourDigits: '1111' });
});

// Each row gives the fault, the number of cards left and a pattern for the problem. With `times:
// 3` the listing that should settle the matter fails too, so the outcome stays unknown and the
// card stays.
test.each([
  ['is refused stays, and the customer learns of it', { status: 409 }, 1, /./],
  ['gets lost stays while nobody knows', { status: 0, times: 3 }, 1, /got no answer/],
  ['has been done goes, though the reply got lost', { status: 0, after: true }, 0, /^$/],
])('a card whose removal %s', async (_, fault, count, problem) => {
  await addPaymentCardAction(visa);
  await misbehave({ path: '/till/cards', ...fault });
  // The action gives undefined once the card is gone; that becomes '' here, which is what /^$/
  // matches.
  expect((await deletePaymentCardsAction({ cardId: cards()[0]?.id ?? '' })) ?? '').toMatch(problem);
  expect(cards()).toHaveLength(count);
});

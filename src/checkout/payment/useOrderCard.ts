import { useEffect, useEffectEvent, useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { payWith } from '#/cart/operations/acceptedChanges';
import { changeOrder, type OrderChange } from '#/cart/operations/changeOrder';
import { problemOf } from '#/core/change';
import { useCustomer } from '#/customer/customer';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import type { UpdateCardDefault } from '#/payment/cards/addCardToOrder';
import { savedCardOf } from '#/payment/cards/cardOfOrder';
import { makeUsual } from '#/payment/cards/changeSavedCard';
import { type SavedCreditCard, useSavedCards } from '#/payment/savedCards';
import { useBusy } from '#/ui/buttons/useBusy';
import { CheckoutStep } from '../steps';
import { awaitedInStep, useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';
import { chooseCard, chooseUnlessPaid } from './chooseCard';
import { usualCardOf } from './payment';

type CardChange = Pick<OrderChange, 'send' | 'isMade'> & { onMade?: () => void };

/** Sees to it that a customer's order has a card: the usual one, unless they choose another. */
export function useOrderCard() {
  const atgUserId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  const { data: creditCards } = useSavedCards(({ cards }) => cards);
  const lacksCard = useCartContext(({ cartData }) => cartData.items.length > 0 && !cartData.selectedCard);
  const visit = useCheckoutVisit();
  const settle = useVisitState((state) => state.settle);
  const [newUsual, setNewUsual] = useState<{ lastFour: string; type: string } | null>(null);
  const [problem, setProblem] = useState('');
  const choosing = useBusy();
  const providing = useBusy();
  const settlePayment = () => settle(CheckoutStep.PAYMENT);

  const change = ({ run }: typeof choosing, card: SavedCreditCard, { onMade, ...orderChange }: CardChange) =>
    run(async () => {
      const { kind } = await changeOrder(useCartContext, {
        ...orderChange,
        onOutcome(outcome) {
          if (outcome.kind === 'done') onMade?.();
          setProblem(problemOf(outcome, 'Something went wrong, please try again.') ?? '');
        },
      });
      return kind === 'done';
    }, card.creditCardNickName);

  /** Whether the order is now paid by that card. */
  async function payBy(card: SavedCreditCard) {
    const isPaying = await change(choosing, card, {
      send: () => chooseCard(card),
      isMade: ({ cartData }) => savedCardOf(cartData.selectedCard, [card]) !== undefined,
      onMade: () => payWith(useCartContext, card),
    });
    // It may have been deleted elsewhere.
    if (!isPaying) useSavedCards.getState().load();
    return isPaying;
  }

  /** The same, unless the order has come by another card. Nobody has to wait for it to choose one. */
  const payByUsual = (card: SavedCreditCard) =>
    change(providing, card, {
      send: () => chooseUnlessPaid(card),
      isMade: ({ cartData }) => cartData.selectedCard !== undefined,
    });

  useEffect(() => {
    const { cards, load } = useSavedCards.getState();
    // Who has a card on the order, or one that is known already, may want to place it at once.
    const isCardKnown = useCartContext.getState().cartData.selectedCard || cards.data?.length;
    if (atgUserId) load(isCardKnown ? awaitedInStep(visit, CheckoutStep.PAYMENT) : 'customer');
  }, [atgUserId, visit]);

  const begin = useEffectEvent(() => {
    const { email, emailNeedsUpdate } = useGuestInfoContext.getState().guestEmail;
    const isEmailKnown = atgUserId || (email !== '' && !emailNeedsUpdate);
    if (useCartContext.getState().cartData.selectedCard && isEmailKnown) settlePayment();
  });
  useEffect(() => begin(), []);

  const makeNewUsual = useEffectEvent((cards: SavedCreditCard[]) => {
    const added = cards.find(({ displayNumber }) => displayNumber === newUsual?.lastFour);
    if (!added) return;
    setNewUsual(null);
    if (!added.defaultPayment) makeUsual(added);
  });

  const usual = usualCardOf(creditCards ?? []);
  const provideCard = useEffectEvent(async () => {
    const hasCard = useCartContext.getState().cartData.selectedCard !== undefined;
    if (hasCard || (usual && (await payByUsual(usual)))) settlePayment();
  });

  useEffect(() => {
    if (creditCards) makeNewUsual(creditCards);
  }, [creditCards]);
  // The order's card goes when the customer deletes it. One that was refused isn't tried again with each load of the list.
  const hasCards = Boolean(creditCards?.length);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may call for another card
  useEffect(() => {
    if (hasCards) provideCard();
  }, [hasCards, usual?.creditCardNickName, lacksCard]);

  const updateCardDefault: UpdateCardDefault = (lastFour, type) => setNewUsual({ lastFour, type });

  return {
    payBy,
    busyWith: choosing.busyWith ?? providing.busyWith,
    updateCardDefault,
    problem,
    dismissProblem: () => setProblem(''),
  };
}

export type OrderCard = ReturnType<typeof useOrderCard>;

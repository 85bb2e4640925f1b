import { useEffect, useEffectEvent, useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { settle } from '#/cart/cartError';
import { validateSelectCheckoutPayment } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { accountEmailSelector } from '#/customer/selectors';
import type { UpdateCardDefault } from '#/payment/cards/addCardToOrder';
import { selectCheckoutPayment } from '#/payment/paymentCalls';
import { type SavedCreditCard, useSavedCards } from '#/payment/savedCards';
import { useBusy } from '#/ui/buttons/useBusy';
import { CheckoutStep, CheckoutStepState } from '../steps';
import { useVisitState } from '../visit/checkoutVisit';

/** Sees to it that a customer's order has a card: the usual one, unless they choose another. */
export function useOrderCard() {
  const atgUserId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  const { data: creditCards } = useSavedCards(({ cards }) => cards);
  const setStepState = useVisitState((visit) => visit.setStepState);
  const [newUsual, setNewUsual] = useState<{ lastFour: string; type: string } | null>(null);
  const [problem, setProblem] = useState('');
  const { busyWith, run } = useBusy();
  const complete = () => setStepState(CheckoutStep.PAYMENT, CheckoutStepState.COMPLETE);

  /** Whether the order is now paid by that card. */
  const payBy = ({ creditCardNickName }: SavedCreditCard) =>
    run(async () => {
      const email = accountEmailSelector();
      const reply = await settle(
        selectCheckoutPayment({ cardNickName: creditCardNickName, email, confirmEmail: email }),
      );
      const { success, errorMessage } = validateSelectCheckoutPayment(reply);
      if (!success) setProblem(errorMessage || 'Something went wrong, please try again.');
      // After a lost reply, the order itself tells who pays.
      await useCartContext.getState().refreshCart({ isQuiet: !success });
      return success;
    }, creditCardNickName);

  useEffect(() => {
    // Who has a card on the order may want to place it at once.
    const awaitedBy = useCartContext.getState().cartData.selectedCard ? 'page' : 'customer';
    if (atgUserId) useSavedCards.getState().load(awaitedBy);
  }, [atgUserId]);

  const begin = useEffectEvent(() => {
    const { email, emailNeedsUpdate } = useGuestInfoContext.getState().guestEmail;
    const isEmailKnown = atgUserId || (email !== '' && !emailNeedsUpdate);
    if (useCartContext.getState().cartData.selectedCard && isEmailKnown) complete();
  });
  useEffect(() => begin(), []);

  const followList = useEffectEvent(async (cards: SavedCreditCard[]) => {
    const added = cards.find(({ displayNumber }) => displayNumber === newUsual?.lastFour);
    if (added && atgUserId) {
      setNewUsual(null);
      const { creditCardNickName, defaultPayment } = added;
      if (!defaultPayment) useSavedCards.getState().makeDefault(creditCardNickName);
    }
    const hasCard = () => useCartContext.getState().cartData.selectedCard !== undefined;
    // The card may just have been put on the order.
    if (!hasCard()) await useCartContext.getState().refreshCart();
    const usual = cards.find(({ defaultPayment }) => defaultPayment);
    if (hasCard() || (usual && (await payBy(usual)))) complete();
  });
  useEffect(() => {
    if (creditCards?.length) followList(creditCards);
  }, [creditCards]);

  const updateCardDefault: UpdateCardDefault = (lastFour, type) => setNewUsual({ lastFour, type });

  return { payBy, busyWith, updateCardDefault, problem, dismissProblem: () => setProblem('') };
}

export type OrderCard = ReturnType<typeof useOrderCard>;

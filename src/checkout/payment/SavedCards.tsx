/*
 * Shows a customer's saved cards at the payment step, lets them mark, add or edit one, and has the
 * order paid by the marked card before checkout goes on. Marking a card only changes local state;
 * the order is asked to change when Continue runs save, which calls payBy of the orderCard passed
 * in. The list comes from the saved cards' store and the paying card from the cart, and the two
 * are matched anew on each render. Adding a card takes another path: its sheet reports success
 * through onAdded, which finishes the step without save.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Scroll } from '#/addresses/tiles/Scroll';
import { useCartContext } from '#/cart/CartContext';
import { areChangesMade, isBeingChanged } from '#/cart/operations/changeOrder';
import { putFirst } from '#/core/putFirst';
import { useCustomer } from '#/customer/customer';
import { accountEmailSelector } from '#/customer/selectors';
import { AddCardModal } from '#/payment/cards/AddCardModal';
import { CreditCardBox } from '#/payment/cards/CreditCardBox';
import { savedCardOf } from '#/payment/cards/cardOfOrder';
import { EditCardModal } from '#/payment/cards/EditCardModal';
import { type SavedCreditCard, useSavedCards } from '#/payment/savedCards';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { CtaButton } from '#/ui/sections/CtaButton';
import { CheckoutStep } from '../steps';
import { useVisitState } from '../visit/checkoutVisit';
import { ContinueButton } from './ContinueButton';
import { isCovered } from './payment';
import { useHasPickup } from './useHasPickup';
import type { OrderCard } from './useOrderCard';

const TEST_ID = 'checkoutScreen_paymentDetails';

/** The tiles of the saved cards, with the link above them. */
const HEIGHT_OF_CARDS = 221;

/**
 * Reads the store at the moment of the call, so it can serve as a plain callback outside of
 * rendering.
 */
const loadCards = () => useSavedCards.getState().load();

/** The customer's cards: one of them, or a new one, pays for the order. */
export function SavedCards({ orderCard }: { orderCard: OrderCard }) {
  const hasEmail = useCustomer(() => accountEmailSelector() !== '');
  const { data: creditCards } = useSavedCards((saved) => saved.cards);
  const present = useCartContext(({ cartData }) => cartData.selectedCard);
  // True only for a total of exactly 0. While there is no summary the comparison gives false, so a
  // missing total doesn't enable Continue.
  const isFree = useCartContext(isCovered);
  const isPickupOnly = useCartContext(({ cartData }) => cartData.bopisOnlyOrder);
  const address = useVisitState((visit) => visit.address);
  const { finish, goOnFrom } = useVisitState((visit) => visit);
  const hasPickup = useHasPickup();
  // A nickname and not the card itself, so that the choice outlives a reload that brings new card
  // objects. Null means that the customer has chosen nothing yet.
  const [chosen, setChosen] = useState<string | null>(null);
  const [isAdding, setIsAdding] = useState(false);
  // Null keeps the edit sheet unmounted, so each edit begins with a fresh one.
  const [changing, setChanging] = useState<SavedCreditCard | null>(null);
  const { isBusy, run } = useBusy();

  const paying = savedCardOf(present, creditCards ?? []);
  const cards = putFirst(creditCards ?? [], paying);
  // The choice counts only while the list still has that nickname. With the order on A and B
  // chosen, B is marked; once B has gone from the list, the mark falls back to A.
  const marked = cards.find(({ creditCardNickName }) => creditCardNickName === chosen) ?? paying;
  // Counted in the reordered list, the same one that is rendered. With -1 no tile reads
  // "Selected".
  const selectedIndex = marked ? cards.indexOf(marked) : -1;

  /** The order is never charged to another card than the one that is marked. */
  async function save() {
    // A new card whose sheet was closed may still be on its way to the order: the last choice counts.
    const isPaying = marked === paying && !isBeingChanged();
    // The comparison has to come before this wait, because afterwards the change that was under
    // way is no longer seen. If A is both marked and paying while a new card B is on its way,
    // isPaying is false, so A is sent once more after B and pays.
    await areChangesMade();
    // Nothing marked counts as success: Continue is enabled then only for a free order or one that
    // has a card outside the list. Otherwise just a literal true from payBy will do.
    return !marked || isPaying || (await orderCard.payBy(marked)) === true;
  }
  const goOn = () => run(() => goOnFrom(CheckoutStep.PAYMENT, save));

  function toggleAdding() {
    // Within this call isAdding keeps its value from before the toggle, so the reload below
    // happens on closing the sheet, not on opening it.
    setIsAdding(!isAdding);
    // The order has a new card, but the reply that said so got lost.
    if (isAdding && present && !paying) loadCards();
  }

  return (
    <View style={styles.column}>
      {cards.length > 0 && (
        <>
          <View style={styles.link} testID={`${TEST_ID}_addNewCardText`}>
            <CtaButton onPress={() => setIsAdding(true)} title="Add NEW" />
          </View>
          <Scroll>
            {cards.map((card, index) => (
              <CreditCardBox
                card={card}
                editAction={setChanging}
                index={index}
                key={card.creditCardNickName}
                loadingIndex={cards.findIndex(({ creditCardNickName }) => creditCardNickName === orderCard.busyWith)}
                radioText={index === selectedIndex ? 'Selected' : 'Select'}
                selectAction={setChosen}
                selectedIndex={selectedIndex}
                totalCreditCards={cards.length}
              />
            ))}
          </Scroll>
        </>
      )}
      <UntilLoaded
        data={creditCards}
        isSection
        onRetry={loadCards}
        room={HEIGHT_OF_CARDS}
        title="Your cards couldn't be loaded."
      />
      {creditCards?.length === 0 && !isFree && (
        <Button
          center
          disabled={!hasEmail}
          linkGreen
          maxWidth
          onPress={() => setIsAdding(true)}
          testID={`${TEST_ID}_addCreditDebitButton`}
          variant="outlined"
        >
          + Add Credit/Debit
        </Button>
      )}
      <ContinueButton disabled={!marked && !present && !isFree} onPress={goOn} showSpinner={isBusy} />
      <AddCardModal
        addModal={isAdding}
        hasBopisItem={hasPickup}
        onAdded={() => finish(CheckoutStep.PAYMENT)}
        selectedShippingAddress={address}
        toggleAddModal={toggleAdding}
        updateCardDefault={orderCard.updateCardDefault}
      />
      {changing && (
        <EditCardModal
          editCard={changing}
          editModal
          selectedShippingAddress={isPickupOnly ? undefined : address}
          toggleEditModal={() => setChanging(null)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  link: { alignSelf: 'flex-start', marginLeft: -8 },
});

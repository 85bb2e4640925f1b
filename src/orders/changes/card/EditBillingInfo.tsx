/*
 * Lets a customer pick the card for a placed order and carries out the change. A saved card goes
 * from `submit` through `payBy` to `payBySavedCard` and then to the check of its security code; a
 * new one goes through `AddCardPostOrder`. Results that finish the change meet in `end`, which
 * informs the parent and then closes the sheet or tells the refusal. Choosing and adding have an
 * opening each, so that a result is told to the step it belongs to.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Scroll } from '#/addresses/tiles/Scroll';
import { type Opening, useOpening } from '#/navigation/useOpening';
import { CreditCardBox } from '#/payment/cards/CreditCardBox';
import { EditMyCardModal } from '#/payment/cards/EditMyCardModal';
import type { SavedCreditCard } from '#/payment/savedCards';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { CtaButton } from '#/ui/sections/CtaButton';
import type { OrderDetailsRecord } from '../../placedOrder';
import type { Refusal } from '../refusal';
import { useCodeCheck } from '../useCodeCheck';
import { useOrderToast } from '../useOrderToast';
import { AddCardPostOrder } from './AddCardPostOrder';
import { payBySavedCard } from './payBy';
import { useOrderCards } from './useOrderCards';

type EditBillingInfoProps = { order: OrderDetailsRecord; onClose: () => void; onChanged: () => void };

const UPDATED = 'Payment method updated';

/** Lets a customer choose which card pays for a placed order. */
export function EditBillingInfo({ order, onClose, onChanged }: EditBillingInfoProps) {
  const { isGuest, cards, paying, retry } = useOrderCards(order);
  // Holds the nickname and not the card, so the choice outlives a reload of the list, which brings
  // new objects.
  const [chosenName, setChosenName] = useState<string>();
  const [isAdding, setIsAdding] = useState(false);
  const [edited, setEdited] = useState<SavedCreditCard | null>(null);
  const { isBusy, run } = useBusy();
  const { tellSuccess, tellAndClose, tellProblemInSheet } = useOrderToast();
  const sheet = { onClose, onProblem: tellProblemInSheet, subject: 'Your order' };
  // Who goes on to another card isn't sent away by what becomes of this one.
  const choosing = useOpening({ ...sheet, isOpen: !isAdding && !edited });
  // Shares `onClose` with the opening above, so a new card that has been accepted closes the whole
  // editor and not just the sheet on top.
  const adding = useOpening({ ...sheet, isOpen: isAdding });
  // The paying card stands as chosen until another is picked, and again if the picked nickname is
  // no longer in the list.
  const chosen = cards?.find(({ creditCardNickName }) => creditCardNickName === chosenName) ?? paying;
  // Follows the chosen card's type. `end` can be used here ahead of its declaration because
  // function declarations are hoisted.
  const code = useCodeCheck({ order, cardType: chosen?.creditCardType, onEnd: (refusal) => end(choosing, refusal) });

  // The parent is told even of a refusal, since the order may have changed all the same: a reply
  // can get lost, or a new card can be accepted and only its security code refused.
  function end(opening: Opening, refusal: Refusal) {
    onChanged();
    if (refusal) tellAndClose(opening, refusal);
    else opening.close(UPDATED);
  }

  const payBy = (card: SavedCreditCard) =>
    run(async () => {
      // The charge comes first and the security code after it, so a refused card never leads to a
      // question about its code. After a successful charge `end` isn't called here but by the
      // `onEnd` given to `useCodeCheck`.
      const refusal = await payBySavedCard(order, card);
      if (refusal) return end(choosing, refusal);
      // The order has the card already, whatever the customer does now.
      if (await code.check()) onChanged();
    });

  function submit() {
    // With no card known `chosen` is undefined and nothing is sent; the button is disabled then,
    // too.
    if (!isGuest) return chosen && payBy(chosen);
    // Their one card pays already.
    onClose();
    tellSuccess(UPDATED);
  }

  // `AddCardPostOrder` stays mounted while closed and is only shown or hidden by `isOpen`.
  // `EditMyCardModal` is mounted anew for each edit, so no state of its own carries over from one
  // card to the next. The button's spinner covers both the charge and the confirming of the code.
  return (
    <ModalControl
      footer={
        <View style={styles.footer}>
          <Button
            center
            disabled={!chosen}
            large
            onPress={submit}
            showSpinner={isBusy || code.isConfirming}
            variant="contained"
          >
            USE THIS PAYMENT METHOD
          </Button>
        </View>
      }
      header={<SheetTitle text={'Change Billing\nInformation'} />}
      isOpen
      onDismiss={onClose}
    >
      <View style={styles.column}>
        <UntilLoaded data={cards} isSection onRetry={retry} title="Your cards couldn't be loaded." />
        {cards && cards.length > 0 && (
          <Scroll padding={24}>
            {cards.map((card, index) => (
              <CreditCardBox
                card={card}
                editAction={isGuest ? undefined : setEdited}
                fullWidth={cards.length === 1}
                guestMode={isGuest}
                index={index}
                key={card.creditCardNickName}
                radioText={card === chosen ? 'Selected' : 'Select'}
                selectAction={setChosenName}
                selectedIndex={chosen ? cards.indexOf(chosen) : -1}
                totalCreditCards={cards.length}
              />
            ))}
          </Scroll>
        )}
        <View style={styles.link}>
          <CtaButton onPress={() => setIsAdding(true)} title="ADD A NEW CARD" />
        </View>
      </View>
      <AddCardPostOrder
        isOpen={isAdding}
        onAsked={(refusal) => end(adding, refusal)}
        onClose={() => setIsAdding(false)}
        order={order}
      />
      {edited && <EditMyCardModal editCard={edited} editModal toggleEditModal={() => setEdited(null)} />}
      {code.dialog}
    </ModalControl>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16, paddingBottom: 16 },
  link: { alignSelf: 'flex-start', marginLeft: -8 },
  footer: { flex: 1, paddingHorizontal: 24, paddingVertical: 12 },
});

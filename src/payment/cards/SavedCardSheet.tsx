/*
 * Shows one saved card in a sheet where its expiry, billing address and default mark can be
 * changed, or the card deleted. The values and the saving come from the `edit` prop; the sheet
 * itself keeps just whether the deletion question is open and whether a deletion is running.
 * Saving goes through the form's submit. Deletion goes from the header button through a question
 * to the store of saved cards, then to the cart, and then closes the sheet. Problems of an edit
 * show inside the sheet, those of a deletion are told after it has closed.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { problemOf } from '#/core/change';
import { tellLate } from '#/navigation/tellLate';
import { paymentCardIconParser, paymentCardType } from '#/payment/processor/cardTypes';
import { useSavedCards } from '#/payment/savedCards';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { CheckBox } from '#/ui/fields/CheckBox';
import { TextField } from '#/ui/fields/TextField';
import { Alert } from '#/ui/overlays/Alert';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { showExpiry, typeExpiry } from './cardEntries';
import { headingOf } from './newCard';
import { ProblemAlert } from './ProblemAlert';
import type { CardEdit } from './useCardEdit';

type SavedCardSheetProps = {
  edit: CardEdit;
  isOpen: boolean;
  expiryLabel: string;
  saveLabel: string;
  /** Chooses the billing address. */
  children: ReactNode;
};

/** What a saved card looks like, what can be changed of it, and the way to get rid of it. */
export function SavedCardSheet(props: SavedCardSheetProps) {
  const { edit, children, expiryLabel, saveLabel } = props;
  const { card, form, billingAddress } = edit;
  // The form keeps bare digits such as 1227 while the field shows "12 / 27", so `value` and
  // `onChange` are set again after the spread. The limit of 7 is the length of that shown text.
  const expiry = form.field('expiry');
  // Pressing DELETE in the header sets nothing but this; the card goes once the question's own
  // button is pressed.
  const [isAsking, setIsAsking] = useState(false);
  // Kept apart from `form.isBusy`, so that a deletion spins the DELETE button and a save spins the
  // save button.
  const deletion = useBusy();

  const deleteCard = () =>
    deletion.run(async () => {
      const outcome = await useSavedCards.getState().remove(card.creditCardNickName);
      // The order may have been paid by it.
      await useCartContext.getState().refreshCartWithNewPrice();
      // The sheet closes after a failure as well. Its own alert can't tell the problem then, which
      // is why that goes to `tellLate` under the card's heading.
      edit.close();
      const problem = problemOf(outcome);
      if (problem) tellLate(headingOf(card.displayNumber), problem);
    });

  // Saving stays disabled until the billing address has a first name, so an address object without
  // one doesn't count as chosen.
  return (
    <ModalControl
      header={
        <View>
          <SheetTitle text="Edit Payment" />
          <View style={styles.delete}>
            <Button
              accessibilityLabel="Delete this card"
              onPress={() => setIsAsking(true)}
              showSpinner={deletion.isBusy}
              isError
              size="small"
            >
              DELETE
            </Button>
          </View>
        </View>
      }
      isOpen={props.isOpen}
      onDismiss={edit.close}
    >
      <View style={styles.column}>
        <View style={styles.card}>
          <Image source={paymentCardIconParser(card.creditCardType)} style={styles.picture} />
          <View style={styles.names}>
            <Text style={styles.name}>{card.nameOnCard}</Text>
            <Text style={styles.number}>{`${paymentCardType(card.creditCardType)} *${card.displayNumber}`}</Text>
          </View>
        </View>
        <TextField
          {...expiry}
          autoComplete="cc-exp"
          keyboardType="numeric"
          label={expiryLabel}
          maxLength={7}
          onChange={(text) => expiry.onChange(typeExpiry(expiry.value, text))}
          value={showExpiry(expiry.value)}
        />
        {children}
        <CheckBox onChange={edit.setMakeDefault} value={edit.makeDefault ?? false}>
          Set as default payment method
        </CheckBox>
        <Button
          center
          disabled={!billingAddress?.firstName}
          large
          onPress={form.submit}
          showSpinner={form.isBusy}
          variant="contained"
        >
          {saveLabel}
        </Button>
      </View>
      <ProblemAlert onDismiss={edit.dismissProblem} problem={edit.problem} />
      <Alert
        buttons={[{ title: 'DELETE CARD', warning: true, onPress: deleteCard }]}
        cancelText="Not now"
        description="Are you sure you want to delete this payment method?"
        isOpen={isAsking}
        onDismiss={() => setIsAsking(false)}
        title="Delete payment method"
      />
    </ModalControl>
  );
}

const { palette, typography } = theme;

/**
 * `delete` is positioned absolutely, so the button doesn't push the title aside.
 */
const styles = StyleSheet.create({
  delete: { position: 'absolute', left: 24, top: 7 },
  column: { gap: 20, paddingBottom: 24 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 32 },
  names: { flex: 1 },
  name: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  number: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});

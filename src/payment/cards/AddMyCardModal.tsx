/*
 * Lets a customer type a card, choose its billing address and save both to the account. A press on
 * the button runs `save`, which notes whether the entries are in order and submits the form;
 * `onSubmit` then verifies the customer, sends the card and, on success, empties the fields and
 * closes the sheet. The customer can type on or close the sheet while these steps are awaited, so
 * the result is compared with what the form holds by then.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAddressBook } from '#/addresses/addressBook';
import type { BillingAddress } from '#/addresses/addressCalls';
import { SelectBillingAddressCarousel } from '#/addresses/billing/SelectBillingAddressCarousel';
import { useVerification } from '#/auth/account/useVerification';
import { useOpening } from '#/navigation/useOpening';
import { kindOfNumber } from '#/payment/processor/cardTypes';
import { Button } from '#/ui/buttons/Button';
import { CheckBox } from '#/ui/fields/CheckBox';
import { FormError } from '#/ui/fields/FormError';
import type { FormRules } from '#/ui/fields/formTypes';
import { useForm } from '#/ui/fields/useForm';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { AcceptedCards } from './AcceptedCards';
import { addCardToAccount } from './addCardToAccount';
import { BillingArea } from './BillingArea';
import { CardFields } from './CardFields';
import { BILLING_FIELD, CARD_FORM, type CardEntries, cardFieldIds, cardRules, nothingTyped } from './cardEntries';
import { atCard, headingOf, holdsStill, tellRefusal } from './newCard';
import { ProblemAlert } from './ProblemAlert';

type AddMyCardModalProps = { addModal: boolean; toggleAddModal: () => void };

type Entries = CardEntries & { billingAddress: BillingAddress | null };

const rulesFor = (hasAddresses: boolean): FormRules<Entries> => ({
  ...cardRules,
  // A rule answers with its message, or with `false` when the entry is in order. An address
  // without a postal code counts as none: with saved addresses the customer is told to select one,
  // otherwise that a valid one is required.
  billingAddress: ({ billingAddress }) =>
    !billingAddress?.postalCode &&
    (hasAddresses ? 'Please select billing address' : 'Valid Billing Address is required'),
});

/** Adds a payment card to the account. What has been typed stays until the card is added. */
export function AddMyCardModal({ addModal, toggleAddModal }: AddMyCardModalProps) {
  // Addresses that haven't been loaded count as none.
  const hasAddresses = useAddressBook(({ addresses }) => Boolean(addresses.data?.length));
  const [makeAsDefault, setMakeAsDefault] = useState(false);
  const [problem, setProblem] = useState('');
  // Set by a press on the button, not by typing. The message above the fields also needs a field
  // error that is still there, so it goes once the last one is mended.
  const [hasBeenRefused, setHasBeenRefused] = useState(false);
  const verification = useVerification(addModal);
  const form = useForm<Entries>({
    id: CARD_FORM,
    isOpen: addModal,
    fieldIds: { ...cardFieldIds, billingAddress: BILLING_FIELD },
    rules: rulesFor(hasAddresses),
    initial: { ...nothingTyped, billingAddress: null },
    async onSubmit({ billingAddress, ...card }) {
      // Verification comes before the request: if it isn't passed, nothing is sent and the entries
      // stay.
      if (!billingAddress || !(await verification.verify())) return;
      const outcome = await addCardToAccount({ ...card, billingAddress, makeAsDefault });
      // Without an outcome there is neither a refusal to tell nor an added card to clear away, so
      // the sheet stays as it is.
      if (!outcome) return;
      if (!outcome.isAdded) return tellRefusal(opening, outcome);
      // `card` is what was sent, `latestValues()` what the fields hold after the waiting. If they
      // no longer agree, the customer has begun something else, which must be neither emptied nor
      // closed.
      if (!holdsStill(form.latestValues(), card)) return;
      // Who is in the next opening by now may have begun with the name.
      form.change({ ...nothingTyped, name: opening.isThere() ? '' : card.name });
      opening.close();
    },
  });
  // Stands after `form` because it needs the number from it. `onSubmit` may still name `opening`,
  // as it runs only after both exist.
  const opening = useOpening({
    isOpen: addModal,
    onClose: close,
    onProblem: atCard(setProblem),
    subject: headingOf(form.values.number),
  });

  function save() {
    // Judged anew with each press, so a press with everything in order takes an earlier message
    // away.
    setHasBeenRefused(!form.isInOrder);
    form.submit();
  }

  /** The next card begins with the usual address. */
  function close() {
    setHasBeenRefused(false);
    // Only the address is dropped. The card's own entries and the check box keep their values for
    // the next opening.
    form.change({ billingAddress: null });
    toggleAddModal();
  }

  return (
    <ModalControl header={<SheetTitle text="Add Payment" />} isOpen={addModal} onDismiss={close}>
      <View style={styles.column}>
        <AcceptedCards areSpoken kind={kindOfNumber(form.values.number)} />
        <FormError>
          {hasBeenRefused && form.fieldErrors.length > 0 ? 'Please correct the errors below to continue' : undefined}
        </FormError>
        <CardFields expiryLabel="Exp (MM/YY)" field={form.field} isCvvHidden longestNumber={19} />
        <BillingArea {...form.field('billingAddress')}>
          <SelectBillingAddressCarousel
            currentAddress={form.values.billingAddress}
            handleCarouselSelection={(billingAddress) => form.change({ billingAddress })}
            purpose="accountCard"
          />
        </BillingArea>
        <CheckBox onChange={setMakeAsDefault} value={makeAsDefault}>
          Set as default payment method
        </CheckBox>
        <Button center large onPress={save} showSpinner={form.isBusy} variant="contained">
          Save card
        </Button>
      </View>
      <ProblemAlert onDismiss={() => setProblem('')} problem={problem} />
      {verification.sheet}
    </ModalControl>
  );
}

const styles = StyleSheet.create({ column: { gap: 20, paddingBottom: 24 } });

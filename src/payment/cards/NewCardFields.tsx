/*
 * Lays out the form for a new card from the state in `card`, keeping no form state of its own.
 * Typed values go through `form.field`, a chosen address through `form.change`, and the shipping
 * checkbox through `toggleShippingAddress`. Messages come back the same way, as a banner, a line
 * above the fields, errors at the fields or an alert.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectBillingAddressCarousel } from '#/addresses/billing/SelectBillingAddressCarousel';
import { kindOfNumber } from '#/payment/processor/cardTypes';
import { CheckBox } from '#/ui/fields/CheckBox';
import { FormError } from '#/ui/fields/FormError';
import type { Focusable } from '#/ui/fields/formTypes';
import { useFocusTarget } from '#/ui/fields/useFocusTarget';
import { AcceptedCards } from './AcceptedCards';
import { AddressSummary } from './AddressSummary';
import { BillingArea } from './BillingArea';
import { CardFields } from './CardFields';
import { ProblemAlert } from './ProblemAlert';
import type { NewCardForm } from './useNewCard';

type NewCardFieldsProps = {
  card: NewCardForm;
  /** How far the content around them stands from the edges. */
  padding: number;
  /** Begins the names of all parts. */
  testID?: string;
};

/** A payment card for the open order, and where its bills go. */
export function NewCardFields({ card, padding, testID }: NewCardFieldsProps) {
  const { form, usesShippingAddress, shippingAddress } = card;
  // Parts are joined without a separator: "checkoutScreen_paymentDetails_guest" and "CardCvvField"
  // give "checkoutScreen_paymentDetails_guestCardCvvField". With no `testID` the parts get none
  // either, rather than a name that begins with "undefined".
  const idOf = (part: string) => testID && testID + part;
  // Both the tick and an address are needed for the summary. If the order has no shipping address,
  // the checkbox is hidden and the carousel shows even when `usesShippingAddress` is true, so an
  // address can still be chosen.
  return (
    <View style={styles.column}>
      {form.message && <Banner text={form.message} />}
      <AcceptedCards kind={kindOfNumber(form.values.number)} testID={idOf('CardIcon')} />
      <FormError>{card.hasMistakes ? 'Please correct the errors below to continue' : undefined}</FormError>
      <CardFields
        field={form.field}
        testIDs={{
          name: idOf('CardNameField'),
          number: idOf('CardNumberField'),
          expiry: idOf('CardExpirationField'),
          expirySection: idOf('CardExpirationSection'),
          cvv: idOf('CardCvvField'),
          cvvSection: idOf('CardCvvSection'),
        }}
      />
      <BillingArea {...form.field('billingAddress')}>
        {shippingAddress && (
          <CheckBox
            onChange={card.toggleShippingAddress}
            testID={idOf('CardUseShippingAsBillingButton')}
            value={usesShippingAddress}
          >
            Use shipping address as billing address
          </CheckBox>
        )}
        {usesShippingAddress && shippingAddress ? (
          <AddressSummary address={shippingAddress} testID={idOf('SelectedCard')} />
        ) : (
          <SelectBillingAddressCarousel
            currentAddress={form.values.billingAddress}
            handleCarouselSelection={(billingAddress) => form.change({ billingAddress })}
            padding={padding}
            purpose="orderCard"
          />
        )}
      </BillingArea>
      <ProblemAlert onDismiss={card.dismissProblem} problem={card.problem} />
    </View>
  );
}

/** Stands far above the button that brings it about, and so comes into view by itself. */
function Banner({ text }: { text: string }) {
  // Holds the target that `useFocusTarget` hands over, so that the effect can reach it. While it
  // is null, the effect does nothing.
  const control = useRef<Focusable>(null);
  const banner = useFocusTarget((target) => {
    control.current = target;
  });
  // Runs on mount only. A new text in a banner that is already showing doesn't move the focus
  // again; a message that goes and returns does, since the banner is then mounted anew.
  useEffect(() => control.current?.focus(), []);
  return (
    <View ref={banner} style={styles.banner} tabIndex={-1}>
      <FormError>{text}</FormError>
    </View>
  );
}

/**
 * The banner takes focus only to be brought into view, so it shows no outline.
 */
const styles = StyleSheet.create({ column: { gap: 16 }, banner: { outlineWidth: 0 } });

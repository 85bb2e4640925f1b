/*
 * Draws the four entries of a payment card and converts between what is shown and what the form
 * keeps. The values live with the caller, reached through `field`: number, expiry and CVV pass a
 * `type…` function on the way in, and number and expiry a `show…` function on the way out.
 * Beginning a number also starts the preparation for protecting the card.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { prepareProtection } from '#/payment/processor/protectCard';
import { autofill } from '#/platform/autofill';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import type { FieldProps } from '#/ui/fields/formTypes';
import { TextField } from '#/ui/fields/TextField';
import { type CardEntries, cvvLengthOf, showExpiry, showNumber, typeCvv, typeExpiry, typeNumber } from './cardEntries';

type CardFieldsProps = {
  field: (name: keyof CardEntries) => FieldProps<string>;
  expiryLabel?: string;
  /**
   * Limits the number as it is kept, not as it is shown: sixteen digits in groups of four take 19
   * characters on the screen.
   */
  longestNumber?: number;
  isCvvHidden?: boolean;
  /** The card is for this order, and not for the open one. */
  placedOrderId?: string;
  testIDs?: Partial<Record<keyof CardEntries | 'expirySection' | 'cvvSection', string>>;
};

/** What is printed on a payment card, with the help of whatever the phone knows of the customer's cards. */
export function CardFields(props: CardFieldsProps) {
  const { field, expiryLabel = 'EXP (MM/YY)', longestNumber = 16, isCvvHidden, placedOrderId, testIDs = {} } = props;
  const [name, number, expiry, cvv] = [field('name'), field('number'), field('expiry'), field('cvv')];

  // Changes with the first character, not with each one, so the effect below prepares once per
  // beginning. A number kept from before prepares at mounting, and one that is emptied and begun
  // again prepares again.
  const isBegun = number.value !== '';
  // An effect event sees the latest `placedOrderId` without being a dependency, so a new id alone
  // doesn't prepare anew.
  const prepare = useEffectEvent(() => prepareProtection(placedOrderId));
  useEffect(() => {
    if (isBegun) prepare();
  }, [isBegun]);

  // In each field the spread comes first, so that the `onChange` and `value` after it win. Placed
  // last, it would bring back the raw ones and skip the conversion.
  return (
    <FieldColumn>
      <TextField
        {...name}
        {...autofill.cardholder}
        autoCapitalize="words"
        autoCorrect={false}
        label="Cardholder Name"
        testID={testIDs.name}
      />
      <TextField
        {...number}
        autoComplete="cc-number"
        keyboardType="numeric"
        label="Card Number"
        onChange={(text) => number.onChange(typeNumber(text, longestNumber))}
        testID={testIDs.number}
        value={showNumber(number.value)}
      />
      <View style={styles.pair}>
        <TextField
          {...expiry}
          autoComplete="cc-exp"
          keyboardType="numeric"
          label={expiryLabel}
          maxLength={7}
          onChange={(text) => expiry.onChange(typeExpiry(expiry.value, text))}
          sectionTestID={testIDs.expirySection}
          style={styles.expiry}
          testID={testIDs.expiry}
          value={showExpiry(expiry.value)}
        />
        <TextField
          {...cvv}
          autoComplete="cc-csc"
          keyboardType="numeric"
          label="CVV"
          maxLength={cvvLengthOf(number.value)}
          onChange={(text) => cvv.onChange(typeCvv(text))}
          sectionTestID={testIDs.cvvSection}
          secureTextEntry={isCvvHidden}
          style={styles.cvv}
          testID={testIDs.cvv}
        />
      </View>
    </FieldColumn>
  );
}

/**
 * The pair shares the width left by the gap as 5 to 4: of 343 points, 327 remain, about 182 for
 * the expiry and 145 for the CVV.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 16 },
  expiry: { flex: 5 },
  cvv: { flex: 4 },
});

/*
 * Collects the amount, names and message of a gift card and offers to add it to the cart. The
 * parent owns the values: they come in as props, pass through `useForm` and go back one field at a
 * time through `onChange`. Checking is also started from outside, by turning `isChecking` to
 * `Checking`, and the result returns through `handleOnSubmit`. The button takes a separate path,
 * telling the parent the delivery option and then asking it to add.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import type { BookModel } from '#/catalog/bookModel';
import { CheckType } from '#/product/constants';
import { shipButtonLabel } from '#/product/rules/addToCart';
import { type GiftCardValues, giftCardChecks } from '#/product/rules/giftCardChecks';
import { OnlineOption } from '#/product/sections/availability/OnlineOption';
import { FilledButton } from '#/product/sections/FilledButton';
import { SectionHeading } from '#/product/sections/SectionHeading';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

export type DigitalGiftCardFormProps = {
  product: BookModel;
  values: GiftCardValues;
  onChange: (name: keyof GiftCardValues, text: string) => void;
  /** The card goes by e-mail. */
  isEGiftCardType: boolean;
  /** The fields are checked whenever this becomes `Checking`; `handleOnSubmit` gets the outcome. */
  isChecking: CheckType;
  handleOnSubmit: (isValid: boolean) => void;
  inStock: boolean;
  /**
   * Disables the button on top of `inStock`; either one is enough to block it and to change its
   * label.
   */
  addDisabled: boolean;
  addToCartProgress: boolean;
  onSelectOption: (option: DELIVERY_OPTIONS) => void;
  addToCart: (option: DELIVERY_OPTIONS) => void;
};

/** What is to stand on a gift card, and the way to order it. */
export function DigitalGiftCardForm(props: DigitalGiftCardFormProps) {
  const { product, values, isEGiftCardType, isChecking, inStock, addDisabled } = props;
  // Spreading `FIELD_IDS` first fixes the order of the keys, since an object keeps a key's first
  // position when its value is overwritten. Then `values` replaces every id with the actual text,
  // so no id is left as a value.
  const form = useForm({
    id: FORM,
    fieldIds: FIELD_IDS,
    rules: giftCardChecks(isEGiftCardType),
    // In the order of the fields.
    values: { ...FIELD_IDS, ...values },
    // `changed` may lack some fields. Comparing with `undefined`, not testing for truthiness, lets
    // a field that was just emptied reach the parent as an empty text.
    onChange(changed) {
      for (const name of FIELDS) {
        const text = changed[name];
        if (text !== undefined) props.onChange(name, text);
      }
    },
  });

  // An effect event sees the latest form and props without being a dependency. The effect can thus
  // check current text while typing does not set off another check.
  const checkAll = useEffectEvent(() => props.handleOnSubmit(form.check()));
  // Runs when `isChecking` changes, and on the first render. To check twice, the parent must move
  // to another state in between.
  useEffect(() => {
    if (isChecking === CheckType.Checking) checkAll();
  }, [isChecking]);

  // The option is selected before the adding starts, both with the same value. No field is checked
  // here; that result reaches the parent only through `handleOnSubmit`.
  function add() {
    props.onSelectOption(DELIVERY_OPTIONS.ONLINE);
    props.addToCart(DELIVERY_OPTIONS.ONLINE);
  }

  // Three digits are enough for the highest amount, 350. In the message field,
  // `onSubmitEditing={undefined}` comes after the spread so that it overrides any handler from
  // `form.field`, and `blurAndSubmit` makes the return key close the keyboard instead of starting
  // a new line. The counter uses `length`, which counts UTF-16 units, so one emoji can take two or
  // more of the 250.
  return (
    <View style={styles.form}>
      <TextField
        {...form.field('giftCardValue')}
        autoComplete="off"
        contextMenuHidden
        helperText="Must be between $10–$350"
        keyboardType="number-pad"
        label="Card Value"
        maxLength={3}
      />
      {isEGiftCardType && (
        <>
          <TextField
            {...form.field('reciepientEmailAddress')}
            {...somebodysEmail}
            label="Gift Recipient’s Email Address"
          />
          <TextField {...form.field('confirmEmailAddress')} {...somebodysEmail} label="Confirm Email Address" />
        </>
      )}
      <TextField {...form.field('toNameMessage')} {...asTyped} autoComplete="off" label="To (Optional)" />
      <TextField {...form.field('fromNameMessage')} {...asTyped} autoComplete="name" label="From (Optional)" />
      <View>
        <TextField
          {...form.field('gcMessage')}
          {...asTyped}
          label="Gift Message (Optional)"
          maxLength={MESSAGE_LENGTH}
          multiline
          numberOfLines={10}
          onSubmitEditing={undefined}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
        />
        <Text style={styles.counter}>
          {values.gcMessage.length}/{MESSAGE_LENGTH}
        </Text>
      </View>

      <View style={styles.availability}>
        {!isEGiftCardType && <SectionHeading>Availability</SectionHeading>}
        <OnlineOption
          inStock={inStock}
          subheading={
            product.eligibleForFreeShipping ? 'Free shipping on orders over $40' : 'Not eligible for free Shipping'
          }
        />
        <FilledButton disabled={addDisabled || !inStock} onPress={add} showSpinner={props.addToCartProgress}>
          {shipButtonLabel(product.availabilityStatus, addDisabled || !inStock)}
        </FilledButton>
      </View>
    </View>
  );
}

const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const;
/** Not the customer's own address, which the phone would offer. */
const somebodysEmail = { ...asTyped, autoComplete: 'off', keyboardType: 'email-address' } as const;

const FORM = 'GIFTCARDDELIVERY';
/**
 * Serves both as the limit of the field and as the total in the counter, so the two cannot drift
 * apart.
 */
const MESSAGE_LENGTH = 250;

/**
 * The `Record` type makes the compiler demand an id for every gift card value. The order of the
 * entries matters as well: it sets the order of `FIELDS` and of the values given to `useForm`.
 */
const FIELD_IDS: Record<keyof GiftCardValues, string> = {
  giftCardValue: 'cardValue',
  reciepientEmailAddress: 'receiptEmail',
  confirmEmailAddress: 'confirmReceiptEmail',
  toNameMessage: 'to',
  fromNameMessage: 'from',
  gcMessage: 'giftMessage',
};
/**
 * `Object.keys` is typed as `string[]`, hence the cast; it holds because the object has exactly
 * these keys.
 */
const FIELDS = Object.keys(FIELD_IDS) as (keyof GiftCardValues)[];

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  form: { gap: spacing(1.5) },
  availability: { gap: spacing(1.5), marginTop: spacing(1.5) },
  counter: { ...typography.caption, color: palette.grey3, textAlign: 'right', marginTop: spacing(0.5) },
});

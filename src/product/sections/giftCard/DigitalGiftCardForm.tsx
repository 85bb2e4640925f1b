import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { useFormContext } from '#/core/holders/forms';
import { CheckType, DELIVERY_OPTIONS } from '#/product/constants';
import { shipButtonLabel } from '#/product/rules/addToCart';
import { type GiftCardValues, giftCardChecks } from '#/product/rules/giftCardChecks';
import { OnlineOption } from '#/product/sections/availability/OnlineOption';
import { FilledButton } from '#/product/sections/FilledButton';
import { SectionHeading } from '#/product/sections/SectionHeading';
import { TextField, type TextFieldProps } from '#/ui/fields/TextField';
import { Text } from '#/ui/text/Text';
import type { TextInput } from '#/ui/text/TextInput';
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
  addDisabled: boolean;
  addToCartProgress: boolean;
  onSelectOption: (option: DELIVERY_OPTIONS) => void;
  addToCart: (option: DELIVERY_OPTIONS) => void;
};

/** What is to stand on a gift card, and the way to order it. */
export function DigitalGiftCardForm(props: DigitalGiftCardFormProps) {
  const { product, values, isEGiftCardType, isChecking, inStock, addDisabled } = props;
  const { setformErrorMessagesAction, clearFormErrorMessagesAction } = useFormContext.getState();

  function check(name: keyof GiftCardValues) {
    const error = giftCardChecks[name](values, isEGiftCardType);
    if (error) setformErrorMessagesAction(FORM, FIELD_IDS[name], error);
    else clearFormErrorMessagesAction(FORM, FIELD_IDS[name]);
    return !error;
  }

  const inputs = useRef<Partial<Record<keyof GiftCardValues, TextInput | null>>>({});
  /** The first wrong field may lie far above the button: it asks for the correction itself. */
  const checkAll = useEffectEvent(() => {
    const [firstWrong] = FIELDS.filter((name) => !check(name));
    if (firstWrong) inputs.current[firstWrong]?.focus();
    props.handleOnSubmit(!firstWrong);
  });
  useEffect(() => {
    if (isChecking === CheckType.Checking) checkAll();
  }, [isChecking]);

  const field = (name: keyof GiftCardValues): TextFieldProps => ({
    autoCorrect: false,
    formFieldId: FIELD_IDS[name],
    formId: FORM,
    inputRef: (input) => {
      inputs.current[name] = input;
    },
    onChange: (text) => props.onChange(name, text),
    onEndEditing: () => check(name),
    value: values[name],
  });

  function add() {
    props.onSelectOption(DELIVERY_OPTIONS.ONLINE);
    props.addToCart(DELIVERY_OPTIONS.ONLINE);
  }

  return (
    <View style={styles.form}>
      <TextField
        {...field('giftCardValue')}
        autoCapitalize="none"
        contextMenuHidden
        helperText="Must be between $10–$350"
        keyboardType="numeric"
        label="Card Value"
        maxLength={3}
      />
      {isEGiftCardType && (
        <>
          <TextField
            {...field('reciepientEmailAddress')}
            label="Gift Recipient’s Email Address"
            submitBehavior="submit"
          />
          <TextField {...field('confirmEmailAddress')} label="Confirm Email Address" submitBehavior="submit" />
        </>
      )}
      <TextField {...field('toNameMessage')} autoCapitalize="none" label="To (Optional)" />
      <TextField {...field('fromNameMessage')} autoCapitalize="none" label="From (Optional)" />
      <View>
        <TextField
          {...field('gcMessage')}
          autoCapitalize="none"
          label="Gift Message (Optional)"
          maxLength={MESSAGE_LENGTH}
          multiline
          numberOfLines={10}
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

const FORM = 'GIFTCARDDELIVERY';
const MESSAGE_LENGTH = 250;

const FIELD_IDS: Record<keyof GiftCardValues, string> = {
  giftCardValue: 'cardValue',
  reciepientEmailAddress: 'receiptEmail',
  confirmEmailAddress: 'confirmReceiptEmail',
  toNameMessage: 'to',
  fromNameMessage: 'from',
  gcMessage: 'giftMessage',
};
const FIELDS = Object.keys(FIELD_IDS) as (keyof GiftCardValues)[];

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  form: { gap: spacing(1.5) },
  availability: { gap: spacing(1.5), marginTop: spacing(1.5) },
  counter: { ...typography.caption, color: palette.grey3, textAlign: 'right', marginTop: spacing(0.5) },
});

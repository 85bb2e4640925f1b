import { StyleSheet, View } from 'react-native';
import { EntryRow } from '#/cart/discounts/EntryRow';
import { FormError } from '#/ui/fields/FormError';
import { FormHelperText } from '#/ui/fields/FormHelperText';
import type { Form } from '#/ui/fields/useForm';
import { theme } from '#/ui/theme/theme';
import { GiftCardField, PIN_HINT, type TypedGiftCard } from './GiftCardField';

type GiftCardFormProps = {
  /** Both of its fields share one error: the gateway doesn't tell a wrong number from a wrong PIN. */
  form: Form<TypedGiftCard>;
  /** What the button says. */
  action: string;
};

/** Asks for a gift card by what is printed on it. */
export function GiftCardForm({ form, action }: GiftCardFormProps) {
  const refusal = form.fieldErrors[0]?.error;
  return (
    <View style={styles.column}>
      {refusal && <FormHelperText error>Please correct the errors below to continue</FormHelperText>}
      <GiftCardField {...form.field('number')} onlyShowErrorBorder part="number" />
      <EntryRow label={action} onPress={form.submit} showSpinner={form.isBusy}>
        <GiftCardField {...form.field('pin')} onlyShowErrorBorder part="pin" />
      </EntryRow>
      {form.message ? (
        <FormError>{form.message}</FormError>
      ) : (
        <FormHelperText error={refusal}>{refusal ?? PIN_HINT}</FormHelperText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: theme.spacing(1.5) } });

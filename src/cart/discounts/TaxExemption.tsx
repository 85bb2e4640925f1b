/*
 * Draws the tax exempt checkbox, a button that opens an explanation, and the error of a refusal. A
 * press sends the opposite of the current tick, and the tick moves only after the action reports
 * success. The error travels apart from that result, through the discounts form under the field
 * name that the action writes to.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { FormError } from '#/ui/fields/FormError';
import { useFieldError } from '#/ui/fields/fieldErrors';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { clearDiscountError, TaxExemptAction } from './discountActions';
import { TaxExemp } from './TaxExemp';

/** Takes the tax off the order of those who needn't pay any. */
export function TaxExemption() {
  const [isExempt, setIsExempt] = useState(false);
  const [isExplained, setIsExplained] = useState(false);
  const error = useFieldError(DISCOUNTS_FORM, 'taxExemption');
  const { isBusy, run } = useBusy();

  // From unticked, a press sends true. If that is refused, isExempt stays false and the error
  // appears below the row. Both uses of isExempt come from the render that was pressed, so the
  // value sent and the value set agree although a request lies between them.
  const toggle = () =>
    run(async () => {
      // Cleared before the request, so that an old refusal doesn't stand beside the spinner or
      // outlast a success.
      clearDiscountError('taxExemption');
      if (await TaxExemptAction(!isExempt)) setIsExempt(!isExempt);
    });

  return (
    <View>
      <View style={styles.row}>
        <RadioButton
          accessibilityLabel={isExempt ? 'Tax exempt checked' : 'Tax exempt not checked'}
          checkboxStyle
          disabled={isBusy}
          onPress={toggle}
          selected={isExempt}
          showSpinner={isBusy}
          style={styles.choice}
          testID="cartScreen_addOtherDiscountCheckbox"
        >
          <Text style={styles.text} testID="cartScreen_addOtherDiscountTaxExemptText">
            Tax exempt
          </Text>
        </RadioButton>
        <Touchable
          accessibilityHint="The Exemption Details"
          accessibilityLabel="About tax exemption"
          hitSlop={8}
          onPress={() => setIsExplained(true)}
          testID="cartScreen_addOtherDiscountTaxExemptButton"
        >
          <Icon source={icons.actionInfo} />
        </Touchable>
      </View>
      <FormError>{error}</FormError>
      <TaxExemp isOpen={isExplained} onDismiss={() => setIsExplained(false)} />
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  choice: { flex: 1 },
  text: { ...typography.body1, lineHeight: 24, color: palette.grey1 },
});

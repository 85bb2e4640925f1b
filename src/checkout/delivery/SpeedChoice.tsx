/*
 * Offers one parcel's delivery options as radio buttons, cheapest first, and sends the customer's
 * pick as soon as it is pressed. The selected button follows the group's selectedShippingMethod
 * and not the press, so it moves only when the component is given a group with the new method.
 */
import { StyleSheet, View } from 'react-native';
import type { DeliveryOption } from '#/cart/delivery/deliveryOptions';
import { cheapestFirst, speedTitleOf } from '#/cart/delivery/parcels';
import type { ShippingGroup } from '#/cart/order/cartData';
import { problemOf } from '#/core/change';
import { showError } from '#/navigation/showError';
import { useBusy } from '#/ui/buttons/useBusy';
import { RadioButton } from '#/ui/fields/RadioButton';
import { MarkupText } from '#/ui/text/MarkupText';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { chooseSpeed } from '../deliveryOperations';

const TEST_ID = 'checkoutScreen_changeDeliveryOptionList';

/** How fast a parcel travels. */
export function SpeedChoice({ group, options = [] }: { group: ShippingGroup; options?: DeliveryOption[] }) {
  const { busyWith, isBusy, run } = useBusy();
  // Comes after useBusy, since hooks must run on every render. Options that are missing default to
  // an empty list, so both cases render nothing.
  if (options.length === 0) return null;

  // The method id given to run as its second argument is what busyWith is compared with below: the
  // spinner sits on the pressed button, while isBusy disables them all.
  const choose = ({ shippingMethodId }: DeliveryOption) =>
    run(async () => {
      const choice = { shippingMethodId, shippingGroupId: group.id };
      const problem = problemOf(
        await chooseSpeed(choice),
        'The shipping speed could not be changed. Please try again.',
      );
      // A failed choice has nothing to roll back here, because the pressed button was never marked
      // as selected locally. The customer made this choice, so the problem is shown and not just
      // logged.
      if (problem) showError('cart', { body: problem });
    }, shippingMethodId);

  return (
    <View style={styles.column}>
      <Text style={styles.title} testID={`${TEST_ID}_chooseShippingSpeedText`}>
        Choose Shipping Speed
      </Text>
      {cheapestFirst(options).map((option) => (
        <RadioButton
          disabled={isBusy}
          key={option.shippingMethodId}
          onPress={() => choose(option)}
          selected={option.shippingMethodId === group.selectedShippingMethod}
          showSpinner={busyWith === option.shippingMethodId}
        >
          <Text style={styles.name} testID={`${TEST_ID}_shippingMethodOptionTitle_${testIdOf(option.displayName)}`}>
            {speedTitleOf(option)}
          </Text>
          <MarkupText
            markup={option.deliveryPromise}
            style={styles.promise}
            testID={`${TEST_ID}_chooseShippingSpeedDescription_${testIdOf(option.displayName)}`}
          />
        </RadioButton>
      ))}
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 16 },
  title: { ...typography.subTitle2, color: palette.grey1 },
  name: { ...typography.body1, lineHeight: 24, color: palette.grey1 },
  promise: { color: palette.grey3 },
});

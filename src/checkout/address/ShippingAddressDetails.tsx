/*
 * Sums up the shipping address once its step is done, with a button to edit it. The address comes
 * from the parent, while the way back into the step comes from the checkout visit and the warning
 * from the cart. Nothing is changed here except through that button, which opens the shipping step
 * again.
 */
import { StyleSheet, View } from 'react-native';
import { AddressLine } from '#/addresses/AddressLine';
import { spellAddress } from '#/addresses/address';
import type { SavedAddress } from '#/addresses/addressCalls';
import { useCartContext } from '#/cart/CartContext';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { DoneHeading } from '../DoneHeading';
import { CheckoutStep } from '../steps';
import { useVisitState } from '../visit/checkoutVisit';

const TEST_ID = 'checkoutScreen_shippingAddressSection';

/** Where the order goes, and the way to change that. */
export function ShippingAddressDetails({ address }: { address: SavedAddress }) {
  const open = useVisitState((visit) => visit.open);
  // This belongs to the cart and isn't worked out from the address prop. Entering or changing an
  // address sets it, and only after the order has been sent there successfully.
  const isDoubtful = useCartContext(({ undeliverableFlag }) => undeliverableFlag);
  // The postal code isn't taken from here: AddressLine gets it separately as its end, with a test
  // ID of its own.
  const { name, street, city } = spellAddress(address);
  return (
    <View style={styles.column}>
      <DoneHeading
        editLabel="Edit shipping address"
        editTestID={`${TEST_ID}_editButton`}
        iconTestID={`${TEST_ID}_stepCircleIcon`}
        onEdit={() => open(CheckoutStep.SHIPPING_ADDRESS)}
        title="Shipping Address"
        titleTestID={`${TEST_ID}_shippingAddressHeader`}
      />
      <View style={styles.lines}>
        <Text style={styles.line} testID={`${TEST_ID}_nameText`}>
          {name}
        </Text>
        <Text style={styles.line} testID={`${TEST_ID}_addressText`}>
          {street}
        </Text>
        <AddressLine
          end={address.postalCode}
          endTestID={`${TEST_ID}_postalCodeText`}
          style={styles.line}
          testID={`${TEST_ID}_cityStateText`}
        >
          {city}
        </AddressLine>
      </View>
      {isDoubtful && (
        <View style={styles.warning}>
          <Icon source={icons.warn} size={20} />
          <Text style={styles.warningText}>Using an unrecognized address may result in delivery delays</Text>
        </View>
      )}
    </View>
  );
}

const { palette, typography } = theme;

/**
 * The margin of 40 gives the address lines and the warning the same left edge. The flex on the
 * warning's text makes it wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  column: { gap: 8 },
  lines: { marginLeft: 40 },
  line: { ...typography.body2, lineHeight: 21, color: palette.grey2 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 40 },
  warningText: { ...typography.body2, flex: 1, fontStyle: 'italic', color: palette.supportingError },
});

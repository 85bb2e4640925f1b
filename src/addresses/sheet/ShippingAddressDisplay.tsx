/*
 * Writes an address as up to two lines, street and city, and leaves out a line that is empty.
 * Without an address it draws an empty view.
 */
import { StyleSheet, View } from 'react-native';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { AddressLine } from '../AddressLine';
import { spellAddress } from '../address';
import type { AddressRecord } from '../addressCalls';

const idOf = (text?: string) => `shippingAddressDisplayLine_text_${testIdOf(text)}`;

/** Where something goes. */
export function ShippingAddressDisplay({ shippingAddress = {} }: { shippingAddress?: AddressRecord }) {
  const { address2, postalCode } = shippingAddress;
  const { street, city } = spellAddress(shippingAddress);
  // Spelled again without the ends, so that a line's test id names only its first part: "12 Garden
  // Street" for a line that reads "12 Garden Street, Apt 3B". The end has its own id.
  const beginnings = spellAddress({ ...shippingAddress, address2: '', postalCode: '' });
  const lines = [
    { line: street, beginning: beginnings.street, end: address2 },
    { line: city, beginning: beginnings.city, end: postalCode },
  ];
  return (
    <View accessible={false}>
      {lines.map(
        ({ line, beginning, end }) =>
          line !== '' && (
            <AddressLine end={end} endTestID={idOf(end)} key={line} style={styles.line} testID={idOf(beginning)}>
              {line}
            </AddressLine>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ line: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 } });

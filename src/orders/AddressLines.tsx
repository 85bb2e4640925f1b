/*
 * Renders an address as a column of text rows, one row for each part that spellAddress returns, in
 * that order.
 */
import { StyleSheet, View } from 'react-native';
import { spellAddress } from '#/addresses/address';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { OrderAddress } from './placedOrderReply';

type AddressLinesProps = { address: OrderAddress; phone?: string };

/** An address as it stands on a parcel. */
export function AddressLines({ address, phone }: AddressLinesProps) {
  // The phone comes last, and empty parts are dropped, so an address without a phone leaves no
  // blank row.
  const lines = [...Object.values(spellAddress(address)), phone].filter(Boolean);
  return (
    <View>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 },
});

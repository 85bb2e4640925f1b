import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { OrderAddress } from './placedOrderReply';

type AddressLinesProps = { address: OrderAddress; phone?: string };

/** An address as it stands on a parcel. */
export function AddressLines({ address, phone }: AddressLinesProps) {
  const { firstName, lastName, address1, address2, city, state, postalCode } = address;
  const lines = [
    [firstName, lastName].filter(Boolean).join(' '),
    [address1, address2].filter(Boolean).join(', '),
    [city, [state, postalCode].filter(Boolean).join(' ')].filter(Boolean).join(', '),
    phone,
  ].filter(Boolean);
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

import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { spellAddress } from '../address';
import type { AddressRecord } from '../addressCalls';

/** Where something goes. */
export function ShippingAddressDisplay({ shippingAddress = {} }: { shippingAddress?: AddressRecord }) {
  const { street, city } = spellAddress(shippingAddress);
  return (
    <View accessible={false}>
      {[street, city].filter(Boolean).map((text) => (
        <Text key={text} style={styles.line} testID={`shippingAddressDisplayLine_text_${testIdOf(text)}`}>
          {text}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 } });

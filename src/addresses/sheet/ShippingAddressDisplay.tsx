import { StyleSheet, View } from 'react-native';
import type { AddressRecord } from '#/cart/order/orderReply';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

export const ShippingAddressDisplayLine = ({ text }: { text: string }) => (
  <Text style={styles.line} testID={`shippingAddressDisplayLine_text_${testIdOf(text)}`}>
    {text}
  </Text>
);

/** Where something goes, as on an envelope. */
export const ShippingAddressDisplay = ({ shippingAddress }: { shippingAddress?: AddressRecord }) =>
  shippingAddress && (
    <View accessible={false}>
      {linesOf(shippingAddress).map((text) => (
        <ShippingAddressDisplayLine key={text} text={text} />
      ))}
    </View>
  );

function linesOf({ address1 = '', address2 = '', city = '', state = '', postalCode = '' }: AddressRecord) {
  return [address1, address2, `${city}, ${state}`.trimStart(), postalCode].filter(Boolean);
}

const styles = StyleSheet.create({ line: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 } });

import { StyleSheet, View } from 'react-native';
import { AddressLine } from '#/addresses/AddressLine';
import { spellAddress } from '#/addresses/address';
import type { BillingAddress } from '#/addresses/addressCalls';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type AddressSummaryProps = {
  address: BillingAddress;
  /** Begins the name of each line. */
  testID?: string;
};

/** The address of the order, where it is the billing address too. */
export function AddressSummary({ address, testID }: AddressSummaryProps) {
  const { name, street, city } = spellAddress(address);
  const idOf = (part: string) => testID && testID + part;
  return (
    <View style={styles.lines}>
      <Text style={styles.line} testID={idOf('Name')}>
        {name}
      </Text>
      <Text style={styles.line} testID={idOf('Address')}>
        {street}
      </Text>
      <AddressLine end={address.postalCode} endTestID={idOf('Zip')} style={styles.line} testID={idOf('CityState')}>
        {city}
      </AddressLine>
    </View>
  );
}

const styles = StyleSheet.create({
  // Under the words of the check box.
  lines: { marginTop: -8, marginLeft: 32 },
  line: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 },
});

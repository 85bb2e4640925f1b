/*
 * Shows the customer's address book as selectable boxes and hands the pressed address to
 * `onChoose`. It keeps no choice of its own: the caller owns `chosen` and has to pass the new one
 * back before another box is marked as selected.
 */
import { StyleSheet, View } from 'react-native';
import type { SavedAddress } from '#/addresses/addressCalls';
import { AddressBox } from '#/addresses/tiles/AddressBox';
import { Scroll } from '#/addresses/tiles/Scroll';
import { tileWidthIn } from '#/addresses/tiles/tiles';
import { loadAddresses, useSavedAddresses } from '#/addresses/useSavedAddresses';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { Text } from '#/ui/text/Text';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

type SavedAddressesProps = { chosen: SavedAddress | null; onChoose: (address: SavedAddress) => void };

/** Of the sheet's body. */
const PADDING = 24;

/** The customer's address book, to choose from. */
export function SavedAddresses({ chosen, onChoose }: SavedAddressesProps) {
  const addresses = useSavedAddresses();
  // A lone address fills the body, several share it by `tileWidthIn`. At a width of 390 a single
  // box gets 390 - 2 * 24 = 342.
  const { width } = useResponsiveDimensions();

  // An empty book hides the section with its title. Data that isn't there yet is no empty list, so
  // it passes on to `UntilLoaded` and its retry.
  if (addresses?.length === 0) return null;
  return (
    <View style={styles.column}>
      <Text headingLevel={3} style={styles.title}>
        Or use a saved shipping address
      </Text>
      <UntilLoaded data={addresses} isSection onRetry={loadAddresses} title="Your addresses couldn't be loaded." />
      <Scroll padding={PADDING}>
        {addresses?.map((address) => {
          // Compared by id, so a freshly loaded copy of the chosen address still counts as
          // selected.
          const isSelected = address.atgAddressId === chosen?.atgAddressId;
          return (
            <AddressBox
              address={address}
              isSelected={isSelected}
              key={address.atgAddressId}
              onPress={() => onChoose(address)}
              selectText={isSelected ? 'Selected' : 'Select'}
              style={{ width: addresses.length > 1 ? tileWidthIn(width) : width - 2 * PADDING }}
            />
          );
        })}
      </Scroll>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  title: { ...theme.typography.subTitle1, color: theme.palette.grey1 },
});

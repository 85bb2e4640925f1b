/*
 * Draws one store as a row of two equally wide columns: a touchable with name, distance and
 * address on the left, with the link under it, and the children on the right. The distance is
 * worked out from the customer's location in the surrounding search, so an entry must be rendered
 * under that search's provider, or it throws.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { distanceText } from '#/stores/distance';
import type { StoreDetails } from '#/stores/storeDetails';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { useStoresSearchContext } from './StoresSearchContext';

type StoreEntryProps = PropsWithChildren<{
  store: StoreDetails;
  /** Shows the store on the map. */
  onPress: () => void;
  /** Stands below the address. */
  link: React.ReactNode;
  /** Names the parts of the place. */
  partTestID?: (part: Part, text: string) => string;
}>;

type Part = 'name' | 'distance' | 'address' | 'cityState';

/**
 * Only the name is renamed, to storeName; the other parts go in as they are, so a distance begins
 * with storeResults_distance_.
 */
const usualTestID = (part: Part, text: string) =>
  `storeResults_${part === 'name' ? 'storeName' : part}_${testIdOf(text)}`;

/** A store in a list: its name, where it is, and beside that what can be done there. */
export function StoreEntry({ store, onPress, link, partTestID = usualTestID, children }: StoreEntryProps) {
  // Selecting the location alone keeps an entry from rendering again each time the search finds
  // other stores.
  const userLocation = useStoresSearchContext((search) => search.userLocation);
  const distance = distanceText(store, userLocation);
  // Address and city also go into test IDs, which need a string, so they fall back to empty text.
  // State and zip are only rendered, where undefined shows nothing.
  const { name, address = '', city = '', state, zip } = store;
  return (
    <View style={styles.entry}>
      <View style={styles.column}>
        <Touchable onPress={onPress} style={styles.place}>
          <Text accessibilityLabel={`Show ${name} on the map`} style={styles.name} testID={partTestID('name', name)}>
            {name}
          </Text>
          {distance !== '' && (
            <Text style={styles.distance} testID={partTestID('distance', distance)}>
              {distance}
            </Text>
          )}
          <Text style={styles.text} testID={partTestID('address', address)}>
            {address}
          </Text>
          <Text style={styles.text} testID={partTestID('cityState', city)}>
            {city}, {state} {zip}
          </Text>
        </Touchable>
        {link}
      </View>
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    gap: spacing(2),
    paddingVertical: spacing(2),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.grey5,
  },
  column: { flex: 1, alignItems: 'flex-start', gap: spacing(1) },
  place: { gap: spacing(0.25) },
  name: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  distance: { ...typography.body2, lineHeight: 20, color: palette.primaryGreen },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});

/*
 * Chooses by the state of the latest search what fills the list's place: a failure with a retry, a
 * message that no store is near, or grey blocks. State and retry come from the same search, so a
 * retry that changes the state also changes what is shown here.
 */
import { Image, StyleSheet, View } from 'react-native';
import { imageAssets } from '#/ui/assets/imageAssets';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useStoresSearchContext } from './StoresSearchContext';

/** Stands in place of the list while there is none. */
export function StoreListState() {
  // Undefined as long as the search holds no result, which ends in the placeholder below.
  const status = useStoresSearchContext(({ found }) => found?.status);
  const searchAgain = useStoresSearchContext((search) => search.searchAgain);
  // The caller lists stores only after a loaded search, so a failure shows here even when the
  // customer has a favorite store.
  if (status === 'failed') {
    return <LoadFailure isSection onRetry={searchAgain} title="The stores couldn't be loaded." />;
  }
  // Reached only when the search found no stores and there is no favorite store either; with one
  // of them the caller renders the list.
  if (status === 'loaded') return <NoStores />;
  return (
    <Placeholder style={styles.list}>
      <PlaceholderBlock height={24} width={141} />
      {[1, 2, 3, 4].map((number) => (
        <View key={number} style={styles.row}>
          <View style={styles.column}>
            <PlaceholderBlock height={18} width="90%" />
            <PlaceholderBlock height={16} width="70%" />
            <PlaceholderBlock height={36} width="85%" />
          </View>
          <PlaceholderBlock height={36} style={styles.action} width="45%" />
        </View>
      ))}
    </Placeholder>
  );
}

/** Fits into the list as far as it shows at first. */
const NoStores = () => (
  <View style={[styles.row, styles.noStores]}>
    <Image source={imageAssets.emptyStoreList} style={styles.picture} testID="cafeVenueScreen_findNearbyStores_image" />
    <View style={[styles.column, styles.words]}>
      <Text style={styles.title} testID="cafeVenueScreen_findNearbyStoresText">
        No Stores Nearby
      </Text>
      <Text style={styles.text} testID="cafeVenueScreen_findNearbyStoresDescription">
        Unfortunately there is no store nearby. We’re happy to ship your order to your door!
      </Text>
    </View>
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * The placeholder has a fixed number of rows, so whatever doesn't fit into the room is cut off.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing(2), paddingTop: spacing(1), gap: spacing(3), overflow: 'hidden' },
  row: { flexDirection: 'row', gap: spacing(2) },
  column: { flex: 1, gap: spacing(1) },
  action: { marginTop: spacing(3) },
  noStores: { paddingHorizontal: spacing(2) },
  picture: { width: 148, height: 148 },
  words: { justifyContent: 'center' },
  title: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});

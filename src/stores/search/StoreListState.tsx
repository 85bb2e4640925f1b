import { StyleSheet, View } from 'react-native';
import { RequestStatus } from '#/core/store/requestStatus';
import { imageAssets } from '#/ui/assets/imageAssets';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { theme } from '#/ui/theme/theme';
import { useStoresSearchContext } from './StoresSearchContext';

/** Stands in place of the list while there is none. */
export function StoreListState() {
  const status = useStoresSearchContext((search) => search.status);
  const searchAgain = useStoresSearchContext((search) => search.searchAgain);
  if (status === RequestStatus.FAILED) {
    return <LoadFailure isSection onRetry={searchAgain} title="The stores couldn't be loaded." />;
  }
  if (status === RequestStatus.SUCCESS) return <NoStores />;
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

export const NoStores = () => (
  <NothingToShow
    description="Unfortunately there is no store nearby. We’re happy to ship your order to your door!"
    picture={imageAssets.emptyStoreList}
    style={styles.noStores}
    testID="noStores"
    title="No Stores Nearby"
  />
);

const { spacing } = theme;

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing(2), paddingTop: spacing(1), gap: spacing(3), overflow: 'hidden' },
  row: { flexDirection: 'row', gap: spacing(2) },
  column: { flex: 1, gap: spacing(1) },
  action: { marginTop: spacing(3) },
  noStores: { paddingHorizontal: spacing(4) },
});

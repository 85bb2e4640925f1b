import { StyleSheet, View } from 'react-native';
import { NoStores } from '#/stores/NoStores';
import { StoreListItem } from '#/stores/StoreListItem';
import { StoreSearchField } from '#/stores/StoreSearchField';
import type { StoreDetails } from '#/stores/storeDetails';
import { useStoreSearch } from '#/stores/useStoreSearch';
import { useSheetTop } from '#/ui/overlays/useSheetTop';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { theme } from '#/ui/theme/theme';

type RopisStoreLocatorProps = { ean: string; setRopisStore: (store: StoreDetails) => void };

/** The stores to choose from, within the sheet. */
export function RopisStoreLocator({ ean, setRopisStore }: RopisStoreLocatorProps) {
  const { stores, isSearching, hasFailed, searchFor, searchAgain } = useStoreSearch();
  useSheetTop();
  return (
    <View style={styles.page}>
      <StoreSearchField onSearch={searchFor} />
      <LoadingIndicator isLoading={isSearching} />
      {hasFailed && <LoadFailure onRetry={searchAgain} title="The stores couldn't be loaded." />}
      {stores?.length === 0 && <NoStores />}
      {stores?.map((store) => (
        <View key={store.id} style={styles.row}>
          <StoreListItem ean={ean} onPressViewStore={setRopisStore} storeItem={store} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: theme.spacing(1) },
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.palette.grey4 },
});

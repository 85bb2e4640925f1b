import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { pop } from '#/navigation/service';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { Divider } from './Divider';
import { NoStores } from './NoStores';
import { StoreListItem } from './StoreListItem';
import { StoreSearchField } from './StoreSearchField';
import type { StoreDetails } from './storeDetails';
import { useStoreSearch } from './useStoreSearch';

type SelectStoreParams = { ean: string; changeStoreCallback(store: StoreDetails): void };

/** Lets the customer choose the store to fetch a product from, among those that have it. */
export function SelectStore() {
  const { ean, changeStoreCallback } = useRoute<RouteProp<{ store: SelectStoreParams }>>().params;
  const { stores, isSearching, hasFailed, searchFor, searchAgain } = useStoreSearch();
  const { width } = useResponsiveDimensions();

  function select(store: StoreDetails) {
    changeStoreCallback(store);
    pop();
  }

  return (
    <ScreenContainer bottom>
      <View style={[styles.search, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
        <StoreSearchField onSearch={searchFor} />
      </View>
      <LoadingIndicator isLoading={isSearching} />
      {hasFailed && <LoadFailure onRetry={searchAgain} title="The stores couldn't be loaded." />}
      {stores && (
        <FlashList
          contentContainerStyle={{ paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}
          data={stores}
          ItemSeparatorComponent={Divider}
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ id }) => id}
          ListEmptyComponent={NoStores}
          renderItem={({ item }) => <StoreListItem ean={ean} onPressViewStore={select} storeItem={item} />}
        />
      )}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  search: { paddingVertical: theme.spacing(2) },
});

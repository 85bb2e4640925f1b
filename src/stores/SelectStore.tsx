import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import type { AvailabilityStatus } from '#/catalog/availability';
import { Routes } from '#/navigation/routes';
import { pop } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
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

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__SELECT_STORE]: {
      ean: string;
      changeStoreCallback(store: StoreDetails): void;
      isForPdp?: boolean;
      availabilityStatus?: AvailabilityStatus;
      productName?: string;
    };
  }
}

/** Lets the customer choose the store to fetch a product from, among those that have it. */
export function SelectStore() {
  const { ean, changeStoreCallback } = useParams(Routes.PDP__SELECT_STORE);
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

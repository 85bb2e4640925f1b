import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop } from '#/shell/navigation/service';
import { TextField } from '#/ui/fields/TextField';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { EmptyListPlaceholder } from '#/ui/sections/EmptyListPlaceholder';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { StoreListItem } from './StoreListItem';
import type { StoreDetails } from './storeDetails';
import { useStoreSearch } from './useStoreSearch';

type SelectStoreParams = { ean: string; changeStoreCallback(store: StoreDetails): void };

/** Lets the customer choose the store to fetch a product from, among those that have it. */
export function SelectStore() {
  const { ean, changeStoreCallback } = useRoute<RouteProp<{ store: SelectStoreParams }>>().params;
  const { stores, searchFor } = useStoreSearch();
  const [text, setText] = useState('');
  const { width } = useResponsiveDimensions();

  function select(store: StoreDetails) {
    changeStoreCallback(store);
    pop();
  }

  return (
    <ScreenContainer bottom>
      <View style={[styles.search, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
        <TextField
          autoCorrect={false}
          label="City, State, Zip or Store Name"
          onChange={setText}
          onSubmitEditing={() => text.trim() && searchFor(text.trim())}
          returnKeyType="search"
          testID="selectStore_searchField"
          value={text}
        />
      </View>
      <LoadingIndicator isLoading={stores === null} />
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

const Divider = () => <View style={styles.divider} />;

const NoStores = () => (
  <EmptyListPlaceholder
    description="Unfortunately there is no store nearby. We’re happy to ship your order to your door!"
    title="No Stores Nearby"
  />
);

const styles = StyleSheet.create({
  search: { paddingVertical: theme.spacing(2) },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: theme.palette.grey4 },
});

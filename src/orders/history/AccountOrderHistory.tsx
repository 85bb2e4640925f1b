/*
 * Shows the order history that the `useOrder` store holds and lets the customer narrow it to one
 * order. The screen loads the list when it opens; a submitted search goes to the store, whose
 * search result the list then reads in place of the full history. Only the typed text and the fact
 * that nothing was found are kept here. When new orders arrive, a search that had found nothing is
 * repeated.
 */
import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { crashReporter } from '#/platform/crashReporter';
import { useKeyboardHeight } from '#/platform/keyboardHeight';
import { SearchInput } from '#/search/SearchInput';
import { CancelSearchButton } from '#/stores/search/CancelSearchButton';
import { imageAssets } from '#/ui/assets/imageAssets';
import { ListCell } from '#/ui/lists/ListCell';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { EmptyListPlaceholder } from '#/ui/sections/EmptyListPlaceholder';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useOrder } from '../OrderContext';
import { OrderHistoryItem } from './OrderHistoryItem';
import { OrdersPlaceholder } from './OrdersPlaceholder';
import { reloadHistory } from './reloadHistory';

const openOrder = (orderId: string) => navigate(Routes.ACCOUNT_ORDER_DETAILS, { orderId });
const loadHistory = () => useOrder.getState().getUserOrderHistory(true);

/** The customer's orders of the last year and a half, and a search for one of them by its number. */
export function AccountOrderHistory() {
  const [searchText, setSearchText] = useState('');
  // Counts only while there are orders to search. With none loaded, `Orders` shows its own
  // failure, placeholder or empty text instead.
  const [isNotFound, setIsNotFound] = useState(false);
  const isTyping = useKeyboardHeight() !== null;
  const { data: orders } = useOrder(({ orderHistory }) => orderHistory);

  useEffect(() => crashReporter.event('AccountOrderHistory_VIEWED', {}), []);
  // On a return, `reloadHistory` puts the searched order back into the store and searches for it
  // again after the load. The plain load does neither.
  useUpToDate((isReturn) => (isReturn ? reloadHistory() : loadHistory()));

  const search = () => setIsNotFound(!useOrder.getState().searchOrderHistory(searchText));
  // As an effect event this reads the current `isNotFound` and `searchText` without being run by
  // them. Were they dependencies of the effect below, each keystroke after a failed search would
  // search again.
  const searchAgain = useEffectEvent(() => {
    if (isNotFound) search();
  });
  // What the customer looked for may have come only now.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load may bring it
  useEffect(() => searchAgain(), [orders]);

  // Runs too when the last character is deleted, so an emptied field brings the full list back
  // without a submit.
  const resetSearch = () => {
    setSearchText('');
    setIsNotFound(false);
    // The found order would otherwise stay on screen, since a search result that isn't empty takes
    // precedence in `Orders`.
    useOrder.getState().setSearchedOrderHistory([]);
  };
  const cancelSearch = () => {
    resetSearch();
    Keyboard.dismiss();
  };

  return (
    <ScreenContainer bottom>
      <View style={styles.top}>
        <Text accessibilityRole="header" style={styles.heading}>
          Order History
        </Text>
        <View style={styles.search}>
          <SearchInput
            noScanner
            onChange={(text) => (text ? setSearchText(text) : resetSearch())}
            onReset={resetSearch}
            onSubmit={search}
            placeholder="Search by order number"
            style={styles.field}
            value={searchText}
          />
          {isTyping && <CancelSearchButton cancelPressed={cancelSearch} />}
        </View>
      </View>
      {isNotFound && orders?.length ? (
        <NothingToShow
          description="Please try another search."
          picture={imageAssets.search}
          pictureSize={200}
          style={styles.nothing}
          title="Sorry, we didn’t find any orders."
        />
      ) : (
        <Orders />
      )}
    </ScreenContainer>
  );
}

/**
 * An empty search result counts as no search, so the full history shows.
 */
function Orders() {
  const orders = useOrder(({ searchedOrderHistory, orderHistory }) =>
    searchedOrderHistory.length > 0 ? searchedOrderHistory : orderHistory.data,
  );

  // Null means a failed load and offers a retry, while undefined means that nothing has come yet.
  // This check has to come first, as `!orders` holds for both. An empty array passes both checks
  // and gets the list's own empty text.
  if (orders === null) return <LoadFailure onRetry={loadHistory} title="Your orders couldn't be loaded." />;
  if (!orders) return <OrdersPlaceholder />;
  return (
    <FlashList
      CellRendererComponent={ListCell}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={
        <EmptyListPlaceholder
          description="What you order will be listed here."
          style={styles.nothing}
          title="You haven't ordered anything lately."
        />
      }
      contentContainerStyle={styles.list}
      data={orders}
      keyExtractor={({ orderNumber }) => orderNumber}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => <OrderHistoryItem onPress={openOrder} orderHistory={item} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const { palette, typography } = theme;

const styles = StyleSheet.create({
  top: { gap: 16, padding: 16 },
  heading: { ...typography.heading2, color: palette.grey1 },
  search: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  list: { paddingHorizontal: 16, paddingBottom: 24 },
  gap: { height: 16 },
  nothing: { paddingTop: 32, paddingHorizontal: 16 },
});

/*
 * Draws ids as a scrolling list and leaves each row to `renderRow`, so it knows nothing of the
 * records behind them. The remaining props, `onEndReached` among them, pass straight to the
 * FlatList. Keys join the id with its position, so an id found at places 0 and 3 gets two
 * different keys.
 */
import type { ReactElement } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useBusy } from '#/ui/buttons/useBusy';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { RefreshControl } from '#/ui/screens/RefreshControl';
import { theme } from '#/ui/theme/theme';
import type { Id } from '../records/ids';

export type ResultsListProps = {
  fetching: boolean;
  /** Pulling down calls it. */
  onRefresh: () => unknown;
  onEndReached: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

type Rows = { ids: readonly Id[]; renderRow: (id: Id) => ReactElement };

/** What a search has found, one below the other. The same may be found twice. */
export function ResultsList({ ids, renderRow, fetching, onRefresh, ...list }: ResultsListProps & Rows) {
  // Busy only for a refresh by pulling down. The footer hides its indicator during that time, so
  // that two do not turn at once.
  const { isBusy: isRefreshing, run } = useBusy();
  return (
    <FlatList
      {...list}
      contentContainerStyle={[styles.content, list.contentContainerStyle]}
      data={ids}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(id, position) => `${id} ${position}`}
      ListFooterComponent={<LoadingIndicator isLoading={fetching && !isRefreshing} />}
      refreshControl={<RefreshControl onRefresh={() => void run(async () => onRefresh())} refreshing={isRefreshing} />}
      renderItem={({ item }) => renderRow(item)}
    />
  );
}

const styles = StyleSheet.create({ content: { gap: theme.spacing(2) } });

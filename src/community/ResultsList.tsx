/*
 * Lays out search results of any kind: the caller gives the ids and draws each row. Position is
 * part of each key, so an id found twice, at places 0 and 3, still gets two different keys.
 */
import type { ReactElement } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { RefreshControl } from '#/ui/screens/RefreshControl';
import { theme } from '#/ui/theme/theme';
import type { Id } from './records/ids';

/**
 * What isn't named in the component's parameters goes on to the `FlatList` as it is.
 */
export type ResultsListProps = {
  fetching: boolean;
  /** Pulling down calls it. */
  onRefresh: () => void;
  onEndReached: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * Kept apart from the exported props, so a wrapper can take those from its caller and supply the
 * rows itself.
 */
type Rows = { ids: readonly Id[]; renderRow: (id: Id) => ReactElement };

/** What a search has found, one below the other. The same may be found twice. */
export const ResultsList = ({ ids, renderRow, fetching, onRefresh, ...list }: ResultsListProps & Rows) => (
  <FlatList
    {...list}
    contentContainerStyle={[styles.content, list.contentContainerStyle]}
    data={ids}
    keyExtractor={(id, position) => `${id} ${position}`}
    ListFooterComponent={<LoadingIndicator isLoading={fetching} />}
    refreshControl={<RefreshControl onRefresh={onRefresh} refreshing={false} />}
    renderItem={({ item }) => renderRow(item)}
  />
);

/**
 * Comes first in the style array, so a caller's `contentContainerStyle` can override the gap.
 */
const styles = StyleSheet.create({ content: { gap: theme.spacing(2) } });

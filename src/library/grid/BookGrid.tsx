import { type ComponentType, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { asEan } from '#/ui/book/bookAddresses';
import { ColumnList } from '#/ui/lists/ColumnList';
import { ListCell } from '#/ui/lists/ListCell';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { RefreshControl } from '#/ui/screens/RefreshControl';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import type { BookListSort } from '../filter/choices';
import { columnsOf } from './columns';
import { type BookAction, GridItem } from './GridItem';
import { inOrder } from './inOrder';
import { ListItem } from './ListItem';
import type { Removal } from './RemoveBadge';
import { useBooks } from './useBooks';

type BookGridProps = {
  eans: readonly string[];
  sortBy?: BookListSort;
  /** Covers side by side; otherwise rows with titles. */
  isGrid: boolean;
  /** More of them are on their way. */
  fetching?: boolean;
  onRefresh?: () => void;
  onEndReached?: () => void;
  /** Stands above the books. It is told while nothing is known of them yet. */
  renderHeader?: (isBusy: boolean) => ReactElement;
  /** Stands in the place of the books when there are none. */
  emptyState?: ReactElement;
  /** Stands below each cover. */
  ActionComponent?: ComponentType<BookAction>;
  /** The books for which that has been done already. */
  actionedBookList?: readonly string[];
  onActionPress?: (ean: string) => void;
  /** For a list that can be edited. */
  removal?: Removal;
};

/** A list of books, of which it fetches what the app doesn't know yet. */
export function BookGrid({
  eans,
  sortBy,
  isGrid,
  fetching = false,
  renderHeader,
  emptyState,
  ...props
}: BookGridProps) {
  const { books, isBusy, hasFailed, fetchMissingBooks } = useBooks(eans);
  const { width } = useResponsiveDimensions();
  // It stays, so that the covers keep their size when a tablet turns.
  const [sidePadding] = useState(() => CONTENT_HORIZONTAL_PADDING(width));

  if (books.length === 0 && !fetching && emptyState) {
    return (
      <ScrollContainer contentContainerStyle={styles.content}>
        {renderHeader?.(isBusy)}
        {emptyState}
      </ScrollContainer>
    );
  }
  const { count, coverWidth } = columnsOf(width, sidePadding);
  const { ActionComponent, actionedBookList = [], onActionPress, removal } = props;
  return (
    <ColumnList
      CellRendererComponent={ListCell}
      ItemSeparatorComponent={isGrid ? undefined : Gap}
      ListFooterComponent={<LoadingIndicator isLoading={fetching} />}
      ListHeaderComponent={
        <View style={renderHeader && styles.header}>
          {renderHeader?.(isBusy)}
          {hasFailed && (
            <LoadFailure isSection onRetry={fetchMissingBooks} title="Some of the books couldn't be loaded." />
          )}
        </View>
      }
      contentContainerStyle={{ ...styles.content, paddingHorizontal: sidePadding }}
      data={inOrder(books, sortBy)}
      extraData={[removal, actionedBookList]}
      keyExtractor={(book) => asEan(book) ?? ''}
      keyboardShouldPersistTaps="handled"
      numColumns={isGrid ? count : 1}
      onEndReached={props.onEndReached}
      refreshControl={
        props.onRefresh && books.length > 0 ? (
          <RefreshControl onRefresh={props.onRefresh} refreshing={false} />
        ) : undefined
      }
      renderItem={({ item: book }) =>
        isGrid ? (
          <GridItem
            ActionComponent={ActionComponent}
            book={book}
            isActioned={actionedBookList.includes(asEan(book) ?? '')}
            onActionPress={onActionPress}
            removal={removal}
            width={coverWidth}
          />
        ) : (
          <ListItem book={book} removal={removal} />
        )
      }
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const { spacing } = theme;

const styles = StyleSheet.create({
  content: { paddingVertical: spacing(2) },
  header: { paddingBottom: spacing(2) },
  gap: { height: spacing(3) },
});

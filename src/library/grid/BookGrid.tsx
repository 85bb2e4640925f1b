import { FlashList } from '@shopify/flash-list';
import { type ComponentType, type ReactElement, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { bookOrEanLocalFilterSelector } from '#/catalog/readingListSelectors';
import { fetchBooksAction } from '#/community/bookLoaders';
import { useApi } from '#/core/holders/api';
import type { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { asEan } from '#/ui/book/bookAddresses';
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
import { fetchingBooksApiStatus, missingBooksOf } from './missingBooks';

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
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Stands below each cover. */
  ActionComponent?: ComponentType<BookAction>;
  /** The books for which that has been done already. */
  actionedBookList?: readonly string[];
  onActionPress?: (ean: string) => void;
  /** Offered for each book while editing, and by a swipe of its row. */
  onRemove?: (ean: string) => void;
  isEditing?: boolean;
  /** Another change is under way. */
  isRemovalOff?: boolean;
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
  const books = useSelector((state: RootState) => bookOrEanLocalFilterSelector(state, { eans }), haveSameItems);
  const isBusy = useApi(({ statusesById }) => fetchingBooksApiStatus(books, statusesById.bookFetch));
  const { width } = useResponsiveDimensions();
  // It stays, so that the covers keep their size when a tablet turns.
  const [sidePadding] = useState(() => CONTENT_HORIZONTAL_PADDING(width));
  useMissingBooks(missingBooksOf(books));

  if (books.length === 0 && !fetching && emptyState) {
    return (
      <ScrollContainer contentContainerStyle={[styles.content, props.contentContainerStyle]}>
        {renderHeader?.(isBusy)}
        {emptyState}
      </ScrollContainer>
    );
  }
  const { count, coverWidth } = columnsOf(width, sidePadding);
  const {
    ActionComponent,
    actionedBookList = [],
    onActionPress,
    onRemove,
    isEditing = false,
    isRemovalOff = false,
  } = props;
  const editing = { isEditing, onRemove, isRemovalOff };
  return (
    <FlashList
      ItemSeparatorComponent={isGrid ? undefined : Gap}
      ListFooterComponent={<LoadingIndicator isLoading={fetching} />}
      ListHeaderComponent={
        renderHeader && (
          <View style={styles.header}>
            {renderHeader(isBusy)}
            <LoadingIndicator isLoading={isBusy} />
          </View>
        )
      }
      contentContainerStyle={StyleSheet.flatten([
        styles.content,
        { paddingHorizontal: sidePadding },
        props.contentContainerStyle,
      ])}
      data={inOrder(books, sortBy)}
      extraData={[isEditing, isRemovalOff, actionedBookList]}
      key={isGrid ? count : 'rows'}
      keyExtractor={(book) => asEan(book) ?? ''}
      keyboardShouldPersistTaps="handled"
      numColumns={isGrid ? count : 1}
      onEndReached={props.onEndReached}
      refreshControl={props.onRefresh && <RefreshControl onRefresh={props.onRefresh} refreshing={false} />}
      renderItem={({ item: book }) =>
        isGrid ? (
          <GridItem
            ActionComponent={ActionComponent}
            book={book}
            isActioned={actionedBookList.includes(asEan(book) ?? '')}
            onActionPress={onActionPress}
            width={coverWidth}
            {...editing}
          />
        ) : (
          <ListItem book={book} {...editing} />
        )
      }
    />
  );
}

/** Asks for each list of missing books once: what can't be had stays a cover. */
function useMissingBooks(eans: string[]) {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const wanted = eans.join();
  useEffect(() => {
    if (wanted) dispatch(fetchBooksAction(wanted.split(',')));
  }, [dispatch, wanted]);
}

const haveSameItems = <Item,>(some: readonly Item[], others: readonly Item[]) =>
  some.length === others.length && some.every((item, index) => item === others[index]);

const Gap = () => <View style={styles.gap} />;

const { spacing } = theme;

const styles = StyleSheet.create({
  content: { paddingVertical: spacing(2) },
  header: { paddingBottom: spacing(2) },
  gap: { height: spacing(3) },
});

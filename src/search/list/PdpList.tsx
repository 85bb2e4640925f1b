import { useIsFocused } from '@react-navigation/native';
import { memo, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PdpListEntry } from '#/search/productRow';
import { ColumnList } from '#/ui/lists/ColumnList';
import { ListCell } from '#/ui/lists/ListCell';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, CONTENT_VERTICAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { BasicPdfItem } from './BasicPdfItem';
import { PdpListItem } from './PdpListItem';
import { type Removed, UndoItem } from './UndoItem';

type PdpListProps = {
  results: readonly PdpListEntry[];
  /** How many products there are, with those that are still to come. A row tells its place among them. */
  totalItems?: number;
  /** The next page is on its way. */
  isLoading: boolean;
  /** The next page couldn't be loaded: the list offers to try again. */
  hasFailed?: boolean;
  /** The last page is in the list. */
  hasReachedEnd?: boolean;
  /** Called while the end of the rows is less than half a screen away, more than once for the same end. */
  onEndReached?: () => void;
  /** Two covers side by side. */
  isGrid?: boolean;
  /** Rows to be looked at or ticked, in place of those to buy from. */
  isBasicItem?: boolean;
  onPressedItem?: (result: PdpListEntry) => void;
  /** A press on the tick of a basic row. */
  onPressed?: (result: PdpListEntry) => void;
  isSelectStyle?: boolean;
  /** What has just been taken out of the list, and may come back. */
  removed?: Removed;
  /** Offers to take a product out of the list. */
  onSwipe?: (ean: string) => void;
  isShowReviews?: boolean;
  isFromWishList?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
  /** Stands above the first row, from edge to edge. */
  footerElement?: () => ReactElement | null;
  withoutHorizontalPadding?: boolean;
};

/** A list of products without an end. Only the rows around those in sight exist. */
export const PdpList = (props: PdpListProps) => <ListInSight {...props} isInSight={useIsFocused()} />;

/**
 * A browser doesn't lay out a page that another one covers: rows drawn there would be measured as nothing, and the
 * customer would not find their place again. So what comes meanwhile waits until they are back.
 */
const ListInSight = memo(ProductRows, (_, next) => !next.isInSight);

function ProductRows(props: PdpListProps & { isInSight: boolean }) {
  const { results, isGrid = false, removed, footerElement } = props;
  // What the rows need is taken out here: they are drawn anew when that changes, and not with every page that arrives.
  const { isBasicItem, isSelectStyle, onPressed, onPressedItem, isShowReviews, onSwipe, isFromWishList } = props;
  const totalItems = Math.max(props.totalItems ?? 0, results.length);
  const { width } = useResponsiveDimensions();
  const sidePadding = props.withoutHorizontalPadding ? 0 : CONTENT_HORIZONTAL_PADDING(width);

  // A row reaches from edge to edge, so that it can slide aside.
  const besideCells = isGrid ? sidePadding : 0;
  const itemStyle = [!isGrid && { paddingHorizontal: sidePadding }, props.itemStyle];

  function rowOf(result: PdpListEntry, index: number) {
    const row = { result, index, itemStyle, totalItems };
    if (removed?.products.has(result.ean)) {
      return <UndoItem itemStyle={itemStyle} key={result.ean} removed={removed} result={result} />;
    }
    if (!isBasicItem) {
      return <PdpListItem {...row} isFromWishList={isFromWishList} isShowReviews={isShowReviews} onSwipe={onSwipe} />;
    }
    return (
      <BasicPdfItem {...row} {...{ isGrid, isSelectStyle, onPressed, onPressedItem }} isChecked={result.checked} />
    );
  }

  return (
    <ColumnList
      CellRendererComponent={ListCell}
      contentContainerStyle={{
        paddingHorizontal: besideCells,
        // A row keeps its own distance.
        paddingTop: footerElement ? CONTENT_VERTICAL_PADDING : 0,
        paddingBottom: CONTENT_VERTICAL_PADDING,
      }}
      data={results}
      extraData={removed?.products}
      getItemType={({ ean }) => (removed?.products.has(ean) ? 'undo' : 'product')}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ ean }) => ean}
      ListFooterComponent={<ListEnd {...props} />}
      ListHeaderComponent={footerElement && <View style={{ marginHorizontal: -besideCells }}>{footerElement()}</View>}
      // Sorted anew, the list stays where it is instead of following a product.
      maintainVisibleContentPosition={{ disabled: true }}
      numColumns={isGrid ? 2 : 1}
      onEndReached={props.hasFailed ? undefined : props.onEndReached}
      onEndReachedThreshold={0.5}
      renderItem={({ item, index }) => rowOf(item, index)}
    />
  );
}

const ListEnd = ({ hasReachedEnd, hasFailed, isLoading, onEndReached }: PdpListProps) => (
  <View style={styles.end}>
    {hasReachedEnd && (
      <Text style={styles.noMore} testID="pdpList_noMoreResultsText">
        No more results.
      </Text>
    )}
    {hasFailed && onEndReached && (
      <LoadFailure isSection onRetry={onEndReached} title="More products couldn't be loaded." />
    )}
    <LoadingIndicator color={theme.palette.disabledGrey} isLoading={isLoading} />
  </View>
);

const styles = StyleSheet.create({
  end: { minHeight: theme.spacing(8) },
  noMore: {
    ...theme.typography.body2,
    color: theme.palette.grey3,
    paddingVertical: theme.spacing(2),
    textAlign: 'center',
  },
});

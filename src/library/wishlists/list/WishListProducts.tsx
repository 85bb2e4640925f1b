/*
 * Shows the rows of a visit and turns gestures into calls on it. The visit holds the products,
 * their order and the removals, while this component holds only the look, whether the sorting is
 * open and which product is about to leave. A swipe merely opens the question, and the removal
 * begins once that is confirmed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { SearchSortModal } from '#/search/filters/SearchSortModal';
import { openProduct } from '#/search/list/openProduct';
import { PdpList } from '#/search/list/PdpList';
import { ProductOutlines } from '#/search/list/ProductOutlines';
import { theme } from '#/ui/theme/theme';
import { wishListSorts } from '../wishListSorts';
import { ListBar } from './ListBar';
import type { ListVisit } from './listVisit';
import { RemovalAlert } from './RemovalAlert';

type WishListProductsProps = {
  visit: ListVisit;
  /** How many products the list has, those included that are still to come. */
  count: number;
};

/** The products of a wish list, with the ways to sort them and to take them out. */
export function WishListProducts({ visit, count }: WishListProductsProps) {
  // What remains after the data is taken out are the visit's operations, such as loadMore, undo
  // and sortBy. The order number serves as the key of the product list, so a new order mounts a
  // fresh list instead of reusing the old one with its position.
  const { rows, isLoadingMore, hasFailed, removals, isSorting, orderNumber, sort, ...operations } = useStore(visit);
  const [isGrid, setIsGrid] = useState(false);
  const [isSortOpen, setIsSortOpen] = useState(false);
  // The product that the alert asks about; undefined means that the alert is closed.
  const [leaving, setLeaving] = useState<string>();
  const closeSort = () => setIsSortOpen(false);

  // The sheet closes at once, and outlines stand over the products while the visit is sorting.
  function applySort(term: string) {
    closeSort();
    operations.sortBy(term);
  }

  return (
    <>
      <ListBar
        count={count}
        isGrid={isGrid}
        onSort={() => setIsSortOpen(true)}
        onToggleGrid={() => setIsGrid(!isGrid)}
      />
      <View style={styles.list}>
        <PdpList
          hasFailed={hasFailed}
          isBasicItem={isGrid}
          isFromWishList
          isGrid={isGrid}
          isLoading={isLoadingMore}
          isShowReviews={false}
          key={orderNumber}
          onEndReached={operations.loadMore}
          onPressedItem={openProduct}
          onSwipe={setLeaving}
          removed={{ products: removals, undo: operations.undo, onExpired: operations.forget }}
          results={rows}
          totalItems={count}
        />
        {(rows.length === 0 || isSorting) && <ProductOutlines />}
      </View>
      <SearchSortModal
        isOpen={isSortOpen}
        onApplySortTerm={applySort}
        onDismiss={closeSort}
        onReset={operations.resetSort}
        sortChipGroup={{ chips: sortChips(sort) }}
      />
      <RemovalAlert
        isOpen={leaving !== undefined}
        onDismiss={() => setLeaving(undefined)}
        onRemove={() => leaving && operations.remove(leaving)}
      />
    </>
  );
}

/**
 * The sort's own term is the id of its chip, so the term that comes back from the sheet can go to
 * the visit unchanged.
 */
const sortChips = (chosen?: string) =>
  wishListSorts.map(({ label, sortBy }) => ({ id: sortBy, name: label, selected: sortBy === chosen }));

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: theme.palette.white } });

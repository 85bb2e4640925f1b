/*
 * Shows the products handed over by the route, lets the customer tick some, and removes the ticked
 * ones or passes them to the button for another list. The ticks are kept here as a set of eans,
 * which the rows, the header and the bottom bar all draw on. A removal goes from ticking to
 * removing and on to removed, which closes the page; if no result comes back, it returns to
 * ticking. The products come from the route alone and are not loaded again here.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type BookListSort, BookListSortNames } from '#/library/filter/choices';
import { FilterBar } from '#/library/filter/FilterBar';
import { Params, Routes } from '#/navigation/routes';
import { useClosePage } from '#/navigation/useClosePage';
import { useParams } from '#/navigation/useParams';
import { PdpList } from '#/search/list/PdpList';
import type { PdpListEntry } from '#/search/productRow';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast, showSuccessToast } from '#/ui/toasts/toasts';
import { AddMutipleToWishListButton } from '../add/AddMutipleToWishListButton';
import { ListHeading } from '../list/ListHeading';
import { RemovalAlert } from '../list/RemovalAlert';
import { useWishListContext } from '../WishListContext';
import type { WishList } from '../wishListCalls';
import { useTickHeader } from './useTickHeader';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.WISHLIST__EDIT_MY_LISTS]: {
      [Params.WISHLIST_DETAILS]: Pick<WishList, 'id' | 'name' | 'isPublic'>;
      /** The products that the list has shown. */
      [Params.WISHLIST_BOOKS]: readonly PdpListEntry[];
    };
  }
}

/**
 * Stands in when the route brings no list, so that the heading and the buttons have fields to
 * read.
 */
const noList = { id: '', name: '', isPublic: false };

/** Takes several products out of a wish list at once, or puts them into another one, too. */
export function EditWishLish() {
  const params = useParams(Routes.WISHLIST__EDIT_MY_LISTS);
  const { wishlist_details: list = noList, wishlist_books: books = [] } = params;
  const [ticked, setTicked] = useState<ReadonlySet<string>>(new Set());
  const [isGrid, setIsGrid] = useState(false);
  const [sort, setSort] = useState<BookListSort>(BookListSortNames.DATE_ADDED);
  const [isAsking, setIsAsking] = useState(false);
  const [stage, setStage] = useState<'ticking' | 'removing' | 'removed'>('ticking');
  const toast = useToast();
  const { width } = useResponsiveDimensions();

  const eans = books.map(({ ean }) => ean);
  // Follows the order of the route's products, not the order of ticking or the chosen sort, and
  // holds nothing that the route didn't bring.
  const tickedEans = eans.filter((ean) => ticked.has(ean));
  useTickHeader(eans, tickedEans, setTicked);

  const closePage = useClosePage();
  // The page can't be left while a removal runs. For the same reason remove doesn't close the page
  // itself: this guard is lifted only by a render with another stage, and the effect below runs
  // after that render.
  usePreventRemove(stage === 'removing', () => {});
  useEffect(() => {
    if (stage === 'removed') closePage();
  }, [stage, closePage]);

  function toggle({ ean }: PdpListEntry) {
    // A new set is made because React skips the update when it gets the same object again.
    const next = new Set(ticked);
    // Deleting returns false if the ean wasn't in the set, and only then is it added.
    if (!next.delete(ean)) next.add(ean);
    setTicked(next);
  }

  async function remove() {
    setStage('removing');
    const { removeSeveral, getWishLists } = useWishListContext.getState();
    const left = await removeSeveral({ id: list.id, eans: tickedEans });
    // Without a result there is nothing to count, so the page becomes usable again with its ticks
    // kept and no toast from here.
    if (!left) return setStage('ticking');
    // What comes back are the products still in the list. With 3 ticked and 2 left, the toast says
    // that 2 failed; with none left, it says that 3 were removed.
    if (left.length === 0) showSuccessToast(`Successfully removed ${tickedEans.length} item(s)`, toast);
    else showErrorToast(`Failed to remove ${left.length} item(s)`, toast);
    // The lists are fetched anew while the veil is still up, so the page closes only after that
    // call has ended, also when some products could not be removed.
    await getWishLists();
    setStage('removed');
  }

  return (
    <ScreenContainer bottom style={styles.page}>
      <ListHeading isPublic={list.isPublic} name={list.name} />
      <View style={[styles.filter, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
        <FilterBar
          count={books.length}
          defaultSort={BookListSortNames.DATE_ADDED}
          disabledSorts={unknownSorts}
          disableFormat
          disableStatus
          filterCallback={setSort}
          isGrid={isGrid}
          isWishlist
          onToggleGrid={() => setIsGrid(!isGrid)}
        />
      </View>
      <View style={styles.list}>
        <PdpList
          isBasicItem
          isGrid={isGrid}
          isLoading={false}
          isSelectStyle
          onPressed={toggle}
          onPressedItem={toggle}
          results={sorted(books, sort).map((book) => ({ ...book, checked: ticked.has(book.ean) }))}
        />
      </View>
      <BottomBar style={styles.bar}>
        <Button disabled={tickedEans.length === 0} flex isError onPress={() => setIsAsking(true)} variant="outlined">
          Remove
        </Button>
        <AddMutipleToWishListButton eans={tickedEans} idFromEditList={list.id} />
      </BottomBar>
      <RemovalAlert isOpen={isAsking} onDismiss={() => setIsAsking(false)} onRemove={remove} />
      {stage === 'removing' && (
        <View style={styles.veil}>
          <LoadingIndicator isLoading />
        </View>
      )}
    </ScreenContainer>
  );
}

/** The products don't tell when they came out, and who has read them. */
const { RECENT, DATE_FINISHED, DATE_PUBLISHED, TITLE, AUTHOR } = BookListSortNames;
/**
 * These orders are switched off in the filter bar, as sorted has no way to produce them.
 */
const unknownSorts = [RECENT, DATE_FINISHED, DATE_PUBLISHED];

/**
 * Sorting works on a copy, since sort changes its array in place and the books belong to the
 * route's params. Any order but title and author gives the books back as they came, which is what
 * the default, the date added, relies on. A product without a contributor is compared as empty
 * text and so comes before those that have one.
 */
function sorted(books: readonly PdpListEntry[], sort: BookListSort) {
  if (sort === TITLE) return [...books].sort((one, other) => one.name.localeCompare(other.name));
  if (sort !== AUTHOR) return books;
  return [...books].sort(({ contributor: one = '' }, { contributor: other = '' }) => one.localeCompare(other));
}

const { palette, spacing } = theme;

const styles = StyleSheet.create({
  page: { backgroundColor: palette.lightGrey },
  filter: { borderBottomWidth: 1, borderColor: palette.disabledGrey },
  list: { flex: 1, backgroundColor: palette.white },
  bar: { flexDirection: 'row', gap: spacing(2) },
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: '#ffffffb3' },
});

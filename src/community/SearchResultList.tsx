/*
 * Shows the books that a community search has found as a grid of covers, each with an action
 * supplied by the caller. The ids and the request status come from the store by `searchType`,
 * while searching, refreshing and loading more are left to the caller's callbacks. Together, ids
 * and status decide between the grid, a loading indicator and the hint that nothing was found.
 */
import { FlashList } from '@shopify/flash-list';
import { type ComponentType, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { imageAssets } from '#/ui/assets/imageAssets';
import { BookImage } from '#/ui/book/BookImage';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { RefreshControl } from '#/ui/screens/RefreshControl';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import {
  clearSearchResultsAction,
  searchResultsApiStatusActions,
  searchResultsApiStatusSelector,
} from './communitySearch';
import { searchListingByTypeSelector } from './searchListings';
import type { SearchType } from './searchTypes';

type BookAction = { isAddedOverride: boolean; onPress: () => void };

type SearchResultListProps = {
  searchType: SearchType;
  onRefresh: () => void;
  onEndReached: () => void;
  /** Stands below each book. */
  BooksResultActionComponent: ComponentType<BookAction>;
  /**
   * Gets the bare EAN, without the prefix of the result's id. `bookResultsActionedEans` must hold
   * the same form, because the two are compared as they are.
   */
  onBookResultActionPress: (ean: string) => void;
  /** The books for which that has been done already. */
  bookResultsActionedEans: readonly string[];
};

/** What the reading community's search has found. It begins empty, whatever another screen has searched for. */
export function SearchResultList({ searchType, onRefresh, onEndReached, ...action }: SearchResultListProps) {
  const dispatch = useDispatch();
  const { ids } = useSelector((state: RootState) => searchListingByTypeSelector(state, { searchType }));
  const status = useSelector((state: RootState) => searchResultsApiStatusSelector(state, { searchType }));
  const { width } = useResponsiveDimensions();

  // Runs when the list mounts. The status is cleared along with the results: an earlier success
  // beside an empty list would otherwise claim that nothing was found before anybody has searched.
  useEffect(() => {
    dispatch(clearSearchResultsAction());
    dispatch(searchResultsApiStatusActions().actions.clear);
  }, [dispatch]);

  const isSearching = status === RequestStatus.FETCHING;
  // Only a search that has succeeded may say that there are no results. An empty list in any other
  // status gets the indicator, which is told to load only while a request is running.
  if (ids.length === 0 && status === RequestStatus.SUCCESS) return <NoResults />;
  if (ids.length === 0) return <LoadingIndicator isLoading={isSearching} />;

  // Each result has a margin of half a gap on all sides. Taking that half off the padding lines up
  // the outer covers with the usual edge of the content.
  const sidePadding = CONTENT_HORIZONTAL_PADDING(width) - GAP / 2;
  const roomForBooks = width - 2 * sidePadding;
  // With room for 400, 400 / 154 is 2.6, so there are two columns of 200 each, and a cover gets
  // 200 less the gap. `Math.max` keeps one column when the room is narrower than 154.
  const columns = Math.max(1, Math.floor(roomForBooks / NARROWEST_COLUMN));
  const coverWidth = roomForBooks / columns - GAP;
  // `key` builds the list anew when the number of columns changes. `extraData` makes the rows
  // redraw when a book's action has been done, since `data` stays the same then.
  return (
    <FlashList
      contentContainerStyle={{ paddingHorizontal: sidePadding, paddingBottom: theme.spacing(11) }}
      data={ids}
      extraData={action.bookResultsActionedEans}
      key={columns}
      keyboardShouldPersistTaps="handled"
      ListFooterComponent={<LoadingIndicator isLoading={isSearching} />}
      numColumns={columns}
      onEndReached={onEndReached}
      refreshControl={<RefreshControl onRefresh={onRefresh} refreshing={false} />}
      renderItem={({ item }) => <BookResult ean={eanOf(item)} coverWidth={coverWidth} {...action} />}
    />
  );
}

/**
 * The whole space between two neighbouring covers; each of them brings half of it as its margin.
 */
const GAP = theme.spacing(3);
const NARROWEST_COLUMN = 154;

/**
 * Cuts at the first colon: `a:123` gives `123`. Without a colon, `indexOf` gives -1 and the slice
 * starts at 0, so the id stays whole.
 */
const eanOf = (id: string) => id.slice(id.indexOf(':') + 1);

type BookResultProps = Omit<SearchResultListProps, 'searchType' | 'onRefresh' | 'onEndReached'> & {
  ean: string;
  coverWidth: number;
};

function BookResult({ ean, coverWidth, BooksResultActionComponent: Action, ...props }: BookResultProps) {
  // A search can find a book that the store doesn't hold. The cover is then asked for by EAN
  // alone.
  const book = useSelector(({ _legacybooks }: RootState) => _legacybooks.booksList[ean]);
  return (
    <View style={styles.result}>
      <BookImage
        addBookShadow
        bookOrEan={book ?? ean}
        maxHeight={1.43 * coverWidth}
        maxWidth={coverWidth}
        onPress={() => push(Routes.PDP__MAIN, { [Params.EAN]: ean })}
      />
      <Action
        isAddedOverride={props.bookResultsActionedEans.includes(ean)}
        onPress={() => props.onBookResultActionPress(ean)}
      />
    </View>
  );
}

/**
 * Scrolls like a full screen of its own and has no pull to refresh, as it replaces the whole grid.
 */
const NoResults = () => (
  <ScrollContainer center>
    <Image source={imageAssets.search} resizeMode="contain" style={styles.picture} />
    <Text style={styles.title}>No results can be found</Text>
    <Text style={styles.hint}>Try changing the filter above or trying a new search term.</Text>
  </ScrollContainer>
);

const { palette, spacing, typography } = theme;

/**
 * `flex-end` sets covers of different heights in one row on a common lower edge, so that their
 * actions line up.
 */
const styles = StyleSheet.create({
  result: { alignItems: 'center', justifyContent: 'flex-end', gap: spacing(1), margin: GAP / 2 },
  picture: { width: 200, height: 200 },
  title: { ...typography.subTitle1, marginVertical: spacing(1), textAlign: 'center', color: palette.grey1 },
  hint: { ...typography.body2, textAlign: 'center', color: palette.grey2 },
});

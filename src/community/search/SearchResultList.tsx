/*
 * Shows the results of one kind of search from the store, or a notice in their place. The listing
 * holds keys, which are turned into ids of the wanted kind and handed to the list component for
 * that kind; ResultStateView then picks between this list and the panels by status. Searching
 * itself is left to the caller, through onRefresh and onEndReached. Listings and statuses are
 * shared through the store, so they are cleared when the component mounts.
 */
import { type ComponentType, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { BookGrid } from '#/library/grid/BookGrid';
import type { BookAction } from '#/library/grid/GridItem';
import { imageAssets } from '#/ui/assets/imageAssets';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { AnswersList } from '../cards/AnswersList';
import { QuestionsList } from '../cards/QuestionsList';
import { CategoryList } from '../categories/CategoryList';
import { CommunityNotice } from '../lists/CommunityNotice';
import { MembersList } from '../members/MembersList';
import {
  clearSearchResultsAction,
  searchResultsApiStatusActions,
  searchResultsApiStatusSelector,
} from './communitySearch';
import { ResultStateView } from './ResultStateView';
import { matchSearchKey } from './resultKeys';
import { searchListingByTypeSelector } from './searchListings';
import { type SearchType, SearchTypesKeys } from './searchTypes';

type SearchResultListProps = {
  searchType: SearchType;
  onRefresh: () => void;
  /**
   * Called at the end of the list, and also to retry when results are there but the search has
   * failed.
   */
  onEndReached: () => void;
  /** Stands below each book. */
  BooksResultActionComponent?: ComponentType<BookAction>;
  onBookResultActionPress?: (ean: string) => void;
  /** The books for which that has been done already. */
  bookResultsActionedEans?: readonly string[];
};

/** What the reading community's search has found. It begins empty, whatever another screen has searched for. */
export function SearchResultList({ searchType, onRefresh, onEndReached, ...books }: SearchResultListProps) {
  const dispatch = useDispatch();
  const { ids: keys, isClosed } = useSelector((state: RootState) => searchListingByTypeSelector(state, { searchType }));
  const status = useSelector((state: RootState) => searchResultsApiStatusSelector(state, { searchType }));

  // A layout effect runs before the screen is painted, so results left by another screen don't
  // flash up. The status has to go as well: a leftover success with an empty list would show the
  // notice for no results before anything was searched.
  useLayoutEffect(() => {
    dispatch(clearSearchResultsAction());
    dispatch(searchResultsApiStatusActions().actions.clear);
  }, [dispatch]);

  // A later page may bring again what an earlier one held.
  const ids = [...new Set(keys.flatMap((key) => matchSearchKey(key, searchType) ?? []))];
  // Counted after keys that don't match the search type are dropped, so a reply with nothing else
  // counts as empty.
  const isEmpty = ids.length === 0;
  const fetching = status === RequestStatus.FETCHING;
  const list = { fetching, onRefresh, onEndReached };
  const results = (
    <>
      {searchType === SearchTypesKeys.READERS && <MembersList {...list} memberIds={ids} />}
      {searchType === SearchTypesKeys.QUESTIONS && <QuestionsList {...list} questionIds={ids} />}
      {searchType === SearchTypesKeys.ANSWERS && <AnswersList {...list} answerIds={ids} />}
      {searchType === SearchTypesKeys.CATEGORIES && <CategoryList {...list} categoryIds={ids} />}
      {searchType === SearchTypesKeys.BOOKS && (
        <BookGrid
          {...list}
          ActionComponent={books.BooksResultActionComponent}
          actionedBookList={books.bookResultsActionedEans}
          eans={ids}
          isGrid
          onActionPress={books.onBookResultActionPress}
        />
      )}
      {status === RequestStatus.FAILED && (
        <LoadFailure isSection onRetry={onEndReached} title="More results couldn't be loaded." />
      )}
    </>
  );
  // A failure with nothing to show fills the view, and its retry calls onRefresh. With results
  // there, errorStateComponent is undefined, so ResultStateView falls back to the list, which has
  // its own retry at the end. No initial panel is given, so before the first search an idle
  // loading indicator stands there.
  return (
    <ResultStateView
      apiStatus={status}
      dataArray={ids}
      errorStateComponent={isEmpty ? <LoadFailure onRetry={onRefresh} title="The search didn't work." /> : undefined}
      flatList={isEmpty ? <LoadingIndicator isLoading={fetching} /> : results}
      noResultsStateComponent={isClosed ? <SearchIsClosed /> : <NoResults />}
    />
  );
}

const NoResults = () => (
  <CommunityNotice
    description="Try changing the filter above or trying a new search term."
    picture={imageAssets.search}
    title="No results can be found"
  />
);

const SearchIsClosed = () => (
  <CommunityNotice
    description="Please come back later."
    picture={imageAssets.search}
    title="This search isn't open yet."
  />
);

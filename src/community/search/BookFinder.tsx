import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { storeBackDoor } from '#/core/store/backDoor';
import { SearchFieldHeader } from '#/search/SearchFieldHeader';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import {
  fetchMoreSearchResultsAction,
  fetchSearchResultsAction,
  searchResultsApiStatusActions,
} from './communitySearch';
import { SearchResultList } from './SearchResultList';
import { SearchTypesKeys } from './searchTypes';

const searchType = SearchTypesKeys.BOOKS;

type BookFinderProps = {
  /** Stands below each book. */
  ActionComponent: ComponentProps<typeof SearchResultList>['BooksResultActionComponent'];
  /** Gives true when the customer has found what they were looking for. */
  onAction: (ean: string) => unknown;
  /** The books for which that has been done already. */
  doneEans: readonly string[];
};

/** Finds books, and lets the customer do something with each. */
export function BookFinder({ ActionComponent, onAction, doneEans }: BookFinderProps) {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const { width } = useResponsiveDimensions();
  const [query, setQuery] = useState('');
  /** To submit this again is no new search, until the field has been cleared. */
  const [submitted, setSubmitted] = useState('');
  /** What the results are for. */
  const [searched, setSearched] = useState('');

  function submit() {
    if (query === submitted) return;
    setSubmitted(query);
    search(query);
  }
  function search(text: string) {
    setSearched(text);
    // A search that is still under way gives way to this one.
    dispatch(searchResultsApiStatusActions(searchType).actions.clear);
    dispatch(fetchSearchResultsAction({ query: text, searchType }));
  }
  function clear() {
    setQuery('');
    setSubmitted('');
  }
  const act = async (ean: string) => {
    const isFound = (await onAction(ean)) === true;
    // What has been typed meanwhile stays.
    if (isFound) setQuery((typed) => (typed === query ? '' : typed));
  };

  return (
    <View style={styles.fill}>
      <SearchFieldHeader
        onBarcodeScannedSuccess={() => setQuery('')}
        onChange={setQuery}
        onReset={clear}
        onSubmit={submit}
        style={{ paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}
        value={query}
      />
      <SearchResultList
        BooksResultActionComponent={ActionComponent}
        bookResultsActionedEans={doneEans}
        onBookResultActionPress={act}
        onEndReached={() => dispatch(fetchMoreSearchResultsAction({ query: searched, searchType }))}
        onRefresh={() => search(searched)}
        searchType={searchType}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

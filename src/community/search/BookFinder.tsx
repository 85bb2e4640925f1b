import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { storeBackDoor } from '#/core/store/backDoor';
import { SearchFieldHeader } from '#/search/SearchFieldHeader';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { fetchMoreSearchResultsAction, fetchSearchResultsAction } from '../communitySearch';
import { SearchResultList } from '../SearchResultList';
import { SearchTypesKeys } from '../searchTypes';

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
  const [lastQuery, setLastQuery] = useState('');

  const search = () => dispatch(fetchSearchResultsAction({ query, searchType }));
  const submit = () => {
    if (query === lastQuery) return;
    setLastQuery(query);
    search();
  };
  const reset = () => {
    setQuery('');
    setLastQuery('');
  };
  const act = async (ean: string) => {
    if ((await onAction(ean)) === true) setQuery('');
  };

  return (
    <View style={styles.fill}>
      <SearchFieldHeader
        onBarcodeScannedSuccess={() => setQuery('')}
        onChange={setQuery}
        onReset={reset}
        onSubmit={submit}
        style={{ paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}
        value={query}
      />
      <SearchResultList
        BooksResultActionComponent={ActionComponent}
        bookResultsActionedEans={doneEans}
        onBookResultActionPress={act}
        onEndReached={() => dispatch(fetchMoreSearchResultsAction({ query, searchType }))}
        onRefresh={search}
        searchType={searchType}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

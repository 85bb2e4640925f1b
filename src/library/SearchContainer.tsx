import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { fetchMoreSearchResultsAction, fetchSearchResultsAction } from '#/community/communitySearch';
import { SearchResultList } from '#/community/SearchResultList';
import { SearchTypesKeys } from '#/community/searchTypes';
import type { storeBackDoor } from '#/core/store/backDoor';
import { SearchFieldHeader } from '#/search/SearchFieldHeader';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { AddBookToThisListButton } from './AddBookToThisListButton';

const searchType = SearchTypesKeys.BOOKS;

type SearchContainerProps = { selectedEans: readonly string[]; onSelectBook: (ean: string) => void };

/** Finds books and lets the customer put them in a list. */
export function SearchContainer({ selectedEans, onSelectBook }: SearchContainerProps) {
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
        BooksResultActionComponent={AddBookToThisListButton}
        bookResultsActionedEans={selectedEans}
        onBookResultActionPress={onSelectBook}
        onEndReached={() => dispatch(fetchMoreSearchResultsAction({ query, searchType }))}
        onRefresh={search}
        searchType={searchType}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

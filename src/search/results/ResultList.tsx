import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { type ChipGroup, chipsOf } from '#/search/filters/chips';
import { FilterBar } from '#/search/filters/FilterBar';
import { SearchFilterModal } from '#/search/filters/SearchFilterModal';
import { SearchSortModal } from '#/search/filters/SearchSortModal';
import { SortLine } from '#/search/filters/SortLine';
import { PdpList } from '#/search/list/PdpList';
import type { SearchResultsData } from '#/search/replies/searchResults';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import type { createResultsVisit } from './resultsVisit';

type ResultListProps = { results: SearchResultsData; visit: ReturnType<typeof createResultsVisit> };

type OpenSheet = { kind: 'sort' } | { kind: 'filters'; group?: ChipGroup };

/** The products that a search has found, with the ways to narrow them down and to sort them. */
export function ResultList({ results, visit }: ResultListProps) {
  const { listNumber, sortLabel, isReloading, isLoadingMore, hasMoreFailed, ...operations } = useStore(visit);
  const [sheet, setSheet] = useState<OpenSheet>();
  const { width } = useResponsiveDimensions();
  const closeSheet = () => setSheet(undefined);

  const appliedFilters = chipsOf(results.appliedFilters, true);
  const filterGroups = results.filterGroups.map(({ name, filters }) => ({ name, chips: chipsOf(filters) }));

  function applySort(term: string) {
    closeSheet();
    operations.applySort(term);
  }

  return (
    <>
      <View style={{ paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}>
        <SortLine
          count={results.totalResults}
          onOpen={() => setSheet({ kind: 'sort' })}
          sortLabel={sortLabel}
          testIDs={{ button: 'searchScreen_sortByButton', count: 'searchScreen_totalResultsText' }}
        />
      </View>
      <FilterBar
        appliedFilters={appliedFilters}
        filterGroups={filterGroups}
        onApplyFilterTerm={operations.applyFilter}
        onOpen={(group) => setSheet({ kind: 'filters', group })}
        testIDs={{ button: 'searchScreen_filterByButton', count: 'searchScreen_filterCount' }}
      />
      <View style={styles.fill}>
        <PdpList
          hasFailed={hasMoreFailed}
          hasReachedEnd={results.page === results.totalPages}
          isLoading={isLoadingMore}
          isShowReviews={false}
          key={listNumber}
          onEndReached={operations.loadMore}
          results={results.results}
        />
      </View>
      <SearchFilterModal
        appliedFilterChipGroup={{ chips: appliedFilters }}
        filterChipGroups={filterGroups}
        isLoading={isReloading}
        isOpen={sheet?.kind === 'filters'}
        onApplyFilterTerm={operations.applyFilter}
        onDismiss={closeSheet}
        specifiedFilterChipGroup={sheet?.kind === 'filters' ? sheet.group : undefined}
      />
      <SearchSortModal
        isOpen={sheet?.kind === 'sort'}
        onApplySortTerm={applySort}
        onDismiss={closeSheet}
        onReset={() => operations.applySort('')}
        sortChipGroup={{ chips: chipsOf(results.sort) }}
      />
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

/*
 * Draws the list of a search from two sources: the products, filters and sort options come in as
 * `results`, while progress, failures and the operations come from the visit's store. The filter
 * bar and the sheets call the same operations of the visit, which then hands down new results.
 * Which sheet is open is the only state kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { chipsOf } from '#/search/filters/chips';
import { FilterBar } from '#/search/filters/FilterBar';
import { ListSheets, type OpenSheet } from '#/search/filters/ListSheets';
import { SortLine } from '#/search/filters/SortLine';
import { PdpList } from '#/search/list/PdpList';
import { countOf, type SearchResultsData } from '#/search/replies/searchResults';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import type { createResultsVisit } from './resultsVisit';

type ResultListProps = { results: SearchResultsData; visit: ReturnType<typeof createResultsVisit> };

/** The products that a search has found, with the ways to narrow them down and to sort them. */
export function ResultList({ results, visit }: ResultListProps) {
  // Without a selector, each change of the store draws this component again. `operations` holds
  // whatever isn't named before it, including `applyFilter`, `applySort` and `loadMore`.
  const { listNumber, sortLabel, isReloading, isLoadingMore, hasMoreFailed, ...operations } = useStore(visit);
  // Undefined means that no sheet is open, and dismissing one goes back to that.
  const [sheet, setSheet] = useState<OpenSheet>();
  const { width } = useResponsiveDimensions();

  // The bar and the sheets get the same chips, so that both show the same filters as applied.
  const appliedFilters = chipsOf(results.appliedFilters, true);
  const filterGroups = results.filterGroups.map(({ name, filters }) => ({ name, chips: chipsOf(filters) }));

  // `listNumber` is the key of the list: when it changes, React mounts a new `PdpList`, and what
  // the old one held, such as its scroll position, is gone. More rows under the same number leave
  // it in place. The end is reached when the page equals the total, say 3 of 3.
  return (
    <>
      <View style={{ paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}>
        <SortLine
          count={countOf(results)}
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
          totalItems={results.totalFound}
        />
      </View>
      <ListSheets
        appliedFilters={appliedFilters}
        filterGroups={filterGroups}
        isLoading={isReloading}
        onDismiss={() => setSheet(undefined)}
        onFilter={operations.applyFilter}
        onResetSort={() => operations.applySort('')}
        onSort={operations.applySort}
        sheet={sheet}
        sort={results.sort}
      />
    </>
  );
}

/**
 * Gives the list the height that the sort line and the filter bar leave over.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });

/*
 * Shows a loaded shop page: a filter bar, the products together with the heading and the editors'
 * sections, and the sheets for filtering and sorting. The page comes in as a prop, while flags and
 * operations come from the visit's store, so a choice made in the bar or a sheet calls the store
 * and comes back as new data. Which sheet is open is the one state kept here. Without a list the
 * sections scroll on their own, and without sections either, the not-found notice takes over.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { chipsOf } from '#/search/filters/chips';
import { FilterBar } from '#/search/filters/FilterBar';
import { ListSheets, type OpenSheet } from '#/search/filters/ListSheets';
import { SortLine } from '#/search/filters/SortLine';
import { PdpList } from '#/search/list/PdpList';
import type { BrowsePageData } from '#/search/replies/browsePage';
import { hasContent } from '#/showcase/hasContent';
import { LeftContentSection } from '#/showcase/LeftContentSection';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import type { createBrowseVisit } from './browseVisit';
import { PageHeading } from './PageHeading';
import { PageNotFound } from './PageNotFound';
import { SectionCard } from './SectionCard';

type BrowsePageProps = { page: BrowsePageData; visit: ReturnType<typeof createBrowseVisit> };

const NO_RESULTS_PAGE = 'QF No Results Page';

/** A page of the shop with the ways to narrow its products down and to sort them. */
export function BrowsePage({ page, visit }: BrowsePageProps) {
  // Without a selector this subscribes to the whole store, so any change there renders the page
  // again. What isn't named here, the functions for filtering, sorting and loading more among it,
  // ends up in operations.
  const { pageNumber, sortLabel, isLoading, isLoadingMore, hasMoreFailed, ...operations } = useStore(visit);
  const [sheet, setSheet] = useState<OpenSheet>();
  const { width } = useResponsiveDimensions();

  const { browseSections, filterResults } = page;
  // Empty sections go before the layout is decided, so a page whose sections are all empty counts
  // as having none.
  const sections = browseSections.filter(hasContent);
  const rows = filterResults.results ?? [];

  const appliedFilters = chipsOf(page.appliedFilters, true);
  // Of a Formats group with the chips Hardcover and Warranty only Hardcover stays; a Warranty chip
  // in a group of another name is kept.
  const filterGroups = page.filterGroups.map(({ name, filters }) => ({
    name,
    // A protection plan comes with what it protects.
    chips: chipsOf(filters).filter((chip) => name !== 'Formats' || chip.name !== 'Warranty'),
  }));
  // The first pages of a list may have no row: then it is still on its way, or can't be had.
  const hasList = rows.length > 0 || isLoadingMore || hasMoreFailed;
  const isRanking = filterResults.type === 'TopXList';
  // A page of that one name gets no heading, filter bar or sort line, but still shows its sections
  // and rows.
  const isNamed = page.name !== NO_RESULTS_PAGE;
  // Applied filters count too: with no group left and one filter applied, 0 + 1 is above 0, so the
  // bar stays and the filter can be taken back.
  const canBeFiltered = isNamed && !isRanking && filterGroups.length + appliedFilters.length > 0;
  // A single row has no order to change: the sort line then shows its count but gets no onOpen.
  const canBeSorted = page.sort.length > 0 && rows.length > 1;

  // Handed to the list when there is one and called directly in the scroll container otherwise, so
  // both layouts share it. The last section counts as the latest item only if no rows follow: of
  // three sections with no rows, the one at position 2.
  const head = () => (
    <View style={{ paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}>
      {isNamed && <PageHeading {...page} />}
      {sections.map((section, position) => (
        <SectionCard
          isLatestItem={rows.length === 0 && position === sections.length - 1}
          // biome-ignore lint/suspicious/noArrayIndexKey: the editors may use a name twice
          key={`${section.type} ${position}`}
          page={page}
          section={section}
        />
      ))}
      {page.leftContent && browseSections.length > 1 && <LeftContentSection data={page.leftContent} />}
      {isNamed && !isRanking && rows.length > 0 && (
        <View style={sections.length > 0 && styles.belowSections}>
          <SortLine
            count={page.totalResults}
            onOpen={canBeSorted ? () => setSheet({ kind: 'sort' }) : undefined}
            sortLabel={sortLabel}
            testIDs={{
              button: 'browseResultsWithFilter_optionsButton',
              icon: 'browseResultsWithFilter_optionsButtonIcon',
              count: 'browseResultsWithFilter_totalResultsText',
            }}
          />
        </View>
      )}
    </View>
  );

  // The key on the view below makes React mount the list anew when pageNumber changes, so nothing
  // of the old list's state carries over. A filters sheet is withheld while the page can't be
  // filtered, even if it is still the chosen one.
  return (
    <>
      {canBeFiltered && (
        <FilterBar
          appliedFilters={appliedFilters}
          filterGroups={filterGroups}
          onApplyFilterTerm={operations.follow}
          onOpen={(group) => setSheet({ kind: 'filters', group })}
          testIDs={{
            button: 'browseResultsWithFilter_filtersButton',
            icon: 'browseResultsWithFilter_filtersButtonIcon',
            count: 'browseResultsWithFilter_filterCountText',
          }}
        />
      )}
      <View key={pageNumber} style={styles.fill}>
        {hasList && (
          <PdpList
            footerElement={head}
            hasFailed={hasMoreFailed}
            hasReachedEnd={page.page === page.totalPages}
            isLoading={isLoadingMore}
            onEndReached={operations.loadMore}
            results={rows}
            totalItems={page.totalResults}
          />
        )}
        {!hasList && sections.length > 0 && (
          <ScrollContainer withoutHorizontalPadding withoutVerticalPadding>
            {head()}
          </ScrollContainer>
        )}
        {/* The filters that leave nothing can be taken back. */}
        {!hasList && sections.length === 0 && <PageNotFound name={page.name} />}
      </View>
      <ListSheets
        appliedFilters={appliedFilters}
        filterGroups={filterGroups}
        isLoading={isLoading}
        onDismiss={() => setSheet(undefined)}
        onFilter={operations.follow}
        onResetFilters={operations.reset}
        onResetSort={operations.resetSort}
        onSort={operations.sort}
        sheet={sheet?.kind === 'filters' && !canBeFiltered ? undefined : sheet}
        sort={page.sort}
      />
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, belowSections: { marginTop: theme.spacing(2) } });

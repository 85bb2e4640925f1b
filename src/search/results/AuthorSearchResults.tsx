import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { convertForeignLanguageString } from '#/core/text/text';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { useElsewhere } from '#/search/elsewhere';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import type { ResultsSearch } from './resultsVisit';
import { SearchResultsWithFilter } from './SearchResultsWithFilter';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__AUTHOR_SEARCH_RESULTS]: {
      /** A publisher or a series is looked up in the same way. */
      author_name: string;
      /** Further keys for the site's search. */
      author_key_search?: string;
      source_screen?: string;
      /** A product's number, to search for when the name finds nothing. */
      current_result?: string;
    };
  }
}

/** The books of one author, publisher or series. */
export function AuthorSearchResults() {
  const params = useParams(Routes.PDP__AUTHOR_SEARCH_RESULTS);
  const { author_name: name, author_key_search: keys, current_result: curResult } = params;
  const { width } = useResponsiveDimensions();
  const { openInstead } = useElsewhere();
  // Each record is a search of its own, so drawing the screen anew must not make one.
  const search = useMemo<ResultsSearch>(
    () => ({
      searchTerm: `"${name}"${keys ? `?${keys}` : ''}`,
      sortTerm: 'Best Sellers',
      searchMode: 'mode matchall',
      curResult,
    }),
    [name, keys, curResult],
  );
  const isFromAuthorsPage = params.source_screen === Routes.PDP__AUTHOR_DETAILS;

  return (
    <ScreenContainer>
      <Text
        accessibilityRole="header"
        style={[styles.heading, { marginHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}
      >
        {convertForeignLanguageString(name)}
        {isFromAuthorsPage && "'s Books"}
      </Text>
      <SearchResultsWithFilter openInstead={openInstead} search={search} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  heading: { ...theme.typography.heading2, color: theme.palette.grey1, marginVertical: theme.spacing(2) },
});

/*
 * Switches between suggestions for the typed words and the customer's history, according to
 * `contentType`. Choices from the suggestions and from the recent searches both leave through
 * `onChoose`, so the owner of the search handles them in one place.
 */
import { StyleSheet, View } from 'react-native';
import { RecentlyViewedItems } from '#/catalog/RecentlyViewedItems';
import { LL_HOME_SOURCE } from '#/core/analytics/events';
import { RecentSearches } from '#/search/tab/RecentSearches';
import { SearchAutocomplete } from '#/search/tab/SearchAutocomplete';
import { SearchPanelScroll } from '#/search/tab/SearchPanelScroll';
import { type ChosenSearch, SearchContentType, type SearchVisit } from '#/search/tab/searchVisit';
import { suggestionRows } from '#/search/tab/suggestionRows';
import { theme } from '#/ui/theme/theme';

type SearchPanelProps = {
  /**
   * `contentType` picks the branch here; all three fields go on to `suggestionRows`.
   */
  words: Pick<SearchVisit, 'contentType' | 'suggestions' | 'text'>;
  /**
   * A recent search arrives as a bare term and is wrapped as `{ searchTerm }`; a suggestion is
   * handed over as it comes.
   */
  onChoose: (choice: ChosenSearch) => void;
};

/** What stands below the search field while it is in use. */
export const SearchPanel = ({ words, onChoose }: SearchPanelProps) =>
  words.contentType === SearchContentType.AUTOCOMPLETE ? (
    <SearchAutocomplete onSelectAutocomplete={onChoose} rows={suggestionRows(words)} />
  ) : (
    <SearchPanelScroll>
      <View style={styles.history}>
        <RecentSearches onPressItem={(searchTerm) => onChoose({ searchTerm })} />
        <RecentlyViewedItems sourcePage={LL_HOME_SOURCE} />
      </View>
    </SearchPanelScroll>
  );

const styles = StyleSheet.create({ history: { paddingTop: theme.spacing(1) } });

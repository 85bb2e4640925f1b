/*
 * Shows the remembered search terms as rows and passes a pressed one to the owner, which starts
 * the search. The terms and the way to clear them come from a shared store, so the list follows
 * whatever is remembered or cleared elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { useRecentSearches } from '#/search/RecentSearchContext';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

/** What the customer has searched for lately, to be searched for again. */
export function RecentSearches({ onPressItem }: { onPressItem: (term: string) => void }) {
  // Each selector picks one value, so a change of anything else in the store doesn't render the
  // list again.
  const terms = useRecentSearches((recent) => recent.terms);
  const clearTerms = useRecentSearches((recent) => recent.clearTerms);
  // A search without words has none to show.
  const shownTerms = terms.filter(({ term }) => term.trim() !== '');
  // The header and CLEAR go together with the last row. This return has to stay below the hooks,
  // which React needs in the same order at every render.
  if (shownTerms.length === 0) return null;

  // A term is the key of its row, so the store must not hold the same one twice.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text headingLevel={2} style={styles.title} testID="searchScreen_recentSearchesHeader">
          Recent Searches
        </Text>
        <Touchable accessibilityLabel="cancel" hitSlop={12} onPress={clearTerms} testID="searchScreen_clearButton">
          <Text style={styles.clear}>CLEAR</Text>
        </Touchable>
      </View>
      {shownTerms.map(({ term }) => (
        <Touchable
          accessibilityLabel={term}
          key={term}
          onPress={() => onPressItem(term)}
          style={styles.row}
          testID={`searchScreen_recentSearches_${testIdOf(term)}`}
        >
          <Text numberOfLines={1} style={styles.term}>
            {term}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { marginBottom: spacing(4) },
  header: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', marginBottom: spacing(1) },
  title: { ...typography.heading3, color: palette.grey1 },
  clear: { ...typography.button.small, color: palette.linkGreen },
  row: { justifyContent: 'center', minHeight: 44 },
  term: { ...typography.body1, color: palette.grey1 },
});

/*
 * Draws the rows it is given, in their order, and hands back the choice of the pressed one
 * untouched. A row's look decides its appearance alone: a department is indented and begins with
 * "in", a page has a heavier style, and other rows are plain words.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { SearchPanelScroll } from './SearchPanelScroll';
import type { ChosenSearch } from './searchVisit';
import type { SuggestionRow } from './suggestionRows';

/**
 * The choice, not the label, is what gets searched: a row for the page "Shop Sale" may look for
 * "half price".
 */
type SearchAutocompleteProps = { rows: SuggestionRow[]; onSelectAutocomplete: (choice: ChosenSearch) => void };

/** What the typed words may mean. */
export const SearchAutocomplete = ({ rows, onSelectAutocomplete }: SearchAutocompleteProps) => (
  <SearchPanelScroll>
    {rows.map(({ label, look, choice }, position) => (
      <Touchable
        // biome-ignore lint/suspicious/noArrayIndexKey: the typed words may be a title as well
        key={`${look} ${label} ${position}`}
        onPress={() => onSelectAutocomplete(choice)}
        style={[styles.row, look === 'department' && styles.indented]}
        testID={`searchAutocompleteResult_${testIdOf(label)}`}
      >
        <Text numberOfLines={2} style={look === 'page' ? styles.page : styles.words}>
          {look === 'department' && <Text style={styles.in}>in </Text>}
          {label}
        </Text>
      </Touchable>
    ))}
  </SearchPanelScroll>
);

const { palette, spacing, typography } = theme;

/**
 * For a department, indented comes after row in the style list, so its minHeight of 40 replaces
 * the 48, while the vertical padding of row still applies.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 48, paddingVertical: spacing(1) },
  indented: { minHeight: 40, paddingLeft: spacing(2) },
  page: { ...typography.subTitle1, color: palette.grey1 },
  words: { ...typography.body1, color: palette.grey1 },
  in: { color: palette.grey3 },
});

/*
 * Lists what a typed text may refer to, in groups of stores, places and postal codes that cover
 * the whole area behind the search field. A press hands the suggestion back through one of two
 * callbacks: a store goes its own way, while a place or a postal code starts a search. With
 * nothing in any group an apology takes the place of the list, so the owner should show this only
 * when there is an answer.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useKeyboardHeight } from '#/platform/keyboardHeight';
import type { StoreSuggestion } from '#/stores/pickupService';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Touchable } from '#/ui/buttons/Touchable';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { FLOATING_HEIGHT } from './sheetHeights';
import type { Suggestions } from './useSuggestions';

type SearchSuggestionsProps = {
  searchSuggestions: Suggestions;
  /** A place or a postal code. */
  onSearch: (suggestion: StoreSuggestion) => void;
  /**
   * Gets the suggestion and not the details of a store, so whoever handles it has to find the
   * store from that.
   */
  onPressStoreSuggestion: (suggestion: StoreSuggestion) => void;
};

/** What the customer may mean by what they are typing. */
export function SearchSuggestions({ searchSuggestions, onSearch, onPressStoreSuggestion }: SearchSuggestionsProps) {
  const { width } = useResponsiveDimensions();
  // Added to the bottom padding, so the last suggestion can be scrolled clear of the keyboard; a
  // height of 300 adds 300. Without a height it adds nothing.
  const keyboardHeight = useKeyboardHeight() ?? 0;
  // A group may be absent altogether, which then counts the same as an empty one.
  const { stores = [], locations = [], zip = [] } = searchSuggestions;
  // The order here is the order on the screen. Empty groups drop out so that no title stands
  // alone: with two places and nothing else, only "Location" remains. Each group carries its own
  // handler, so the rendering below needn't know what kind of item it draws.
  const sections = [
    { title: 'Store', items: stores, onPress: onPressStoreSuggestion },
    { title: 'Location', items: locations, onPress: onSearch },
    { title: 'Zip Code', items: zip, onPress: onSearch },
  ].filter(({ items }) => items.length > 0);

  return (
    <ScrollView
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width), paddingBottom: spacing(2) + keyboardHeight },
      ]}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
    >
      {sections.length === 0 && (
        <NothingToShow
          description="Check that what you typed is what you were searching for."
          picture={imageAssets.search}
          title="We're sorry we didn't find anything for your search."
        />
      )}
      {sections.map(({ title, items, onPress }) => (
        <View key={title} style={styles.section}>
          <Text headingLevel={2} style={styles.title} testID={`storeSearch_sectionText_${testIdOf(title)}`}>
            {title}
          </Text>
          {items.map((item) => (
            <Touchable key={`${item.term} ${item.bopisQuery}`} onPress={() => onPress(item)} style={styles.item}>
              <Text style={styles.text} testID={`storeSearch_searchSuggestion_${testIdOf(item.term)}`}>
                {item.term}
              </Text>
            </Touchable>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The component reads spacing too, but only when it renders; the styles need it right away, so it
 * can't move below them.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
  content: { paddingTop: spacing(2) + FLOATING_HEIGHT },
  section: { marginBottom: spacing(3) },
  title: { ...typography.caption, color: palette.grey3, marginBottom: spacing(0.5) },
  item: { paddingVertical: spacing(1.5), borderBottomWidth: StyleSheet.hairlineWidth, borderColor: palette.grey5 },
  text: { ...typography.body1, color: palette.grey1 },
});

/*
 * Lays a search field and, on request, a CANCEL button side by side in one row. The kind of search
 * picks the placeholder and decides whether the barcode button may appear. The text itself stays
 * with the caller, whose value and handlers pass straight through to SearchInput.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { SearchTypesKeys } from '#/community/search/searchTypes';
import { goBack } from '#/navigation/service';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { CONTENT_VERTICAL_PADDING } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { SearchInput, type SearchInputProps } from './SearchInput';

const { BOOKS, READERS, QUESTIONS, ANSWERS, CATEGORIES } = SearchTypesKeys;

/**
 * The keys also define which values searchType accepts, so a new kind of search needs its
 * placeholder here before it can be passed in.
 */
const placeholders = {
  [BOOKS]: 'Search by Title, Author or ISBN',
  [READERS]: 'Search by Pen Name',
  [QUESTIONS]: 'Search by Topic, Genre, Title, or Author',
  [ANSWERS]: 'Search by Topic, Genre, Title, or Author',
  [CATEGORIES]: 'Search for Your Favorites',
};

type SearchFieldHeaderProps = Omit<SearchInputProps, 'noScanner' | 'placeholder'> & {
  searchType?: keyof typeof placeholders;
  /** Shows CANCEL, which leads back unless the next two say otherwise. */
  showBackButton?: boolean;
  closeKeyboardOnCancel?: boolean;
  onPressCancelButton?: () => void;
  /** Something above the bar keeps the distance already. */
  isInitiateSearch?: boolean;
};

/** The search field at the top of a screen, ready to be typed into unless told otherwise. Only books have a barcode. */
export function SearchFieldHeader({ searchType = BOOKS, autoFocus = true, style, ...props }: SearchFieldHeaderProps) {
  // Takes out the header's own props, so that the spread into SearchInput carries only what that
  // component declares.
  const { showBackButton, closeKeyboardOnCancel, onPressCancelButton, isInitiateSearch, ...field } = props;

  function cancel() {
    // The caller's handler needs both props: with onPressCancelButton alone, or
    // closeKeyboardOnCancel alone, the press simply goes back.
    if (!closeKeyboardOnCancel || !onPressCancelButton) return goBack();
    Keyboard.dismiss();
    onPressCancelButton();
  }

  return (
    <View style={[styles.bar, isInitiateSearch && styles.closeToTop, style]}>
      <SearchInput
        {...field}
        autoFocus={autoFocus}
        noScanner={searchType !== BOOKS}
        placeholder={placeholders[searchType]}
        style={styles.field}
      />
      {showBackButton && (
        <Touchable accessibilityLabel="cancel" hitSlop={12} onPress={cancel} testID="searchInputCancelButton">
          <Text style={styles.cancel}>CANCEL</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(2), paddingVertical: CONTENT_VERTICAL_PADDING },
  closeToTop: { paddingTop: 0 },
  field: { flex: 1 },
  cancel: { ...theme.typography.button.regular, color: theme.palette.linkGreen },
});

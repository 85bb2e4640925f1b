/*
 * Holds the search field above the stores, with controls that change with its state. The text
 * belongs to the owner, which gets each change and the return key; only focus and the wait for a
 * location are kept here. An empty field offers the customer's location, a filled one a button to
 * clear it, and a focused one also a way to cancel.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { nav } from '#/ui/assets/nav';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { TextField } from '#/ui/fields/TextField';
import { Icon } from '#/ui/Icon';
import type { TextInput } from '#/ui/text/TextInput';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { CancelSearchButton } from './CancelSearchButton';
import { FLOATING_HEIGHT } from './sheetHeights';

type SearchHeaderProps = {
  value: string;
  onValueChange: (text: string) => void;
  onReturnPress: () => void;
  /** The text goes, and what was found stays. */
  onReset: () => void;
  /**
   * The spinner turns until this promise settles, so it should settle only when the location has
   * been dealt with.
   */
  onPressCurrentLocation: () => Promise<void>;
};

/**
 * Serves as both the placeholder and the spoken label, so the field keeps its name once the
 * placeholder has given way to text.
 */
const EXAMPLES = 'Search by city, state, or zip code';

/** Asks around where the customer wants to look for stores. */
export function SearchHeader({ value, onValueChange, onReturnPress, onReset, ...props }: SearchHeaderProps) {
  const { width } = useResponsiveDimensions();
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInput>(null);
  const { isBusy, run } = useBusy();

  // Clears the text but leaves the focus alone, so the customer can type on at once. Cancel does
  // both.
  const clearButton = (
    <Button accessibilityLabel="Clear text" icon onPress={onReset} testID="searchStores_textField_searchCloseButton">
      <Icon source={icons.searchClose} testID="searchStores_textField_searchCloseIcon" />
    </Button>
  );
  const locateButton = (
    <Button
      accessibilityLabel="center on your location"
      icon
      onPress={() => run(props.onPressCurrentLocation)}
      showSpinner={isBusy}
      testID="searchStores_textField_centerLocationButton"
    >
      <Icon source={icons.myLocation} testID="searchStores_textField_centerLocationIcon" />
    </Button>
  );
  return (
    <View style={[styles.row, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
      <TextField
        accessibilityLabel={EXAMPLES}
        autoCapitalize="none"
        autoCorrect={false}
        endAdornment={value ? clearButton : locateButton}
        inputRef={field}
        isAndroidPlaceholder
        onBlur={() => setIsFocused(false)}
        onChange={onValueChange}
        onFocus={() => setIsFocused(true)}
        onSubmitEditing={onReturnPress}
        placeholder={EXAMPLES}
        returnKeyType="search"
        startAdornment={<Icon source={nav.topBar.loupe} testID="searchStores_textField_startAdornmentIcon" />}
        style={styles.field}
        takesDigits
        testID="searchStores_SearchBar"
        value={value}
      />
      {isFocused && (
        <CancelSearchButton
          cancelPressed={() => {
            // Cancelling empties the text first and then gives up the focus. The blur sets
            // isFocused to false through onBlur, and that takes the cancel button away.
            onReset();
            field.current?.blur();
          }}
        />
      )}
    </View>
  );
}

/**
 * With a floating height the row lies over what is below it, and box-none lets touches beside the
 * field through. At zero it takes up space of its own on a white ground.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: theme.spacing(1),
    ...(FLOATING_HEIGHT > 0
      ? { position: 'absolute', zIndex: 1, left: 0, right: 0, pointerEvents: 'box-none' }
      : { backgroundColor: theme.palette.white }),
  },
  field: { flex: 1 },
});

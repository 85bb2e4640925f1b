import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { nav } from '#/ui/assets/nav';
import { Button } from '#/ui/buttons/Button';
import { TextField } from '#/ui/fields/TextField';
import { Icon } from '#/ui/Icon';
import type { TextInput } from '#/ui/text/TextInput';

/** The parameter in which the barcode scanner gets what to call with the product's number. @public */
export const ON_SCAN_SUCCESS_CALLBACK_PARAM = '_onScanSuccessCallback';

export type SearchInputProps = {
  value: string;
  onChange: (text: string) => void;
  /** The customer has pressed the keyboard's search key. */
  onSubmit: () => void;
  /** The customer has pressed the clear button. */
  onReset?: () => void;
  onFocus?: () => void;
  /** Called with the number that the barcode scanner has read. */
  onBarcodeScannedSuccess?: (ean: string) => void;
  /** Offers no barcode scanner. */
  noScanner?: boolean;
  placeholder?: string;
  autoFocus?: boolean;
  inputRef?: Ref<TextInput>;
  style?: StyleProp<ViewStyle>;
};

/** A field to search with. Empty, it offers the barcode scanner instead of being cleared. */
export function SearchInput(props: SearchInputProps) {
  const { value, onChange, onSubmit, onReset, onBarcodeScannedSuccess, placeholder = 'Search' } = props;

  const clearButton = (
    <Button icon accessibilityLabel="Clear text" testID="searchTab_searchFieldClearButton" onPress={onReset}>
      <Icon source={icons.searchClose} size={20} />
    </Button>
  );
  const scanButton = (
    <Button
      icon
      accessibilityLabel="scan a barcode"
      testID="searchTab_searchFieldBarcodeButton"
      onPress={() =>
        navigate(Routes.SEARCH__BARCODE_SCAN, { [ON_SCAN_SUCCESS_CALLBACK_PARAM]: onBarcodeScannedSuccess })
      }
    >
      <Icon source={nav.scanbar} />
    </Button>
  );

  return (
    <View style={props.style} testID="searchTab_searchFieldContainer">
      <TextField
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus={props.autoFocus}
        endAdornment={value ? clearButton : !props.noScanner && scanButton}
        inputRef={props.inputRef}
        isAndroidPlaceholder
        onChange={onChange}
        onFocus={props.onFocus}
        onSubmitEditing={onSubmit}
        placeholder={placeholder}
        returnKeyType="search"
        startAdornment={<Icon source={nav.topBar.loupe} testID="searchTab_searchField_searchIcon" />}
        takesDigits
        testID="searchTab_searchField"
        value={value}
      />
    </View>
  );
}

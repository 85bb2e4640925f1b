import { cloneElement, isValidElement, type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { Text } from '#/ui/text/Text';
import { TextInput, type TextInputProps } from '#/ui/text/TextInput';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { FloatingLabel } from './FloatingLabel';
import { FormHelperText } from './FormHelperText';
import { useAnnouncement, useErrorClearing, useFieldError } from './fieldErrors';

const isAndroid = phoneSystem === 'android';

/** A helper text longer than this gets a taller line. */
const LONG_HELPER_TEXT = 120;

export type TextFieldProps = Omit<TextInputProps, 'onChange' | 'style' | 'ref'> & {
  /** Lies in the box and rises above the text. A missing `value`, unlike an empty one, raises it too. */
  label?: string;
  value?: string;
  /** Called with the new text. */
  onChange?: (text: string) => void;
  disabled?: boolean;
  /** With `formFieldId`: shows the form's error message of this field and clears it when the text changes. */
  formId?: string;
  formFieldId?: string;
  helperText?: string;
  /** Shown in place of an error or hint. */
  customErrorMessage?: string;
  startAdornment?: ReactNode;
  endAdornment?: ReactNode;
  inputRef?: Ref<TextInput>;
  inputStyle?: ViewStyle & { text?: StyleProp<TextStyle> };
  noBorder?: boolean;
  /** An error shows as the red border only. */
  onlyShowErrorBorder?: boolean;
  onlyBackgroundInput?: boolean;
  /** The label keeps its colour in case of an error. */
  isChangeHint?: boolean;
  /** On Android: draws the placeholder as a text of one line over the box. */
  isAndroidPlaceholder?: boolean;
  /** The error may hold one link. */
  isJSXError?: boolean;
  autoFocusHelperText?: boolean;
  /** A screen reader says a new error or hint. */
  pronunciateError?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function TextField({
  label,
  value,
  onChange,
  placeholder,
  numberOfLines,
  disabled = false,
  formId,
  formFieldId,
  helperText,
  customErrorMessage,
  startAdornment,
  endAdornment,
  onFocus,
  onBlur,
  inputRef,
  inputStyle = {},
  noBorder = false,
  onlyShowErrorBorder = false,
  onlyBackgroundInput = false,
  isChangeHint = false,
  isAndroidPlaceholder = false,
  isJSXError = false,
  autoFocusHelperText: _,
  pronunciateError = false,
  testID,
  style,
  ...inputProps
}: TextFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const error = useFieldError(formId, formFieldId);
  useErrorClearing(formId, formFieldId, value);

  const hasError = error !== undefined;
  const helperLine = (hasError ? error : helperText) ?? '';
  const showsHelperLine = helperLine !== '' && !onlyShowErrorBorder;
  useAnnouncement(pronunciateError && showsHelperLine ? helperLine : '', customErrorMessage);

  const { text: textStyle, ...boxStyle } = inputStyle;
  const { supportingError, primaryGreen, grey1, grey2, grey3, grey4 } = theme.palette;
  const isMultiline = numberOfLines !== undefined;
  const drawsPlaceholder = isAndroid && isAndroidPlaceholder;

  const restingBorder = noBorder ? 'transparent' : grey4;
  const activeBorder = isFocused ? primaryGreen : restingBorder;

  return (
    <View style={[!onlyBackgroundInput && styles.background, style]} testID={testID ?? 'textFieldComponent'}>
      <View
        style={[styles.box, { borderColor: hasError ? supportingError : activeBorder }, boxStyle]}
        testID={testID ?? 'textField'}
      >
        {startAdornment && (
          <View style={styles.startAdornment} testID="searchTab_searchField_startAdornment">
            {startAdornment}
          </View>
        )}
        <View style={styles.inputArea}>
          {label && (
            <FloatingLabel
              color={hasError && !isChangeHint ? supportingError : grey2}
              isRaised={Boolean(startAdornment || placeholder) || isFocused || value !== ''}
            >
              {label}
            </FloatingLabel>
          )}
          {drawsPlaceholder && placeholder && value === '' && (
            <Text
              numberOfLines={1}
              style={[theme.typography.body1, styles.drawnPlaceholder, startAdornment ? styles.atStart : null]}
              testID={`textField_placeholder_${testIdOf(placeholder)}`}
            >
              {placeholder}
            </Text>
          )}
          <TextInput
            accessibilityLabel={drawsPlaceholder ? '' : (placeholder ?? spokenLabel(label))}
            multiline={isMultiline}
            numberOfLines={numberOfLines}
            placeholderTextColor={grey2}
            selectTextOnFocus={!isAndroid}
            {...inputProps}
            editable={!disabled}
            onBlur={(event) => {
              setIsFocused(false);
              onBlur?.(event);
            }}
            onChangeText={onChange}
            onFocus={(event) => {
              onFocus?.(event);
              setIsFocused(true);
            }}
            placeholder={drawsPlaceholder ? undefined : placeholder}
            ref={inputRef}
            returnKeyType={inputProps.returnKeyType ?? returnKeyOf(inputProps.keyboardType)}
            style={[
              theme.typography.body1,
              styles.input,
              label ? styles.inputUnderLabel : styles.inputAlone,
              startAdornment ? styles.besideStart : null,
              endAdornment ? styles.besideEnd : null,
              isMultiline && (isAndroid ? styles.topAligned : { minHeight: theme.spacing(2) * numberOfLines }),
              { color: disabled ? grey3 : grey1 },
              textStyle,
            ]}
            testID={`searchTab_searchField_placeHolder_${testIdOf(placeholder ?? label ?? '')}`}
            value={value}
          />
        </View>
        {endAdornment && (
          <View style={styles.endAdornment} testID="searchTab_searchField_endAdornment">
            {withSpokenLabel(endAdornment)}
          </View>
        )}
      </View>
      {showsHelperLine && (
        <FormHelperText
          error={hasError}
          errorHight={helperLine.length > LONG_HELPER_TEXT}
          isJSXError={isJSXError}
          style={styles.helperLine}
        >
          {customErrorMessage ?? helperLine}
        </FormHelperText>
      )}
    </View>
  );
}

const IOS_EDITING_HINT = ' edit box, double-tap to enter text, double-tap and hold to long press';

const spokenLabel = (label = '') => (label ? `${label}, ${isAndroid ? '' : IOS_EDITING_HINT}` : '');

/** Number pads have no key of their own to finish with. */
const returnKeyOf = (keyboardType: TextInputProps['keyboardType']) =>
  keyboardType === 'numeric' || keyboardType === 'phone-pad' ? 'done' : undefined;

/** Most end adornments clear the field; one that does something else says so itself. */
function withSpokenLabel(adornment: ReactNode) {
  if (!isValidElement<{ accessibilityLabel?: string }>(adornment)) return adornment;
  return cloneElement(adornment, { accessibilityLabel: adornment.props.accessibilityLabel ?? 'Clear text' });
}

const styles = StyleSheet.create({
  background: { backgroundColor: theme.palette.white },
  box: {
    flexDirection: 'row',
    minHeight: theme.spacing(7),
    borderWidth: 1,
    borderRadius: 2,
    backgroundColor: theme.palette.white,
  },
  inputArea: { flex: 1, justifyContent: 'center' },
  input: { flexGrow: 1, margin: 0, paddingLeft: 16, paddingRight: 16, outlineStyle: 'solid', outlineWidth: 0 },
  inputUnderLabel: { paddingTop: 21, paddingBottom: 5 },
  inputAlone: { paddingTop: 15, paddingBottom: 15 },
  besideStart: { paddingLeft: 0 },
  besideEnd: { paddingRight: 0 },
  topAligned: { textAlignVertical: 'top' },
  startAdornment: { justifyContent: 'center', paddingHorizontal: 12 },
  endAdornment: { justifyContent: 'center', paddingHorizontal: 12 },
  drawnPlaceholder: { position: 'absolute', left: 16, right: 16, color: theme.palette.grey2, pointerEvents: 'none' },
  atStart: { left: 0 },
  helperLine: { marginVertical: 4 },
});

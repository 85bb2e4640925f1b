import { cloneElement, isValidElement, type ReactNode, type Ref, useId, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import type { TextInput, TextInputProps } from '#/ui/text/TextInput';
import { theme } from '#/ui/theme/theme';
import { FieldInput } from './FieldInput';
import { FloatingLabel } from './FloatingLabel';
import { FormHelperText } from './FormHelperText';
import { useErrorClearing, useFieldError } from './fieldErrors';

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
  /** Names the field together with the line below it. */
  sectionTestID?: string;
};

export function TextField({
  label,
  value,
  onChange,
  placeholder,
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
  sectionTestID = testID,
  style,
  ...inputProps
}: TextFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const helperId = useId();
  const error = useFieldError(formId, formFieldId);
  const clearError = useErrorClearing(formId, formFieldId);

  const hasError = error !== undefined;
  const helperLine = (hasError ? error : helperText) ?? '';
  const showsHelperLine = helperLine !== '' && !onlyShowErrorBorder;
  useAnnouncement(pronunciateError && showsHelperLine ? helperLine : '', customErrorMessage);

  const { text: textStyle, ...boxStyle } = inputStyle;
  const { supportingError, primaryGreen, grey2, grey4 } = theme.palette;

  const restingBorder = noBorder ? 'transparent' : grey4;
  const activeBorder = isFocused ? primaryGreen : restingBorder;

  return (
    <View style={[!onlyBackgroundInput && styles.background, style]} testID={sectionTestID ?? 'textFieldComponent'}>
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
          {label ? (
            <FloatingLabel
              color={hasError && !isChangeHint ? supportingError : grey2}
              isRaised={Boolean(startAdornment || placeholder) || isFocused || value !== ''}
            >
              {label}
            </FloatingLabel>
          ) : null}
          <FieldInput
            {...inputProps}
            accessibilityHint={error || inputProps.accessibilityHint}
            aria-describedby={showsHelperLine ? helperId : undefined}
            aria-invalid={hasError}
            editable={!disabled}
            hasEndAdornment={Boolean(endAdornment)}
            hasStartAdornment={Boolean(startAdornment)}
            isAndroidPlaceholder={isAndroidPlaceholder}
            label={label}
            onBlur={(event) => {
              setIsFocused(false);
              onBlur?.(event);
            }}
            onChangeText={(text) => {
              clearError();
              onChange?.(text);
            }}
            onFocus={(event) => {
              onFocus?.(event);
              setIsFocused(true);
            }}
            placeholder={placeholder}
            ref={inputRef}
            style={textStyle}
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
          id={helperId}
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
  startAdornment: { justifyContent: 'center', paddingHorizontal: 12 },
  endAdornment: { justifyContent: 'center', paddingHorizontal: 12 },
  helperLine: { marginVertical: 4 },
});

import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { cutsPlaceholders, phoneSystem } from '#/platform/os';
import { Text } from '#/ui/text/Text';
import { TextInput, type TextInputProps } from '#/ui/text/TextInput';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

const isAndroid = phoneSystem === 'android';

type FieldInputProps = TextInputProps & {
  label?: string;
  hasStartAdornment: boolean;
  hasEndAdornment: boolean;
  /** On Android, and in a browser: draws the placeholder as a text of one line over the input. */
  isAndroidPlaceholder: boolean;
  style?: StyleProp<TextStyle>;
};

/** The input of a text field, with room for the label that has risen above it. */
export function FieldInput({
  label = '',
  hasStartAdornment,
  hasEndAdornment,
  isAndroidPlaceholder,
  style,
  ...props
}: FieldInputProps) {
  const { placeholder, numberOfLines, returnKeyType = returnKeyOf(props.keyboardType) } = props;
  const isMultiline = numberOfLines !== undefined;
  const drawsPlaceholder = isAndroidPlaceholder && (isAndroid || cutsPlaceholders) && Boolean(placeholder);

  return (
    <>
      {drawsPlaceholder && props.value === '' && (
        <Text
          numberOfLines={1}
          style={[
            theme.typography.body1,
            styles.placeholder,
            label ? styles.placeholderUnderLabel : null,
            hasStartAdornment && styles.placeholderAtStart,
          ]}
          testID={`textField_placeholder_${testIdOf(placeholder ?? '')}`}
        >
          {placeholder}
        </Text>
      )}
      <TextInput
        accessibilityLabel={drawsPlaceholder ? '' : (placeholder ?? spokenLabel(label))}
        multiline={isMultiline}
        placeholderTextColor={theme.palette.grey2}
        // In a longer text, the next letter would wipe all of it.
        selectTextOnFocus={!isAndroid && !isMultiline}
        testID={`searchTab_searchField_placeHolder_${testIdOf(placeholder ?? label)}`}
        {...props}
        placeholder={drawsPlaceholder ? undefined : placeholder}
        returnKeyType={returnKeyType}
        style={[
          styles.input,
          label ? styles.underLabel : styles.alone,
          isMultiline && styles.multiline,
          // The number alone gives a phone's field no height.
          isMultiline && { minHeight: theme.spacing(2) * numberOfLines },
          isMultiline && label ? styles.multilineUnderLabel : null,
          hasStartAdornment && styles.besideStart,
          hasEndAdornment && styles.besideEnd,
          props.editable === false && styles.disabled,
          style,
        ]}
      />
    </>
  );
}

const IOS_EDITING_HINT = ' edit box, double-tap to enter text, double-tap and hold to long press';

const spokenLabel = (label: string) => (label ? `${label}, ${isAndroid ? '' : IOS_EDITING_HINT}` : '');

/** Number pads have no key of their own to finish with. */
const returnKeyOf = (keyboardType: TextInputProps['keyboardType']) =>
  keyboardType === 'numeric' || keyboardType === 'phone-pad' ? 'done' : undefined;

const styles = StyleSheet.create({
  input: {
    ...theme.typography.body1,
    flexGrow: 1,
    margin: 0,
    paddingLeft: 16,
    paddingRight: 16,
    color: theme.palette.grey1,
    // The box shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  underLabel: { paddingTop: 21, paddingBottom: 5 },
  alone: { paddingTop: 15, paddingBottom: 15 },
  multiline: { textAlignVertical: 'top' },
  // Long texts scroll below the label, not through it.
  multilineUnderLabel: { marginTop: 24, paddingTop: 0 },
  besideStart: { paddingLeft: 0 },
  besideEnd: { paddingRight: 0 },
  disabled: { color: theme.palette.grey3 },
  placeholder: { position: 'absolute', left: 16, right: 16, color: theme.palette.grey2, pointerEvents: 'none' },
  // It stands in the middle of the box, as low as the text.
  placeholderUnderLabel: { paddingTop: 16 },
  placeholderAtStart: { left: 0 },
});

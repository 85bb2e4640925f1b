/*
 * Draws a form field that shows its label and the chosen option, and unfolds the list of options
 * when pressed. The caller owns the value; the component itself remembers only whether the list is
 * open. Errors come from the shared form store by way of `formId` and `formFieldId`, and choosing
 * an option clears them before the caller hears of the new value.
 */
import { useState } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { FormHelperText } from '#/ui/fields/FormHelperText';
import { useErrorClearing } from '#/ui/fields/fieldErrors';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useFormError } from './useFormError';

type SelectProps = {
  label: string;
  data: readonly { label: string; value: string }[];
  /** The value of the chosen option; empty for none. */
  value: string;
  /**
   * Called for a press on the option that is already chosen, too, so it does not always mean a
   * change.
   */
  onChange: (value: string) => void;
  icon?: ImageSourcePropType;
  /**
   * Names the form whose messages are looked up. Without it the field never shows an error.
   */
  formId?: string;
  formFieldId?: string;
  /** Stands below the field while nothing is wrong. */
  helperText?: string;
  /** An error shows by its colour only. */
  onlyShowErrorBorder?: boolean;
  /** The label keeps its colour in case of an error. */
  isChangeHint?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Characters that the line below the field may have before it counts as long: 120 is still short,
 * 121 is long.
 */
const LONG_TEXT = 120;

/** A field that folds its options out below itself. */
export function Select(props: SelectProps) {
  const { label, data, value, onChange, icon = icons.expand, formId, formFieldId } = props;
  const [isOpen, setIsOpen] = useState(false);
  const { hasError, error } = useFormError(formId, formFieldId);
  const clearError = useErrorClearing(formId, formFieldId);

  // A value that matches no option leaves this undefined. The label then keeps its large style, no
  // option text stands below it and no radio button is checked.
  const chosen = data.find((option) => option.value === value);
  // The cases are tried in order: `onlyShowErrorBorder` leaves the line empty whatever happens,
  // then an error takes the place of the helper text. The final `|| ''` turns a missing helper
  // text into an empty string, which the check further down relies on. Without a `formFieldId`,
  // `hasError` can be true while `error` is empty, so the field turns red and no line appears.
  const line = props.onlyShowErrorBorder ? '' : (hasError ? error : props.helperText) || '';
  return (
    <View style={props.style}>
      <Touchable
        accessibilityLabel={`${label}, ${isOpen ? 'double-tap to collapse' : 'Collapsed, double-tap to expand, button'}`}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.field, hasError && styles.wrongField]}
      >
        <View style={styles.texts}>
          <Text
            style={[chosen ? styles.raisedLabel : styles.label, hasError && !props.isChangeHint && styles.wrongLabel]}
          >
            {label}
          </Text>
          {chosen && <Text style={styles.option}>{chosen.label}</Text>}
        </View>
        <Icon source={icon} style={isOpen && styles.turned} />
      </Touchable>
      {isOpen && (
        <View accessibilityRole="radiogroup" style={styles.list}>
          {data.map((option) => (
            <Touchable
              accessibilityRole="radio"
              accessibilityState={{ checked: option === chosen }}
              key={option.value}
              onPress={() => {
                setIsOpen(false);
                // Clearing comes before `onChange`, so that it cannot take away a message that the
                // caller sets in answer to the new value.
                clearError();
                onChange(option.value);
              }}
              style={[styles.row, option === chosen && styles.chosenRow]}
            >
              <Text style={styles.option}>{option.label}</Text>
            </Touchable>
          ))}
        </View>
      )}
      {line !== '' && (
        <FormHelperText error={hasError} errorHight={line.length > LONG_TEXT} style={styles.line}>
          {line}
        </FormHelperText>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The styles for an error, a turned icon or a chosen row hold just what differs. They have to come
 * after the base style in the arrays above, because later entries win.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: spacing(7),
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderRadius: 2,
    borderColor: palette.grey4,
    backgroundColor: palette.white,
  },
  wrongField: { borderColor: palette.supportingError },
  texts: { flex: 1 },
  label: { ...typography.body1, color: palette.grey2 },
  raisedLabel: { ...typography.caption, color: palette.grey2 },
  wrongLabel: { color: palette.supportingError },
  option: { ...typography.body1, color: palette.grey1 },
  turned: { transform: [{ rotate: '180deg' }] },
  // Begins behind the lower edge of the field.
  list: { marginTop: -1, borderWidth: 1, borderColor: palette.grey4, backgroundColor: palette.white },
  row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: spacing(2) },
  chosenRow: { backgroundColor: palette.lightDisabledGrey },
  line: { marginVertical: spacing(0.5) },
});

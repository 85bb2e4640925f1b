/*
 * Draws a checkbox with the sentence of agreement, a link to the terms, an error if there is one
 * and a fixed note about emails. Whether the box is ticked is the caller's state, while the error
 * is read from the shared form store under `formId` and `formFieldId`. Pressing the box clears the
 * error and then tells the caller; pressing the link does neither.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { FormHelperText } from '#/ui/fields/FormHelperText';
import { useErrorClearing } from '#/ui/fields/fieldErrors';
import type { Focusable } from '#/ui/fields/formTypes';
import { useFocusTarget } from '#/ui/fields/useFocusTarget';
import { Icon } from '#/ui/Icon';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useFormError } from './useFormError';

type TermsAndConditionsProps = {
  isSelected: boolean;
  /**
   * Called for ticking and unticking alike and without a value, so the caller has to flip
   * `isSelected` itself.
   */
  onSelect: () => void;
  /** Shows the terms. */
  onPress: () => void;
  formId?: string;
  formFieldId?: string;
  /** A screen reader says a new error. */
  pronunciateError?: boolean;
  /**
   * Goes through `useFocusTarget` to the checkbox alone, so focus lands on the control to be
   * ticked and not on the link.
   */
  inputRef?: (control: Focusable | null) => void;
};

/** The box to tick for those who agree to the terms. */
export function TermsAndConditions(props: TermsAndConditionsProps) {
  const { isSelected, onSelect, onPress, formId, formFieldId, pronunciateError, inputRef } = props;
  // Only the text is taken, not `hasError`. With a field id, a message against another field of
  // the same form therefore changes nothing here.
  const { error } = useFormError(formId, formFieldId);
  const clearError = useErrorClearing(formId, formFieldId);
  // A hook has to run on every render, so the condition sits in the argument: an empty string
  // stands for nothing to say.
  useAnnouncement(pronunciateError ? error : '');
  const box = useFocusTarget(inputRef);

  return (
    <View>
      <View style={styles.row}>
        <Touchable
          accessibilityLabel={`Checkbox ${isSelected ? 'checked' : 'unchecked'}, I agree to the Terms & Conditions, double tap to edit`}
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isSelected }}
          hitSlop={8}
          onPress={() => {
            // An old refusal goes away on any press of the box, even one that unticks it. It does
            // not return until something sets a message in the store again.
            clearError();
            onSelect();
          }}
          ref={box}
        >
          <Icon source={isSelected ? icons.checkboxChecked : icons.checkboxUnchecked} />
        </Touchable>
        <Text style={styles.text}>I agree to the</Text>
        <Touchable accessibilityRole="link" hitSlop={8} onPress={onPress}>
          <Text style={styles.link}>{'Terms & Conditions'}</Text>
        </Touchable>
      </View>
      {error !== '' && (
        <FormHelperText error style={styles.error}>
          {error}
        </FormHelperText>
      )}
      <Text style={styles.note}>
        You may receive emails regarding this submission. Any emails will include the ability to opt-out of future
        communications.
      </Text>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { ...typography.body2, color: palette.grey1, marginLeft: spacing(1), marginRight: spacing(0.5) },
  link: { ...typography.body2, color: palette.linkGreen, textDecorationLine: 'underline' },
  error: { marginTop: spacing(1) },
  note: { ...typography.caption, color: palette.grey3, lineHeight: 17, marginTop: spacing(1) },
});

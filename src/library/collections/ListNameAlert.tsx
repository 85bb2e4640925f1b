/*
 * Wraps a text field and a single button in an Alert for naming a list. The caller owns the text,
 * the checks and what the button does.
 */
import { StyleSheet, View } from 'react-native';
import { TextField, type TextFieldProps } from '#/ui/fields/TextField';
import { Alert, type AlertButton } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type ListNameAlertProps = {
  isOpen: boolean;
  onDismiss: () => void;
  title: string;
  text: string;
  field: TextFieldProps;
  button: AlertButton;
};

/** Asks what a list shall be called. */
export function ListNameAlert({ text, field, button, ...alert }: ListNameAlertProps) {
  /** The return key does the same as the button. */
  function submit() {
    // The return key doesn't go through the button, so it has to respect the disabled state
    // itself.
    if (button.disabled) return;
    // onDismiss runs first, so onPress must not depend on state that onDismiss has just cleared.
    alert.onDismiss();
    button.onPress();
  }
  // The props after the spread of field win over any of the same name in it.
  return (
    <Alert
      {...alert}
      buttons={[button]}
      customBody={
        <View style={styles.body}>
          <Text style={styles.text}>{text}</Text>
          <TextField {...field} onSubmitEditing={submit} returnKeyType="go" />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: theme.spacing(2) },
  text: { ...theme.typography.body2, color: theme.palette.grey2, textAlign: 'center' },
});

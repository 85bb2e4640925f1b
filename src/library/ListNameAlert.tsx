import { StyleSheet, View } from 'react-native';
import { TextField, type TextFieldProps } from '#/ui/fields/TextField';
import { Alert, type AlertButton, type AlertProps } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type ListNameAlertProps = Pick<AlertProps, 'isOpen' | 'onDismiss' | 'title' | 'cancelText'> & {
  text: string;
  field: TextFieldProps;
  button: AlertButton;
};

/** Asks what a list shall be called. */
export function ListNameAlert({ text, field, button, ...alert }: ListNameAlertProps) {
  /** The return key does the same as the button, unless the field belongs to a form that leads it. */
  function submit() {
    if (button.disabled) return;
    alert.onDismiss();
    button.onPress();
  }
  return (
    <Alert
      {...alert}
      buttons={[button]}
      customBody={
        <View style={styles.body}>
          <Text style={styles.text}>{text}</Text>
          <TextField onSubmitEditing={submit} returnKeyType="go" {...field} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: theme.spacing(2) },
  text: { ...theme.typography.body2, color: theme.palette.grey2, textAlign: 'center' },
});

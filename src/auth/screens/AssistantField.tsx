/*
 * Puts a text field above its error message, found by the same form and field ids; callers may
 * override the capitalising and correcting defaults, but not the return key, which is set after
 * their props.
 */
import { View } from 'react-native';
import { FormError } from '#/ui/fields/FormError';
import { useFieldError } from '#/ui/fields/fieldErrors';
import { TextField, type TextFieldProps } from '#/ui/fields/TextField';

/** A field of the password assistant. */
export function AssistantField({ errorTestID, ...fieldProps }: TextFieldProps & { errorTestID: string }) {
  const error = useFieldError(fieldProps.formId, fieldProps.formFieldId);
  return (
    <View style={{ gap: 4 }}>
      <TextField autoCapitalize="none" autoCorrect={false} onlyShowErrorBorder {...fieldProps} returnKeyType="go" />
      <FormError testID={errorTestID}>{error}</FormError>
    </View>
  );
}

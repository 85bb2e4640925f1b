import { View } from 'react-native';
import { PASSWORD_ASSISTANT } from '#/auth/session/passwordRequests';
import { FormError } from '#/ui/fields/FormError';
import { useFieldError } from '#/ui/fields/fieldErrors';
import { TextField, type TextFieldProps } from '#/ui/fields/TextField';

type AssistantFieldProps = TextFieldProps & { formFieldId: string; errorTestID: string };

/** A field of the password assistant. Its return key goes on. */
export function AssistantField({ errorTestID, ...fieldProps }: AssistantFieldProps) {
  const error = useFieldError(PASSWORD_ASSISTANT, fieldProps.formFieldId);
  return (
    <View style={{ gap: 4 }}>
      <TextField
        autoCapitalize="none"
        autoCorrect={false}
        formId={PASSWORD_ASSISTANT}
        onlyShowErrorBorder
        returnKeyType="go"
        submitBehavior="submit"
        {...fieldProps}
      />
      <FormError testID={errorTestID}>{error}</FormError>
    </View>
  );
}

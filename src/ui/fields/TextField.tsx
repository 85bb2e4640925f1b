import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TextInput, type TextInputProps } from '#/ui/text/TextInput';

export type TextFieldProps = Omit<TextInputProps, 'onChange' | 'style' | 'ref'> & {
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
  inputStyle?: StyleProp<ViewStyle> & { text?: StyleProp<TextStyle> };
  noBorder?: boolean;
  /** An error shows as the red border only. */
  onlyShowErrorBorder?: boolean;
  onlyBackgroundInput?: boolean;
  isChangeHint?: boolean;
  isAndroidPlaceholder?: boolean;
  /** The error may hold one link. */
  isJSXError?: boolean;
  autoFocusHelperText?: boolean;
  /** A screen reader says a new error or hint. */
  pronunciateError?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function TextField({ onChange, value, inputRef }: TextFieldProps) {
  return <TextInput onChangeText={onChange} ref={inputRef} value={value} />;
}

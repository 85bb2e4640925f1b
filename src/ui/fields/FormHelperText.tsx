import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '#/ui/text/Text';

export type FormHelperTextProps = {
  children?: string;
  /** Any value but an empty one: the line tells of an error. */
  error?: unknown;
  /** Room for a long text. */
  errorHight?: boolean;
  /** The text may hold one link. */
  isJSXError?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function FormHelperText({ children }: FormHelperTextProps) {
  return <Text>{children}</Text>;
}

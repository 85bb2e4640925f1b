import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';

export type RadioButtonProps = {
  /** A text with `text`, else any content. */
  children?: ReactNode;
  onPress?: () => void;
  selected?: boolean;
  disabled?: boolean;
  /** A check box instead of a radio circle. */
  checkboxStyle?: boolean;
  text?: boolean;
  iconStyle?: 'small';
  showSpinner?: boolean;
  accessible?: boolean;
  accessibilityHint?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function RadioButton({ children, onPress }: RadioButtonProps) {
  return <Touchable onPress={onPress}>{children}</Touchable>;
}

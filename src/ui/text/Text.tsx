import { Text as NativeText, type TextProps } from 'react-native';

/** Text that keeps the theme's size, whatever text size the phone is set to. */
export function Text(props: TextProps) {
  return <NativeText allowFontScaling={false} {...props} />;
}

import type { Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, type TextInstance } from 'react-native';
import { textKeys } from '#/ui/pressKeys';

export type TextProps = NativeTextProps & {
  /** For a heading below the screen's own, which is 1. Phones know headings only; a browser tells their levels apart. */
  headingLevel?: number;
  ref?: Ref<TextInstance>;
};

/** Text that keeps the theme's size, whatever text size the phone is set to. */
export function Text({ headingLevel, ...props }: TextProps) {
  const heading = headingLevel ? ({ accessibilityRole: 'header', 'aria-level': headingLevel } as const) : {};
  return <NativeText allowFontScaling={false} {...heading} {...textKeys(props.onPress)} {...props} />;
}

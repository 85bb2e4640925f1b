import type { ComponentProps } from 'react';
import { TextInput as NativeTextInput } from 'react-native';

/** What a reference to a text input gives: focus(), blur() and the like. */
export type TextInput = NativeTextInput;

/** A text input that keeps the theme's size, whatever text size the phone is set to. */
export function TextInput(props: ComponentProps<typeof NativeTextInput>) {
  return <NativeTextInput allowFontScaling={false} {...props} />;
}

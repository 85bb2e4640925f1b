import type { Ref } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type TextInputInstance,
} from 'react-native';

/** What a reference to a text input gives: `focus()`, `blur()` and the like. */
export type TextInput = TextInputInstance;

export type TextInputProps = NativeTextInputProps & { ref?: Ref<TextInput> };

/** A text input that keeps the theme's size, whatever text size the phone is set to. */
export function TextInput(props: TextInputProps) {
  // A browser knows the behaviour by its older name only.
  const blurOnSubmit = props.submitBehavior && props.submitBehavior === 'blurAndSubmit';
  return <NativeTextInput allowFontScaling={false} blurOnSubmit={blurOnSubmit} {...props} />;
}

/** The text input that the customer is typing into, if any. */
export const focusedTextInput = () => NativeTextInput.State.currentlyFocusedInput();

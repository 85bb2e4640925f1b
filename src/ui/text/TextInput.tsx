import { type Ref, useContext } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type TextInputInstance,
} from 'react-native';
import { OnWork } from '#/ui/screens/onWork';

/** What a reference to a text input gives: `focus()`, `blur()` and the like. */
export type TextInput = TextInputInstance;

export type TextInputProps = NativeTextInputProps & { ref?: Ref<TextInput> };

/** A text input that keeps the theme's size, whatever text size the phone is set to. */
export function TextInput(props: TextInputProps) {
  const onWork = useContext(OnWork);
  // A browser knows the behaviour by its older name only.
  const blurOnSubmit = props.submitBehavior && props.submitBehavior === 'blurAndSubmit';
  const type = (text: string) => {
    // A phone may tell the text once more when the keyboard goes.
    if (text !== props.value) onWork?.();
    props.onChangeText?.(text);
  };
  return <NativeTextInput allowFontScaling={false} blurOnSubmit={blurOnSubmit} {...props} onChangeText={type} />;
}

/** The text input that the customer is typing into, if any. */
export const focusedTextInput = () => NativeTextInput.State.currentlyFocusedInput();

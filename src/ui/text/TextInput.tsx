import { type Ref, useContext } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type TextInputInstance,
} from 'react-native';
import { withPlainDigits } from '#/core/text/digits';
import { OnWork } from '#/ui/screens/onWork';

/** What a reference to a text input gives: `focus()`, `blur()` and the like. */
export type TextInput = TextInputInstance;

export type TextInputProps = NativeTextInputProps & {
  ref?: Ref<TextInput>;
  /** Numbers may stand in it: the digits of any script become 0 to 9. A field with a number pad needn't say so. */
  takesDigits?: boolean;
};

/** A text input that keeps the theme's size, whatever text size the phone is set to. */
export function TextInput({ takesDigits, ...props }: TextInputProps) {
  const onWork = useContext(OnWork);
  // A browser knows the behaviour by its older name only.
  const blurOnSubmit = props.submitBehavior && props.submitBehavior === 'blurAndSubmit';
  const readsNumbers = takesDigits ?? hasNumberPad(props);
  const type = (typed: string) => {
    const text = readsNumbers ? withPlainDigits(typed) : typed;
    // A phone may tell the text once more when the keyboard goes.
    if (text !== props.value) onWork?.();
    props.onChangeText?.(text);
  };
  return <NativeTextInput allowFontScaling={false} blurOnSubmit={blurOnSubmit} {...props} onChangeText={type} />;
}

/** It writes the digits of the language that the customer has typed in last. */
const hasNumberPad = ({ keyboardType, inputMode }: NativeTextInputProps) =>
  /^(numeric|decimal|tel|(number|decimal|phone)-pad)$/.test(inputMode ?? keyboardType ?? '');

/** The text input that the customer is typing into, if any. */
export const focusedTextInput = () => NativeTextInput.State.currentlyFocusedInput();

import { useRef } from 'react';
import type { TextInput } from '#/ui/text/TextInput';
import type { TextFieldProps } from './TextField';

type ReturnKeyProps = Pick<TextFieldProps, 'inputRef' | 'onSubmitEditing' | 'returnKeyType' | 'submitBehavior'>;

/** Has the return key lead from one text field of a form to the next, and do at the last one what the form is for. */
export function useReturnKey<Field extends string>() {
  const inputs = useRef(new Map<Field, TextInput | null>());

  return (field: Field, next?: Field | (() => void)): ReturnKeyProps => ({
    inputRef: (input) => {
      inputs.current.set(field, input);
    },
    ...(typeof next === 'string'
      ? { onSubmitEditing: () => inputs.current.get(next)?.focus(), returnKeyType: 'next', submitBehavior: 'submit' }
      : { onSubmitEditing: next, returnKeyType: next ? 'go' : 'done' }),
  });
}

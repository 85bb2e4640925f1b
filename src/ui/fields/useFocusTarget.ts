import { useContext, useImperativeHandle, useRef } from 'react';
import { Keyboard, type ViewInstance } from 'react-native';
import { turnTo } from '#/platform/turnTo';
import { ScrollArea } from '#/ui/screens/scrollArea';
import type { Focusable } from './formTypes';

/** For a field that nobody types into. A form that leads there puts the keyboard away and shows the field. */
export function useFocusTarget(inputRef: ((control: Focusable | null) => void) | undefined) {
  const view = useRef<ViewInstance>(null);
  const area = useContext(ScrollArea);
  useImperativeHandle(inputRef, () => ({
    focus() {
      Keyboard.dismiss();
      if (view.current) turnTo(view.current, area?.current ?? null);
    },
  }));
  return view;
}

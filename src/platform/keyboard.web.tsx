import { type PropsWithChildren, type Ref, useEffect } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, View, type ViewProps } from 'react-native';

// The browser itself brings a focused field into view.

export function KeyboardProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    document.addEventListener('mousedown', stayInField);
    return () => document.removeEventListener('mousedown', stayInField);
  }, []);
  return children;
}

const TEXT_FIELD = 'textarea, input:not([type=checkbox])';

/**
 * As on a phone, a press on a button leaves the customer in the field where they type. Otherwise the error that a field
 * shows when it is left could move the button away before the press has ended.
 */
function stayInField(event: MouseEvent) {
  const pressed = event.target instanceof Element && event.target.closest('input, textarea, button, a, [tabindex="0"]');
  const isButton = pressed && !pressed.matches(TEXT_FIELD);
  if (isButton && document.activeElement?.matches(TEXT_FIELD)) event.preventDefault();
}

export const WebPageRoom = View;

type KeyboardAvoidingViewProps = ViewProps & { behavior?: string; automaticOffset?: boolean };

export function KeyboardAvoidingView({ behavior: _, automaticOffset: __, ...props }: KeyboardAvoidingViewProps) {
  return <View {...props} />;
}

type KeyboardAwareScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollViewInstance>;
  bottomOffset?: number;
  disableScrollOnKeyboardHide?: boolean;
};

export function KeyboardAwareScrollView({
  bottomOffset: _bottomOffset,
  disableScrollOnKeyboardHide: _disableScrollOnKeyboardHide,
  ...props
}: KeyboardAwareScrollViewProps) {
  return <ScrollView {...props} />;
}

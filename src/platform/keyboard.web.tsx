import type { PropsWithChildren, Ref } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';

// The browser itself brings a focused field into view.

export function KeyboardProvider({ children }: PropsWithChildren) {
  return children;
}

type KeyboardAvoidingViewProps = ViewProps & { behavior?: string; automaticOffset?: boolean };

export function KeyboardAvoidingView({ behavior: _, automaticOffset: __, ...props }: KeyboardAvoidingViewProps) {
  return <View {...props} />;
}

type KeyboardAwareScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollView>;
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

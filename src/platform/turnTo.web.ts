import type { Text, View } from 'react-native';

/** A browser scrolls to what takes the focus. What no key leads to can only take it when it says so. */
export function turnTo(view: View | Text) {
  const element = view as unknown as HTMLElement;
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus();
}

import type { KeyboardEvent } from 'react';
import type { AccessibilityRole, TextProps } from 'react-native';

// In a browser only views with the role of a button or a link hear the keys that a customer would press them with.

/** The space key ticks boxes, chooses circles and turns to tabs. */
export const boxKeys = (role: AccessibilityRole) =>
  role === 'button' || role === 'link' ? {} : { onKeyDownCapture: pressWith(' ') };

/** The tab key stops at a text that can be pressed, and the enter key presses it. */
export const textKeys = (onPress: TextProps['onPress']) =>
  onPress ? { tabIndex: 0, onKeyDown: pressWith('Enter') } : {};

const pressWith = (key: string) => (event: KeyboardEvent<HTMLElement>) => {
  if (event.key !== key || event.target !== event.currentTarget) return;
  event.preventDefault();
  event.stopPropagation();
  if (!event.repeat) event.currentTarget.click();
};

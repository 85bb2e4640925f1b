import type { KeyboardEvent } from 'react';
import type { AccessibilityRole } from 'react-native';

/** In a browser the space key presses views with the role of a button. It has to reach boxes, circles and tabs too. */
export const spaceKey = (role: AccessibilityRole) =>
  role === 'button' || role === 'link' ? {} : { onKeyDownCapture: keepPageStill, onKeyUp: press };

const isOwnSpace = ({ key, target, currentTarget }: KeyboardEvent) => key === ' ' && target === currentTarget;

function keepPageStill(event: KeyboardEvent) {
  if (isOwnSpace(event)) event.preventDefault();
}

function press(event: KeyboardEvent<HTMLElement>) {
  if (isOwnSpace(event)) event.currentTarget.click();
}

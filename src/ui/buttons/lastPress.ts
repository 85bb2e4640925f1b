import type { GestureResponderEvent, HostInstance } from 'react-native';

let pressed: HostInstance | undefined;

/** A test may press without an event. */
export function notePress(event?: GestureResponderEvent) {
  const view = event?.currentTarget;
  pressed = typeof view === 'object' ? view : undefined;
}

/** What the customer has pressed last. */
export const lastPressed = () => pressed;

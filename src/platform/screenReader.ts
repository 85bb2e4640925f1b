import { useEffect, useState } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { untilInFront } from './appState';

export const isScreenReaderRunning = () => AccessibilityInfo.isScreenReaderEnabled().catch(() => false);

const AT_ONCE_MS = 1000;
let last = { text: '', time: 0 };

/**
 * Has a running screen reader say a text, after what it is saying already, or when the customer is back. Without one nothing
 * happens. What a toast and a field tell at once is said once.
 */
export async function announce(text: string) {
  if (!(await isScreenReaderRunning())) return;
  await untilInFront();
  const time = Date.now();
  const isSaid = text === last.text && time - last.time < AT_ONCE_MS;
  last = { text, time };
  if (!isSaid) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** Has a running screen reader go on at a view, and say it. */
export async function turnScreenReaderTo(view: HostInstance) {
  const isRunning = await isScreenReaderRunning();
  if (isRunning && view.isConnected) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

export function useIsScreenReaderOn() {
  const [isRunning, setIsRunning] = useState(false);
  useEffect(() => {
    isScreenReaderRunning().then(setIsRunning);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsRunning);
    return () => subscription.remove();
  }, []);
  return isRunning;
}

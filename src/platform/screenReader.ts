import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

export const isScreenReaderRunning = () => AccessibilityInfo.isScreenReaderEnabled().catch(() => false);

/** Has a running screen reader say a text, after what it is saying already. Without one nothing happens. */
export async function announce(text: string) {
  if (await isScreenReaderRunning()) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** Whether the customer hears of a button before they find it, and so needs more time to press it. */
export function useHasToFindButtons() {
  const [isRunning, setIsRunning] = useState(false);
  useEffect(() => {
    isScreenReaderRunning().then(setIsRunning);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsRunning);
    return () => subscription.remove();
  }, []);
  return isRunning;
}

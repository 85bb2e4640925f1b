import { AccessibilityInfo } from 'react-native';

/** Has a running screen reader say a text, after what it is saying already. Without one nothing happens. */
export async function announce(text: string) {
  const isRunning = await AccessibilityInfo.isScreenReaderEnabled().catch(() => false);
  if (isRunning) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

import { AccessibilityInfo } from 'react-native';

export const isScreenReaderRunning = () => AccessibilityInfo.isScreenReaderEnabled().catch(() => false);

/** Has a running screen reader say a text, after what it is saying already. Without one nothing happens. */
export async function announce(text: string) {
  if (await isScreenReaderRunning()) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

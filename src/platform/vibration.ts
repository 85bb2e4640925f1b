import * as Haptics from 'expo-haptics';

/** One short pulse after something succeeded. Never fails: a phone without the motor stays still. */
export function vibrateOnce() {
  Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success).catch(() => {});
}

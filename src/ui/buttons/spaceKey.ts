import type { AccessibilityRole } from 'react-native';

/** Phones press by themselves what a keyboard has led to. */
export const spaceKey = (_role: AccessibilityRole): object => ({});

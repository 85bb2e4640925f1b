import type { AccessibilityRole, TextProps } from 'react-native';

// Phones press by themselves what a keyboard has led to.

export const boxKeys = (_role: AccessibilityRole): object => ({});

export const textKeys = (_onPress: TextProps['onPress']): object => ({});

/*
 * Draws a one-line heading that screen readers announce as a header, with a ref through which
 * callers reach its text.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInstance } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Names a screen that nobody came to from another. */
export const HeaderHeading = ({ children, ref }: { children?: string; ref?: Ref<TextInstance> }) => (
  <Text accessibilityRole="header" numberOfLines={1} ref={ref} style={styles.heading}>
    {children}
  </Text>
);

/**
 * The spread comes first, so that the font and spacing after it win.
 */
const styles = StyleSheet.create({
  heading: { ...theme.typography.title, fontFamily: 'PoynterOSDisp-Bold', letterSpacing: 0.93, flex: 1 },
});

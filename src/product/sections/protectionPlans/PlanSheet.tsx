import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** The sheet about the protection plans. */
export const PlanSheet = ({ children, ...sheet }: Omit<ComponentProps<typeof ModalControl>, 'header'>) => (
  <ModalControl
    fullContent
    header={
      <Text accessibilityRole="header" style={styles.header}>
        PAGELYN Protect™
      </Text>
    }
    hideHandleBar
    {...sheet}
  >
    <View style={styles.content}>{children}</View>
  </ModalControl>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { ...typography.heading2, color: palette.grey1, textAlign: 'center', marginHorizontal: 56 },
  content: { paddingVertical: spacing(2), gap: spacing(3) },
});

/*
 * Gives the sheets about protection plans the same title and spacing. All other props go straight
 * to `ModalControl`; they are spread last, so a caller can override `fullContent`, while the type
 * leaves out `header`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { theme } from '#/ui/theme/theme';

/** The sheet about the protection plans. */
export const PlanSheet = ({ children, ...sheet }: Omit<ComponentProps<typeof ModalControl>, 'header'>) => (
  <ModalControl fullContent header={<SheetTitle text="PAGELYN Protect™" />} {...sheet}>
    <View style={styles.content}>{children}</View>
  </ModalControl>
);

const { spacing } = theme;

const styles = StyleSheet.create({
  content: { paddingVertical: spacing(2), gap: spacing(3) },
});

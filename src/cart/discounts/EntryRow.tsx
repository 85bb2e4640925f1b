/*
 * Lays out a field that takes the free width beside a contained button, whose press, spinner and
 * disabled state come straight from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';

type EntryRowProps = Pick<ButtonProps, 'disabled' | 'onPress' | 'showSpinner' | 'testID'> & {
  /** The field. */
  children: ReactNode;
  /**
   * The text on the button. It is split from the button props because it is passed as the button's
   * child.
   */
  label: string;
};

/** A field for a code, and beside it the button that applies it. */
export const EntryRow = ({ children, label, ...button }: EntryRowProps) => (
  <View style={styles.row}>
    <View style={styles.field}>{children}</View>
    <Button {...button} style={styles.button} variant="contained">
      {label}
    </Button>
  </View>
);

const { spacing } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(1.5) },
  field: { flex: 1 },
  button: { height: spacing(7), minWidth: spacing(13) },
});

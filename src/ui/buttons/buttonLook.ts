import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '#/ui/theme/theme';

/** What a button looks like. */
export type ButtonLook = {
  /** Anything but "outlined" and "contained" gives a plain text button. */
  variant?: 'outlined' | 'contained' | (string & {});
  disabled?: boolean;
  /** Shows a spinner; meanwhile the button takes no presses. */
  showSpinner?: boolean;
  selected?: boolean;
  isError?: boolean;
  linkGreen?: boolean;
  /** Stays at the bottom of its parent. The content above needs `withAnchor` of the scroll container. */
  isAnchor?: boolean;
  /** As wide and tall as an anchored button, but in the flow. */
  large?: boolean;
  /** A contained button in this width keeps the height of its label. */
  isFixHeight?: boolean;
  flex?: boolean;
};

const { palette } = theme;

export function areaStyle(look: ButtonLook): StyleProp<ViewStyle> {
  const { variant, selected, isFixHeight } = look;
  const isOff = look.disabled || look.showSpinner;
  const isPadded = look.isAnchor || look.large;
  const base = [styles.area, look.flex && styles.flex];

  if (variant === 'contained') {
    const backgroundColor = isOff ? palette.disabledGrey : palette.primaryGreen;
    return [base, styles.rounded, isPadded && !isFixHeight && styles.padded, { backgroundColor }];
  }
  const fadable = [base, isPadded && styles.padded, isOff && styles.faded];
  if (variant !== 'outlined') return fadable;
  return [
    fadable,
    styles.rounded,
    !isPadded && styles.outlinedPadding,
    selected
      ? { backgroundColor: palette.grey5 }
      : { backgroundColor: palette.white, borderWidth: 1, borderColor: signalColor(look) ?? palette.grey2 },
  ];
}

export function labelColor(look: ButtonLook) {
  if (look.variant === 'outlined' && look.selected) return palette.grey2;
  return signalColor(look) ?? (look.variant === 'contained' ? palette.white : palette.grey1);
}

function signalColor({ isError, linkGreen }: ButtonLook) {
  if (isError) return palette.supportingError;
  return linkGreen ? palette.linkGreen : undefined;
}

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  flex: { flex: 1 },
  rounded: { borderRadius: 2 },
  padded: { padding: 16 },
  outlinedPadding: { paddingVertical: 8, paddingHorizontal: 16 },
  faded: { opacity: 0.5 },
});

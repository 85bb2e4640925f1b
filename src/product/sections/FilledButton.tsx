/*
 * Fixes the size and variant of Button and adds a background colour from the palette.
 */
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';

/**
 * The two omitted props are set here, so callers can't choose them.
 */
type FilledButtonProps = Omit<ButtonProps, 'variant' | 'large'> & { color?: 'primaryBlue' | 'secondaryBlue' };

/** The wide button that leads towards the cart. */
export function FilledButton({ color = 'primaryBlue', ...props }: FilledButtonProps) {
  // While disabled or busy, the button gets no palette colour and its label turns grey.
  const isOff = props.disabled || props.showSpinner;
  return (
    <Button
      large
      style={[styles.button, !isOff && { backgroundColor: theme.palette[color] }]}
      textStyle={isOff && styles.offLabel}
      variant="contained"
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  // With an icon as without.
  button: { minHeight: 49 },
  offLabel: { color: theme.palette.grey2 },
});

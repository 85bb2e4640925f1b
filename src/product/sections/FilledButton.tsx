import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';

type FilledButtonProps = Omit<ButtonProps, 'variant' | 'large'> & { color?: 'primaryBlue' | 'secondaryBlue' };

/** The wide button that leads towards the cart. */
export const FilledButton = ({ color = 'primaryBlue', style, ...props }: FilledButtonProps) => (
  <Button
    large
    style={[!props.disabled && !props.showSpinner && { backgroundColor: theme.palette[color] }, style]}
    variant="contained"
    {...props}
  />
);

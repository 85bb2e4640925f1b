/*
 * Draws a full-width row of icon and text on a plain `Button`, which brings the wait between
 * presses, the fading and the spinner. The row is passed as content with `icon`, so the button's
 * own text styles don't reach the label, and its colour is set here.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { Button } from './Button';

type IconLabelButtonProps = {
  icon: ImageSourcePropType;
  label: string;
  onPress: () => void;
  /** For what can't be undone. */
  warning?: boolean;
  disabled?: boolean;
  /**
   * Takes no presses meanwhile, and the entry fades to half its opacity just as a disabled one
   * does.
   */
  showSpinner?: boolean;
};

/** An entry of a menu in a sheet. */
export const IconLabelButton = ({ icon, label, warning, ...press }: IconLabelButtonProps) => (
  <Button {...press} accessibilityLabel={label} icon maxWidth style={styles.area}>
    <View style={styles.row}>
      <Icon color={warning ? palette.supportingError : undefined} source={icon} />
      <Text style={[styles.label, warning && styles.warning]}>{label}</Text>
    </View>
  </Button>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  area: { justifyContent: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), minHeight: 48 },
  label: { ...typography.body1, color: palette.grey1 },
  warning: { color: palette.supportingError },
});

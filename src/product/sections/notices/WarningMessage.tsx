/*
 * Draws one row: an icon and, beside it, the message. When the caller brings an icon, it takes the
 * place of the standard warning sign.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type WarningMessageProps = {
  warningMessage: string;
  /** A message with an icon of its own is set larger. */
  warningIcon?: ImageSourcePropType;
};

/** Something to know before buying. */
export const WarningMessage = ({ warningMessage, warningIcon }: WarningMessageProps) => (
  <View style={styles.row} testID="pdpScreen_productWarningMessage">
    <Icon source={warningIcon ?? icons.warning} />
    <Text style={[styles.text, warningIcon !== undefined && styles.large]}>{warningMessage}</Text>
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * `large` comes after `text` in the style list, so the body2 values win over the caption ones,
 * while `flex: 1` stays and lets a long message wrap beside the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  text: { ...typography.caption, flex: 1, lineHeight: 18, color: palette.grey2 },
  large: { ...typography.body2, color: palette.grey2 },
});

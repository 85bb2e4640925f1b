import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

export type WarningMessageProps = { warningMessage: string; warningIcon?: ImageSourcePropType };

/** Something to know before buying. */
export const WarningMessage = ({ warningMessage, warningIcon = icons.warning }: WarningMessageProps) => (
  <View style={styles.row} testID="pdpScreen_productWarningMessage">
    <Icon source={warningIcon} />
    <Text style={styles.text}>{warningMessage}</Text>
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  text: { ...typography.caption, flex: 1, lineHeight: 18, color: palette.grey2 },
});

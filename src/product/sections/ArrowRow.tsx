import { StyleSheet } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type ArrowRowProps = { title: string; onPress: () => void; isHeading?: boolean; testID?: string };

/** A line that leads to another screen. */
export const ArrowRow = ({ title, onPress, isHeading, testID }: ArrowRowProps) => (
  <Touchable onPress={onPress} style={styles.row} testID={testID}>
    <Text style={[isHeading ? typography.heading3 : typography.body1, styles.title]}>{title}</Text>
    <Icon color={theme.palette.linkGreen} size={22} source={icons.arrowRight} />
  </Touchable>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingVertical: spacing(1.5) },
  title: { flex: 1, color: palette.grey1 },
});

import { StyleSheet } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type ArrowRowProps = { title: string; onPress: () => void; isHeading?: boolean; testID?: string };

/** A line that leads to another screen. */
export const ArrowRow = ({ title, onPress, isHeading, testID }: ArrowRowProps) => (
  <Touchable onPress={onPress} style={[styles.row, isHeading && styles.heading]} testID={testID}>
    <Text style={[isHeading ? typography.heading3 : typography.body1, styles.title]}>{title}</Text>
    <Icon color={theme.palette.linkGreen} size={22} source={icons.arrowRight} />
  </Touchable>
);

const { palette, spacing, typography } = theme;

/** What a row has above and below its text, to be pressed. */
export const ROW_PADDING = spacing(1.5);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingVertical: ROW_PADDING },
  // The page keeps its distance to the text, as with any other heading.
  heading: { marginVertical: -ROW_PADDING },
  title: { flex: 1, color: palette.grey1 },
});

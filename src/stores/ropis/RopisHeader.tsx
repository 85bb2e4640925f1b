/*
 * Draws a back arrow and the title "Store Pickup" as one button, so a press on either calls
 * onPressBack; which page comes next is up to the parent.
 */
import { StyleSheet } from 'react-native';
import { nav } from '#/ui/assets/nav';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Stands over a page that leads back to the reservation. */
export const RopisHeader = ({ onPressBack }: { onPressBack: () => void }) => (
  <Touchable
    accessibilityLabel="back to ROPIS button"
    accessibilityRole="button"
    onPress={onPressBack}
    style={styles.row}
  >
    <Icon source={nav.topBar.back} />
    <Text numberOfLines={1} style={styles.title}>
      Store Pickup
    </Text>
  </Touchable>
);

const { palette, spacing, typography } = theme;

/**
 * The title fills the row and is cut to one line; the wide right padding keeps it clear of that
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingVertical: spacing(1.5),
    paddingLeft: spacing(2),
    paddingRight: spacing(7),
  },
  title: { ...typography.subTitle1, flex: 1, color: palette.grey1 },
});

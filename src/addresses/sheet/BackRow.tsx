/*
 * Draws an arrow and a label as one touchable that leads back, for sheets that show it where a
 * title would stand.
 */
import { StyleSheet } from 'react-native';
import { nav } from '#/ui/assets/nav';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type BackRowProps = {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Falls back to the label with "Back to" before it, such as "Back to Add Payment", since the
   * visible text alone doesn't say that it leads back.
   */
  accessibilityLabel?: string;
  testID?: string;
  iconTestID?: string;
  textTestID?: string;
};

/** The way back within a sheet, in the place of its title. */
export const BackRow = ({ label, accessibilityLabel = `Back to ${label}`, ...props }: BackRowProps) => (
  <Touchable
    accessibilityLabel={accessibilityLabel}
    disabled={props.disabled}
    hitSlop={12}
    onPress={props.onPress}
    style={styles.row}
    testID={props.testID}
  >
    <Icon size={20} source={nav.topBar.back} testID={props.iconTestID} />
    <Text style={styles.label} testID={props.textTestID}>
      {label}
    </Text>
  </Touchable>
);

/**
 * The row is only as wide as its content, so a press far to the right of the label does nothing.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    minHeight: 32,
    marginHorizontal: 24,
    marginBottom: 20,
  },
  label: { ...theme.typography.subTitle1, color: theme.palette.grey1 },
});

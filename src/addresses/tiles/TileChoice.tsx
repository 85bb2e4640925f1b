/*
 * Draws the radio row of a tile: an icon, or a spinner while the choice is being made, next to a
 * label. It holds no state; the host passes in whether the row is selected or busy and gets the
 * presses. The three test IDs are gathered by the rest parameter and go to the row, the icon and
 * the text.
 */
import { StyleSheet } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Spinner } from '#/ui/screens/Spinner';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type TileChoiceProps = {
  /** What a press does, or has done. */
  label: string;
  /** What is chosen, for a screen reader. */
  of: string;
  isSelected: boolean;
  /**
   * Swaps the icon for a spinner and is announced as busy; `onPress` is passed on all the same.
   */
  isBusy?: boolean;
  onPress: () => void;
  testID?: string;
  iconTestID?: string;
  textTestID?: string;
};

/** The upper line of a tile: whether it is the chosen one. */
export const TileChoice = ({ label, of, isSelected, isBusy, onPress, ...testIDs }: TileChoiceProps) => (
  <Touchable
    accessibilityLabel={`${label}, ${of}`}
    accessibilityRole="radio"
    accessibilityState={{ checked: isSelected, selected: isSelected, busy: isBusy }}
    hitSlop={8}
    onPress={onPress}
    style={styles.row}
    testID={testIDs.testID}
  >
    {isBusy ? (
      <Spinner accessibilityLabel="loading" size="small" style={styles.spinner} />
    ) : (
      <Icon source={isSelected ? icons.radioSelected : icons.radioDeselected} testID={testIDs.iconTestID} />
    )}
    <Text style={[styles.label, isSelected && styles.selected]} testID={testIDs.textTestID}>
      {label}
    </Text>
  </Touchable>
);

const { palette, typography } = theme;

/**
 * `selected` follows `label` in the style list, so its grey replaces the green.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  spinner: { width: 24, height: 24 },
  label: { ...typography.button.small, color: palette.linkGreen, textTransform: 'uppercase' },
  selected: { color: palette.grey3 },
});

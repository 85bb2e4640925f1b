/*
 * Draws the row that stands for a finished checkout step: a ticked icon where the number was, the
 * title, and a link that hands control back through `onEdit`. It keeps no state, so the caller
 * decides what is shown once editing begins.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { StepIcon } from './StepIcon';

type DoneHeadingProps = {
  /**
   * Also makes the icon's spoken label: "Shipping Address" is read as "Shipping Address, step
   * completed".
   */
  title: string;
  onEdit: () => void;
  /**
   * Read out instead of the bare word EDIT, so it should name what is edited.
   */
  editLabel: string;
  iconTestID?: string;
  titleTestID?: string;
  editTestID?: string;
};

/** The name of a step of checkout that is complete, and the way back into it. */
export const DoneHeading = ({ title, onEdit, editLabel, ...testIDs }: DoneHeadingProps) => (
  <View style={styles.row}>
    <StepIcon label={`${title}, step completed`} source={icons.checkboxCheckedCircle} testID={testIDs.iconTestID} />
    <Text accessibilityRole="header" style={styles.title} testID={testIDs.titleTestID}>
      {title}
    </Text>
    <Touchable accessibilityLabel={editLabel} hitSlop={12} onPress={onEdit} testID={testIDs.editTestID}>
      <Text style={styles.edit}>EDIT</Text>
    </Touchable>
  </View>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...typography.heading3, flex: 1, color: palette.grey1 },
  edit: { ...typography.button.small, lineHeight: 20, color: palette.linkGreen },
});

import { StyleSheet } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type TagLabelProps = {
  text: string;
  isSelected: boolean;
  onSelect: () => void;
  /** Shows by an icon, too, whether it is selected. */
  withIcon?: boolean;
};

/** A pill to choose; several of them fill a row and wrap. */
export function TagLabel({ text, isSelected, onSelect, withIcon }: TagLabelProps) {
  return (
    <Touchable
      accessibilityLabel={`${text}, ${isSelected ? 'selected' : 'unselect'}`}
      onPress={onSelect}
      style={[styles.pill, isSelected && styles.selected]}
    >
      <Text style={[styles.text, isSelected && styles.selectedText]}>{text.trim()}</Text>
      {withIcon && <Icon size={16} source={isSelected ? icons.checkboxCheckedCircle : icons.addCircle} />}
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing(1),
    height: 32,
    margin: spacing(0.5),
    paddingHorizontal: spacing(1.5),
    borderWidth: 1,
    borderRadius: 16,
    borderColor: palette.grey4,
    backgroundColor: palette.white,
  },
  selected: { backgroundColor: palette.disabledGrey },
  text: { ...typography.body2, color: palette.grey1 },
  selectedText: { ...typography.subTitle2, color: palette.grey1 },
});

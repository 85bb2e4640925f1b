import { StyleSheet } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type ReviewsFilterItemProps = { text: string; isSelected: boolean; accessibilityLabel: string; onPress: () => void };

/** A chip of the filter bar: a group to choose from, or a choice to take back. */
export function ReviewsFilterItem({ text, isSelected, accessibilityLabel, onPress }: ReviewsFilterItemProps) {
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected]}
    >
      <Text style={isSelected ? styles.selectedText : styles.text}>{text.trim()}</Text>
      {isSelected ? (
        <Icon size={20} source={icons.icon_close} />
      ) : (
        <Icon color={theme.palette.grey3} size={20} source={icons.down} />
      )}
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(0.5),
    height: 32,
    paddingLeft: spacing(1.5),
    paddingRight: spacing(1),
    borderWidth: 1,
    borderRadius: 16,
    borderColor: palette.grey4,
  },
  selected: { backgroundColor: palette.disabledGrey },
  text: { ...typography.body2, color: palette.grey1 },
  selectedText: { ...typography.subTitle2, color: palette.grey1 },
});

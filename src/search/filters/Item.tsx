import { StyleSheet } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import type { Chip } from './chips';

type ItemProps = {
  chip: Chip;
  onSelect: (id: string, name: string) => void;
  /** Chosen on this phone; the chip's own `selected` is what the list says of itself. */
  selected?: boolean;
  /** Never shows that it can be closed. */
  disableIcons?: boolean;
  listName?: string;
  /** Stands among the filters in force. */
  activeFitlers?: boolean;
};

/** A pill with a choice. */
export function Item({ chip, onSelect, selected, disableIcons, listName = '', activeFitlers }: ItemProps) {
  const { id, name } = chip;
  const isSelected = Boolean(selected || chip.selected);
  const icon = isSelected && !disableIcons ? icons.actionClose : chip.dropdownIcon && icons.chevronDown;
  const testID = testIdOf(name);
  return (
    <Touchable
      accessibilityLabel={spokenLabel({ name, listName, isSelected: Boolean(chip.selected), activeFitlers })}
      accessibilityState={{ selected: isSelected }}
      hitSlop={4}
      onPress={chip.onPressOverride ?? (() => onSelect(id, name))}
      style={[styles.chip, isSelected && styles.selected]}
      testID={`searchScreen_filterChip_${testID}`}
    >
      <Text style={[styles.name, selected && styles.chosenName]} testID={`searchScreen_filterChipNameText_${testID}`}>
        {name}
      </Text>
      {icon && <Icon size={16} source={icon} testID={`searchScreen_filterChipIcon_${testID}`} />}
    </Touchable>
  );
}

type Spoken = { name: string; listName: string; isSelected: boolean; activeFitlers?: boolean };

function spokenLabel({ name, listName, isSelected, activeFitlers }: Spoken) {
  if (activeFitlers) return `clear, ${name}`;
  return isSelected
    ? `pressed, ${name}, double tap to activate`
    : `${name} in ${listName} list, double tap to activate`;
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing(0.5),
    minHeight: 36,
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderRadius: 18,
    borderColor: palette.grey5,
    backgroundColor: palette.white,
  },
  selected: { backgroundColor: palette.lightDisabledGrey },
  name: { ...typography.body2, color: palette.grey1 },
  chosenName: { ...typography.subTitle2 },
});

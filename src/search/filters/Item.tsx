import { icons } from '#/ui/assets/icons';
import { Pill } from '#/ui/buttons/Pill';
import { Icon } from '#/ui/Icon';
import { testIdOf } from '#/ui/text/testId';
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
export function Item({ chip, onSelect, selected = false, disableIcons, listName = '', activeFitlers }: ItemProps) {
  const { id, name } = chip;
  const isSelected = Boolean(selected || chip.selected);
  const icon = isSelected && !disableIcons ? icons.actionClose : chip.dropdownIcon && icons.chevronDown;
  const testID = testIdOf(name);
  return (
    <Pill
      accessibilityLabel={spokenLabel({ name, listName, isSelected: Boolean(chip.selected), activeFitlers })}
      // One that opens a sheet is no choice itself.
      accessibilityState={chip.onPressOverride ? undefined : { selected: isSelected }}
      icon={icon && <Icon size={16} source={icon} testID={`searchScreen_filterChipIcon_${testID}`} />}
      isBold={selected}
      isSelected={isSelected}
      onPress={chip.onPressOverride ?? (() => onSelect(id, name))}
      testID={`searchScreen_filterChip_${testID}`}
      text={name}
      textTestID={`searchScreen_filterChipNameText_${testID}`}
    />
  );
}

type Spoken = { name: string; listName: string; isSelected: boolean; activeFitlers?: boolean };

function spokenLabel({ name, listName, isSelected, activeFitlers }: Spoken) {
  if (activeFitlers) return `clear, ${name}`;
  return isSelected
    ? `pressed, ${name}, double tap to activate`
    : `${name} in ${listName} list, double tap to activate`;
}

/*
 * Draws a tag as a pill that can be switched on and off, while the caller holds the selection. The
 * spoken label uses the text as given; the visible one is trimmed.
 */
import { icons } from '#/ui/assets/icons';
import { Pill } from '#/ui/buttons/Pill';
import { Icon } from '#/ui/Icon';

type TagLabelProps = {
  text: string;
  isSelected: boolean;
  onSelect: () => void;
  /** Shows by an icon, too, whether it is selected. */
  withIcon?: boolean;
};

export const TagLabel = ({ text, isSelected, onSelect, withIcon }: TagLabelProps) => (
  <Pill
    accessibilityLabel={`${text}, ${isSelected ? 'selected' : 'unselect'}`}
    icon={withIcon && <Icon size={16} source={isSelected ? icons.checkboxCheckedCircle : icons.addCircle} />}
    isSelected={isSelected}
    onPress={onSelect}
    text={text.trim()}
  />
);

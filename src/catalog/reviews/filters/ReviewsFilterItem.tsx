import { icons } from '#/ui/assets/icons';
import { Pill } from '#/ui/buttons/Pill';
import { Icon } from '#/ui/Icon';
import { theme } from '#/ui/theme/theme';

type ReviewsFilterItemProps = { text: string; isSelected: boolean; accessibilityLabel: string; onPress: () => void };

/** A chip of the filter bar: a group to choose from, or a choice to take back. */
export const ReviewsFilterItem = ({ text, isSelected, ...press }: ReviewsFilterItemProps) => (
  <Pill
    {...press}
    icon={
      isSelected ? (
        <Icon size={16} source={icons.icon_close} />
      ) : (
        <Icon color={theme.palette.grey3} size={16} source={icons.down} />
      )
    }
    isSelected={isSelected}
    text={text.trim()}
  />
);

/*
 * Puts a filter button with a count beside a strip of chips: first the filters in force, then one
 * chip for each group. Pressing a filter hands its id to onApplyFilterTerm, while a group's chip
 * opens the sheet for that group and the button opens it for all. Without groups the button and
 * its count are gone, but the filters in force stay in the strip.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { ChipList } from './ChipList';
import type { Chip, ChipGroup } from './chips';

type FilterBarProps = {
  appliedFilters: Chip[];
  filterGroups: ChipGroup[];
  /**
   * ChipList also passes the chip's name, which is of no use here.
   */
  onApplyFilterTerm: (term: string) => void;
  /** Opens the filter sheet, for one group or for all. */
  onOpen: (group?: ChipGroup) => void;
  testIDs: { button: string; icon?: string; count: string };
};

/** The filters in force, each to be taken back, and the ways to further ones. */
export function FilterBar({ appliedFilters, filterGroups, onApplyFilterTerm, onOpen, testIDs }: FilterBarProps) {
  const { width } = useResponsiveDimensions();
  // The override takes the place of onSelect in Item, so a group's name, though it serves as the
  // chip's id, never reaches onApplyFilterTerm as a term.
  const groupChips = filterGroups.map((group): Chip => {
    const name = group.name ?? '';
    return { id: name, name, dropdownIcon: true, onPressOverride: () => onOpen(group) };
  });
  // With two filters in force and three groups, the badge says 2 and the strip holds five chips.
  // The badge lets touches through to the button it overlaps. The button's onPress is wrapped so
  // that the press event isn't taken for a group.
  return (
    <View style={[styles.bar, { paddingLeft: CONTENT_HORIZONTAL_PADDING(width) }]}>
      {filterGroups.length > 0 && (
        <View>
          <Button accessibilityLabel="filter by, button" icon onPress={() => onOpen()} testID={testIDs.button}>
            <Icon source={icons.filter} testID={testIDs.icon} />
          </Button>
          {appliedFilters.length > 0 && (
            <View pointerEvents="none" style={styles.badge}>
              <Text style={styles.count} testID={testIDs.count}>
                {appliedFilters.length}
              </Text>
            </View>
          )}
        </View>
      )}
      <ChipList chips={{ chips: [...appliedFilters, ...groupChips] }} onSelect={onApplyFilterTerm} scrollable />
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The badge is placed absolutely, so it takes no room in the bar. A radius of half its height
 * makes it round at 18 wide, and a longer number stretches it into a pill.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), paddingVertical: spacing(1) },
  badge: {
    position: 'absolute',
    top: -6,
    right: -8,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: palette.primaryGreen,
  },
  count: { ...typography.caption, fontFamily: typography.subTitle2.fontFamily, color: palette.white },
});

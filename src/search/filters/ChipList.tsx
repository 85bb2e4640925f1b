/*
 * Draws the chips of one group, under its name, as a sideways strip, a column or wrapping rows. A
 * press comes back through onSelect with the chip's id and name, unless the chip brings its own
 * onPressOverride. No choice is kept here: what shows as selected comes with the chips.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sideways } from '#/ui/lists/sideways';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import type { ChipGroup } from './chips';
import { Item } from './Item';

type ChipListProps = {
  chips: ChipGroup;
  onSelect: (id: string, name: string) => void;
  /** One strip that scrolls sideways. */
  scrollable?: boolean;
  /** One below the other. Otherwise they stand in rows. */
  list?: boolean;
  /**
   * A selected chip then has no close icon; the chevron of a dropdown chip still shows.
   */
  disableIcons?: boolean;
  /** The group's name stands elsewhere. */
  filterBySpecificGroup?: boolean;
  /**
   * Changes only what is spoken: Item then announces its chip as "clear" and the name.
   */
  activeFitlers?: boolean;
};

/** The chips of one group. */
export function ChipList({ chips: group, scrollable, list, filterBySpecificGroup, ...props }: ChipListProps) {
  // A group may lack either part: without a name there is no heading, without chips the container
  // stays empty.
  const { name = '', chips = [] } = group;
  const id = testIdOf(name);
  // Item gets the group's name even where the heading is hidden, because its spoken label says
  // which list an unselected chip is in.
  const items = chips.map((chip, position) => (
    <Item
      activeFitlers={props.activeFitlers}
      chip={chip}
      disableIcons={props.disableIcons}
      // biome-ignore lint/suspicious/noArrayIndexKey: two choices may lead to the same list
      key={`${chip.id} ${position}`}
      listName={name}
      onSelect={props.onSelect}
    />
  ));
  // `scrollable` wins where `list` is set as well.
  return (
    <>
      {name !== '' && !filterBySpecificGroup && (
        <View style={styles.heading} testID={`searchScreen_filterChip_${id}`}>
          <Text headingLevel={2} style={styles.name} testID={`searchScreen_filterChipNameText_${id}`}>
            {name}
          </Text>
        </View>
      )}
      {scrollable ? <Strip>{items}</Strip> : <View style={list ? styles.column : styles.rows}>{items}</View>}
    </>
  );
}

/**
 * The gap belongs to the content container, since that is what lays out a ScrollView's children.
 */
const Strip = ({ children }: PropsWithChildren) => (
  <ScrollView {...sideways} contentContainerStyle={styles.strip}>
    {children}
  </ScrollView>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  heading: { marginTop: spacing(1), marginBottom: spacing(1.5) },
  name: { ...typography.subTitle1, color: palette.grey1 },
  strip: { alignItems: 'center', gap: spacing(1), paddingRight: spacing(2) },
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1), marginBottom: spacing(2) },
  column: { gap: spacing(1.5), marginBottom: spacing(2) },
});

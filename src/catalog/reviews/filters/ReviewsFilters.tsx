/*
 * Holds the applied filters and lets the customer change them in a sheet with all groups, in a
 * sheet with one group, or by pressing an applied chip. Opening a sheet starts a draft from the
 * applied selection, and choices alter that draft alone. Closing the sheet applies the draft and
 * reports it through `filtersStack`. Taking back a chip needs no draft and applies at once.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { sideways } from '#/ui/lists/sideways';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type FilterGroup, filterGroups, noSelection, type Selection, toggled } from './filterGroups';
import { ReviewsFilterItem } from './ReviewsFilterItem';
import { ReviewsModal } from './ReviewsModal';

type ReviewsFiltersProps = {
  /** Shows the reviews that a selection asks for. */
  filtersStack: (selection: Selection) => void;
  /** The kinds of readers who have written reviews. */
  readerType: readonly string[];
};

/** The bar above the reviews that says which of them are shown. */
export function ReviewsFilters({ filtersStack, readerType }: ReviewsFiltersProps) {
  // Starts empty and cannot be set from outside, so the parent learns of the selection through
  // `filtersStack` alone.
  const [selection, setSelection] = useState(noSelection);
  /** What is being chosen in the open sheet. */
  const [draft, setDraft] = useState<{ groups: FilterGroup[]; selection: Selection } | null>(null);
  const groups = filterGroups(readerType);
  // Feeds the badge, which counts groups and not choices: two ratings and one kind of reader give
  // 2.
  const usedGroups = groups.filter(({ key }) => selection[key].length > 0);

  // Keeps the bar and the parent in step, so a change has to go through here. `next` is handed on
  // directly because `selection` still holds the old value until the next render.
  function apply(next: Selection) {
    setSelection(next);
    filtersStack(next);
  }

  function closeSheet() {
    // There is no comparison with the applied selection, so closing an untouched sheet calls
    // `filtersStack` again with the same choices. With no draft, nothing is applied.
    if (draft) apply(draft.selection);
    setDraft(null);
  }

  return (
    <View style={styles.bar}>
      <Button
        accessibilityLabel="filter by"
        accessibilityRole="button"
        icon
        onPress={() => setDraft({ groups, selection })}
      >
        <Icon source={icons.filter} />
        {usedGroups.length > 0 && (
          <View style={styles.badge}>
            <Text style={styles.badgeText}>{usedGroups.length}</Text>
          </View>
        )}
      </Button>
      <ScrollView {...sideways} contentContainerStyle={styles.chips} style={styles.row}>
        {groups.map((group) => {
          const { key, title, chip, choices } = group;
          // Once a group has a choice, its opening chip gives way to one chip for each choice: "4
          // stars" and "5 stars" make two. More can then be chosen from that group through the
          // filter button.
          if (selection[key].length > 0) {
            return selection[key].map((label) => (
              <ReviewsFilterItem
                accessibilityLabel={`${title}: ${label}, remove`}
                isSelected
                key={label}
                onPress={() => apply(toggled(selection, key, label))}
                text={label}
              />
            ));
          }
          // Comes after the check for chosen labels, so a choice can still be taken back when its
          // group has nothing left to offer.
          if (choices.length === 0) return null;
          return (
            <ReviewsFilterItem
              accessibilityLabel={chip}
              isSelected={false}
              key={key}
              onPress={() => setDraft({ groups: [group], selection })}
              text={chip}
            />
          );
        })}
      </ScrollView>
      <ReviewsModal
        groups={draft?.groups ?? groups}
        isVisible={draft !== null}
        modalClose={closeSheet}
        onSelect={(chosen) => setDraft(draft && { ...draft, selection: chosen })}
        selection={draft?.selection ?? selection}
      />
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The badge is positioned absolutely over the icon's corner, so its coming and going does not
 * shift the bar. The negative margin of `row` and the right padding of `chips` are the same size
 * and belong together: the chips scroll out to the edge, yet the last one comes to rest inside the
 * page's padding.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  // Up to the edge of the screen, as far as the page's own padding goes.
  row: { marginRight: -spacing(2) },
  chips: { gap: spacing(1), paddingVertical: spacing(1), paddingRight: spacing(2) },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.primaryGreen,
  },
  badgeText: { ...typography.caption, fontSize: 10, color: palette.white, letterSpacing: 0 },
});

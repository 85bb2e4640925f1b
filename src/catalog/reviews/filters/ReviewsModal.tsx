/*
 * Draws the labels of the given filter groups in a sheet and marks those in the selection. It
 * keeps no state: a tap goes through `toggled`, a reset through `emptied`, and both hand a whole
 * new selection to `onSelect`. A mark changes only once the parent passes that selection back in.
 */
import { StyleSheet, View } from 'react-native';
import { TagLabel } from '#/catalog/reviews/controls/TagLabel';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { ChoiceSheet } from './ChoiceSheet';
import { type FilterGroup, type Selection, toggled } from './filterGroups';

type ReviewsModalProps = {
  isVisible: boolean;
  /** One of them, or all. */
  groups: FilterGroup[];
  selection: Selection;
  onSelect: (selection: Selection) => void;
  modalClose: () => void;
};

/** The sheet with the choices of one group of filters, or of all under their headings. */
export function ReviewsModal({ isVisible, groups, selection, onSelect, modalClose }: ReviewsModalProps) {
  // Stays undefined for several groups, and for none, which brings the headings, the general title
  // and the lower sheet.
  const [onlyGroup] = groups.length === 1 ? groups : [];
  // Only the groups on show are emptied, so the spread of the old selection must come first. With
  // Rating alone on show, ratings ['5 stars'] and spoilers ['Yes'] become [] and ['Yes'].
  const emptied = { ...selection, ...Object.fromEntries(groups.map(({ key }) => [key, []])) };
  return (
    <ChoiceSheet
      height={onlyGroup ? '85%' : '75%'}
      isOpen={isVisible}
      onClose={modalClose}
      onReset={() => onSelect(emptied)}
      title={onlyGroup?.title ?? 'All Filters'}
    >
      {groups.map(({ key, title, choices }) => (
        <View key={key}>
          {!onlyGroup && (
            <Text accessibilityRole="header" style={styles.heading}>
              {title}
            </Text>
          )}
          <View style={styles.choices}>
            {choices.map((label) => (
              <TagLabel
                isSelected={selection[key].includes(label)}
                key={label}
                onSelect={() => onSelect(toggled(selection, key, label))}
                text={label}
                withIcon
              />
            ))}
          </View>
        </View>
      ))}
    </ChoiceSheet>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  heading: { ...typography.subTitle1, color: palette.grey1, marginTop: spacing(1), marginBottom: spacing(1.5) },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
});

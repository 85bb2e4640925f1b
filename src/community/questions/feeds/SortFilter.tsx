import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pill } from '#/ui/buttons/Pill';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetHeader } from '#/ui/overlays/SheetHeader';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import {
  type FilterName,
  filterLabels,
  RecommendationFilterNames,
  RecommendationSortNames,
  type SortName,
} from './sorting';

type SortFilterProps = {
  open: boolean;
  onClose: () => void;
  currentFilter?: FilterName;
  currentSort?: SortName;
  /** Whose posts are shown stands elsewhere. */
  onlySort?: boolean;
  /** Called when the sheet has gone, whether or not something was chosen. */
  toggleFilter?: (filter: FilterName, sort: SortName) => void;
};

const { MY_COMMUNITIES } = RecommendationFilterNames;
const { RECENT } = RecommendationSortNames;

/** The sheet in which a list of posts is sorted. */
export function SortFilter({ open, onClose, onlySort, toggleFilter, ...current }: SortFilterProps) {
  const [chosen, setChosen] = useState<{ filter?: FilterName; sort?: SortName }>({});
  const { filter = current.currentFilter ?? MY_COMMUNITIES, sort = current.currentSort ?? RECENT } = chosen;

  function report() {
    setChosen({});
    toggleFilter?.(filter, sort);
  }

  return (
    <ModalControl
      header={<SheetHeader onReset={() => setChosen({ filter: MY_COMMUNITIES, sort: RECENT })} title="Filter" />}
      isOpen={open}
      onDismiss={onClose}
      onModalHide={report}
    >
      <Text style={styles.label}>Sort by</Text>
      <View style={styles.choices}>
        {Object.entries(RecommendationSortNames).map(([name, value]) => (
          <Pill
            accessibilityState={{ selected: sort === value }}
            isSelected={sort === value}
            key={name}
            onPress={() => setChosen({ ...chosen, sort: value })}
            text={name}
          />
        ))}
      </View>
      {!onlySort && (
        <>
          <Text style={styles.label}>Format</Text>
          <View style={styles.choices}>
            {filterLabels.map(([value, text]) => (
              <Pill
                accessibilityState={{ selected: filter === value }}
                isSelected={filter === value}
                key={value}
                onPress={() => setChosen({ ...chosen, filter: value })}
                text={text}
              />
            ))}
          </View>
        </>
      )}
    </ModalControl>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  label: { ...typography.subTitle1, color: palette.grey1, marginBottom: spacing(1) },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1), marginBottom: spacing(3) },
});

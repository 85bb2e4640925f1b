/*
 * Draws a sheet of filter chips, either for one given group or for all groups below the filters
 * already in force. It keeps no state: what shows comes from the props, and a chosen term goes
 * straight back through the callbacks. Choices made in a group are also reported to analytics,
 * under an attribute looked up by the group's name.
 */
import { StyleSheet, View } from 'react-native';
import { LL_FILTERED_APPLIED } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetHeader } from '#/ui/overlays/SheetHeader';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { theme } from '#/ui/theme/theme';
import { ChipList } from './ChipList';
import type { ChipGroup } from './chips';

type SearchFilterModalProps = {
  isOpen: boolean;
  onDismiss: () => void;
  /** The only group to show. A choice in it closes the sheet. */
  specifiedFilterChipGroup?: ChipGroup;
  /**
   * Left out when a single group is shown or when its chips are an empty array. A press here
   * applies the term, but is not reported and leaves the sheet open.
   */
  appliedFilterChipGroup: ChipGroup;
  /**
   * Their names serve as React keys, so no two groups may share one.
   */
  filterChipGroups: ChipGroup[];
  onApplyFilterTerm: (term: string) => void;
  /**
   * Fades the chips and shows the spinner over them, whose layer lets presses through.
   */
  isLoading: boolean;
  /** In place of applying an empty term. */
  resetCallback?: () => void;
};

/** The sheet that narrows a list down. Each choice counts at once. */
export function SearchFilterModal(props: SearchFilterModalProps) {
  const { onDismiss, specifiedFilterChipGroup: onlyGroup, onApplyFilterTerm, resetCallback } = props;

  function choose(term: string, name: string, group: ChipGroup) {
    onApplyFilterTerm(term);
    if (onlyGroup) onDismiss();
    setFilterforEvents(group.name, name);
  }

  // Closes the sheet in both modes, unlike a choice, which leaves it open while all groups show.
  function reset() {
    if (resetCallback) resetCallback();
    else onApplyFilterTerm('');
    onDismiss();
  }

  return (
    <ModalControl
      fullContent={!onlyGroup}
      header={
        <SheetHeader
          onReset={reset}
          resetTestID="searchScreen_filterChip_resetButton"
          title={onlyGroup ? (onlyGroup.name ?? '') : 'All Filters'}
          titleTestID="searchFilterModal_headerText"
        />
      }
      isOpen={props.isOpen}
      onDismiss={onDismiss}
    >
      <View style={[styles.groups, props.isLoading && styles.waiting]}>
        {!onlyGroup && props.appliedFilterChipGroup.chips?.length !== 0 && (
          <ChipList activeFitlers chips={props.appliedFilterChipGroup} onSelect={(term) => onApplyFilterTerm(term)} />
        )}
        {(onlyGroup ? [onlyGroup] : props.filterChipGroups).map((group) => (
          <ChipList
            chips={group}
            filterBySpecificGroup={onlyGroup !== undefined}
            key={group.name}
            onSelect={(term, name) => choose(term, name, group)}
          />
        ))}
      </View>
      <View pointerEvents="none" style={styles.spinner}>
        <LoadingIndicator color={theme.palette.disabledGrey} isLoading={props.isLoading} />
      </View>
    </ModalControl>
  );
}

const attributes: Record<string, string> = {
  'Product Type': 'productType',
  Subjects: 'subjects',
  Formats: 'formats',
  Prices: 'prices',
  Price: 'prices',
  Ages: 'age',
  Age: 'age',
};

function setFilterforEvents(groupName = '', name: string) {
  // A choice of "Teens" under "Ages" is reported as { age: "Teens" }. A group without a listed
  // name finds no attribute, and nothing is sent.
  const attribute = attributes[groupName];
  if (attribute) report(LL_FILTERED_APPLIED, { [attribute]: name });
}

const styles = StyleSheet.create({
  groups: { paddingBottom: theme.spacing(4) },
  waiting: { opacity: 0.3 },
  spinner: { position: 'absolute', top: theme.spacing(12), left: 0, right: 0, alignItems: 'center' },
});

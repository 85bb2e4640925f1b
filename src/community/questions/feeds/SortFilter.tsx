/*
 * Shows a sheet with the sorts and, unless onlySort is set, the filters. Choices are kept here
 * until the sheet reports them; then both values go to toggleFilter together and the sheet's own
 * memory is emptied.
 */
import { useState } from 'react';
import { FilterSection, FilterSheet } from '#/library/filter/FilterSheet';
import {
  type FilterName,
  offeredFilters,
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
  // What was pressed here goes before what is in force, and that before the defaults. With
  // currentSort 'popular' and nothing pressed, sort is 'popular'; after a reset it is 'recent'.
  const { filter = current.currentFilter ?? MY_COMMUNITIES, sort = current.currentSort ?? RECENT } = chosen;

  // Emptying chosen doesn't touch filter and sort of this render, so the right values are still
  // reported. At the next opening the sheet follows the parent again.
  function report() {
    setChosen({});
    toggleFilter?.(filter, sort);
  }

  return (
    <FilterSheet
      isOpen={open}
      onApply={report}
      onDismiss={onClose}
      onReset={() => setChosen({ filter: MY_COMMUNITIES, sort: RECENT })}
      title="Filter"
    >
      <FilterSection
        choices={RecommendationSortNames}
        onPress={(choice) => setChosen({ ...chosen, sort: choice })}
        selected={[sort]}
        title="Sort by"
      />
      {!onlySort && (
        <FilterSection
          choices={offeredFilters}
          onPress={(choice) => setChosen({ ...chosen, filter: choice })}
          selected={[filter]}
          title="Format"
        />
      )}
    </FilterSheet>
  );
}

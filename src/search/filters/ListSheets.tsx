import { type Chip, type ChipGroup, chipsOf } from './chips';
import { SearchFilterModal } from './SearchFilterModal';
import { SearchSortModal } from './SearchSortModal';

/** Without a group, the filters of all groups show. */
export type OpenSheet = { kind: 'sort' } | { kind: 'filters'; group?: ChipGroup };

type ListSheetsProps = {
  /** The one that is open, if any. */
  sheet?: OpenSheet;
  onDismiss: () => void;
  appliedFilters: Chip[];
  filterGroups: ChipGroup[];
  sort: Parameters<typeof chipsOf>[0];
  /** The list is on its way in another form. */
  isLoading: boolean;
  onFilter: (term: string) => void;
  /** Takes all filters away, where no filter is more than an empty term. */
  onResetFilters?: () => void;
  onSort: (term: string, label: string) => void;
  onResetSort: () => void;
};

/** The sheets in which a list of products is narrowed down and put into another order. */
export function ListSheets({ sheet, onDismiss, appliedFilters, filterGroups, onSort, ...props }: ListSheetsProps) {
  function sort(term: string, label: string) {
    onDismiss();
    onSort(term, label);
  }
  return (
    <>
      <SearchFilterModal
        appliedFilterChipGroup={{ chips: appliedFilters }}
        filterChipGroups={filterGroups}
        isLoading={props.isLoading}
        isOpen={sheet?.kind === 'filters'}
        onApplyFilterTerm={props.onFilter}
        onDismiss={onDismiss}
        resetCallback={props.onResetFilters}
        specifiedFilterChipGroup={sheet?.kind === 'filters' ? sheet.group : undefined}
      />
      <SearchSortModal
        isOpen={sheet?.kind === 'sort'}
        onApplySortTerm={sort}
        onDismiss={onDismiss}
        onReset={props.onResetSort}
        sortChipGroup={{ chips: chipsOf(props.sort) }}
      />
    </>
  );
}

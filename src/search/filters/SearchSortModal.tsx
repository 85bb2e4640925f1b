/*
 * Draws the sheet of sort orders as one list of chips without icons. A chosen chip goes straight
 * to the caller's handler, while Reset passes through a function here that closes the sheet as
 * well.
 */
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetHeader } from '#/ui/overlays/SheetHeader';
import { ChipList } from './ChipList';
import type { ChipGroup } from './chips';

type SearchSortModalProps = {
  isOpen: boolean;
  onDismiss: () => void;
  sortChipGroup: ChipGroup;
  /** Has to close the sheet, too. */
  onApplySortTerm: (term: string, name: string) => void;
  onReset?: () => void;
};

/** The sheet that puts a list into another order. */
export function SearchSortModal({ isOpen, onDismiss, sortChipGroup, onApplySortTerm, onReset }: SearchSortModalProps) {
  // The caller's reset runs first, then the sheet closes; without such a callback, Reset does no
  // more than close it.
  function reset() {
    onReset?.();
    onDismiss();
  }
  return (
    <ModalControl
      header={
        <SheetHeader
          onReset={reset}
          resetTestID="search_sortModal_resetButton"
          title="Sort By"
          titleTestID="search_sortModal_sortByText"
        />
      }
      isOpen={isOpen}
      onDismiss={onDismiss}
    >
      <ChipList chips={sortChipGroup} disableIcons list onSelect={onApplySortTerm} />
    </ModalControl>
  );
}

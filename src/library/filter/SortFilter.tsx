/*
 * Keeps a draft of the sort, the format and the reading statuses, and hands all three to
 * filterCallback once the sheet has hidden. Presses and a reset change only the draft. The current
 * values from the props fill it on the first render; later changes to those props don't reach it.
 * The callback also runs when the sheet hides with nothing changed.
 */
import { useState } from 'react';
import { ReadingStatus } from '#/catalog/vocabulary';
import { type BookListFormat, BookListFormatNames, type BookListSort, BookListSortNames } from './choices';
import { FilterSection, FilterSheet } from './FilterSheet';

export type SortFilterProps = {
  filterCallback?: (sort: BookListSort, format: BookListFormat, readingStatuses: ReadingStatus[]) => void;
  /** What the list shows to begin with. */
  currentSort?: BookListSort;
  currentFormat?: BookListFormat;
  currentBookStatus?: ReadingStatus[];
  /** Where "Reset" leads. */
  defaultSort?: BookListSort;
  /** Sorts that make no sense for the list. */
  disabledSorts?: readonly BookListSort[];
  /**
   * Hides the section and no more: filterCallback still gets the format the sheet began with, or
   * 'All' after a reset.
   */
  disableFormat?: boolean;
  disableStatus?: boolean;
};

const { ALL, EBOOKS, AUDIOBOOKS } = BookListFormatNames;
/**
 * ALL has no pill; it is what holds when neither of these is chosen.
 */
const formats = { Ebook: EBOOKS, Audiobook: AUDIOBOOKS };
const statuses = {
  'To Be Read': ReadingStatus.TO_BE_READ,
  Reading: ReadingStatus.READING,
  Finished: ReadingStatus.FINISHED,
};

/** The sheet of a list's filter bar. It keeps what was chosen as long as the bar is there. */
export function SortFilter({
  isOpen,
  onDismiss,
  ...props
}: SortFilterProps & { isOpen: boolean; onDismiss: () => void }) {
  const { defaultSort = BookListSortNames.RECENT, disabledSorts = [] } = props;
  const [sort, setSort] = useState(props.currentSort ?? BookListSortNames.DATE_ADDED);
  const [format, setFormat] = useState<BookListFormat>(props.currentFormat ?? ALL);
  const [readingStatuses, setReadingStatuses] = useState(props.currentBookStatus ?? []);
  // Keeps the order of BookListSortNames. Only the pills are narrowed down: currentSort and
  // defaultSort aren't checked against disabledSorts, so the caller must pass sorts that the list
  // allows.
  const sorts = Object.values(BookListSortNames).filter((each) => !disabledSorts.includes(each));

  // The new values go out like any other choice, when the sheet hides.
  const setDefaults = () => {
    setSort(defaultSort);
    setFormat(ALL);
    setReadingStatuses([]);
  };
  // Turns one status on or off and leaves the rest: with READING chosen, pressing FINISHED gives
  // both, and pressing it again gives READING alone. The statuses stand in the order they were
  // pressed. Each press makes a new array, since React takes the same array for no change.
  const onPressBookStatus = (status: ReadingStatus) =>
    setReadingStatuses(
      readingStatuses.includes(status)
        ? readingStatuses.filter((each) => each !== status)
        : [...readingStatuses, status],
    );

  return (
    <FilterSheet
      isOpen={isOpen}
      onApply={() => props.filterCallback?.(sort, format, readingStatuses)}
      onDismiss={onDismiss}
      onReset={setDefaults}
      title="Filter"
    >
      <FilterSection
        choices={Object.fromEntries(sorts.map((each) => [each, each]))}
        onPress={setSort}
        selected={[sort]}
        title="Sort by"
      />
      {!props.disableFormat && (
        <FilterSection
          choices={formats}
          onPress={(chosen) => setFormat(chosen === format ? ALL : chosen)}
          selected={[format]}
          title="Format"
        />
      )}
      {!props.disableStatus && (
        <FilterSection
          choices={statuses}
          onPress={onPressBookStatus}
          selected={readingStatuses}
          title="Reading Lists"
        />
      )}
    </FilterSheet>
  );
}

/*
 * Shows the number of lists and a sheet for sorting and filtering them. The sheet works on a
 * draft, choice, which reaches the caller through applyFilter only on applying; each section
 * replaces its own field of the draft and keeps the other. The sharing section is left out unless
 * the lists are the customer's own.
 */
import { useState } from 'react';
import { pluralizeCount } from '#/core/text/text';
import { icons } from '#/ui/assets/icons';
import { BarButton, CountBar } from '../filter/CountBar';
import { FilterSection, FilterSheet } from '../filter/FilterSheet';
import { allByDate, type CollectionChoice, CollectionPrivacyNames, CollectionsSortNames } from './collectionChoice';

type CollectionsFilterbarProps = {
  /** How many lists are shown; unknown until they have come. */
  count?: number;
  /** There is nothing to choose from. */
  isEmpty: boolean;
  /** Only the customer's own lists can be private. */
  isLocal: boolean;
  applyFilter: (choice: CollectionChoice) => void;
};

/**
 * The values, not the keys, are what choice holds and the caller receives.
 */
const sorts = { 'Date Added': CollectionsSortNames.DATE_ADDED, 'A-Z': CollectionsSortNames.A_Z };
const sharing = { Privacy: CollectionPrivacyNames.PRIVACY, Public: CollectionPrivacyNames.PUBLIC };

/** Stands above a reader's lists. */
export function CollectionsFilterbar({ count, isEmpty, isLocal, applyFilter }: CollectionsFilterbarProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Resetting puts allByDate back here without calling applyFilter, and closing the sheet doesn't
  // touch the draft. While it has no filter, no sharing choice is marked.
  const [choice, setChoice] = useState(allByDate);
  return (
    <>
      <CountBar count={count === undefined ? '' : pluralizeCount(count, 'list', 'lists')}>
        <BarButton disabled={isEmpty} icon={icons.sort} label="sort and filter lists" onPress={() => setIsOpen(true)} />
      </CountBar>
      <FilterSheet
        isOpen={isOpen}
        onApply={() => applyFilter(choice)}
        onDismiss={() => setIsOpen(false)}
        onReset={() => setChoice(allByDate)}
        title="Fitler"
      >
        <FilterSection
          choices={sorts}
          onPress={(sort) => setChoice({ ...choice, sort })}
          selected={[choice.sort]}
          title="Sort by"
        />
        {isLocal && (
          <FilterSection
            choices={sharing}
            onPress={(filter) => setChoice({ ...choice, filter })}
            selected={choice.filter ? [choice.filter] : []}
            title="Sharing"
          />
        )}
      </FilterSheet>
    </>
  );
}

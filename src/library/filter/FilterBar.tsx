import { useState } from 'react';
import { pluralizeCount } from '#/core/text/text';
import { icons } from '#/ui/assets/icons';
import { BarButton, CountBar, GridToggle } from './CountBar';
import { SortFilter, type SortFilterProps } from './SortFilter';

type FilterBarProps = SortFilterProps & {
  count: number;
  isGrid: boolean;
  onToggleGrid: () => void;
  /** The list still waits for its books. */
  isBusy?: boolean;
  isWishlist?: boolean;
};

/** Stands above a list of books: how many there are, in which order, as covers or as rows. */
export function FilterBar({ count, isGrid, onToggleGrid, isBusy = false, isWishlist, ...filter }: FilterBarProps) {
  const [isOpen, setIsOpen] = useState(false);
  const disabled = count === 0 || isBusy;
  return (
    <>
      <CountBar
        count={isWishlist ? pluralizeCount(count, 'item', 'items') : pluralizeCount(count, 'book', 'books')}
        end={<GridToggle disabled={disabled} isGrid={isGrid} onPress={onToggleGrid} />}
      >
        <BarButton
          disabled={disabled}
          icon={isWishlist ? icons.filter_wishlist : icons.sort}
          label="sort and filter books"
          onPress={() => setIsOpen(true)}
        />
      </CountBar>
      <SortFilter {...filter} isOpen={isOpen} onDismiss={() => setIsOpen(false)} />
    </>
  );
}

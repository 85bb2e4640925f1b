import { BookFinder } from '#/community/search/BookFinder';
import { AddBookToThisListButton } from './AddBookToThisListButton';

type SearchContainerProps = {
  selectedEans: readonly string[];
  onSelectBook: (ean: string) => void;
  /** Stands below each book. */
  ActionComponent?: typeof AddBookToThisListButton;
};

/** Finds books and lets the customer put them in a list. */
export const SearchContainer = ({
  selectedEans,
  onSelectBook,
  ActionComponent = AddBookToThisListButton,
}: SearchContainerProps) => (
  <BookFinder ActionComponent={ActionComponent} doneEans={selectedEans} onAction={onSelectBook} />
);

import { BookFinder } from '#/community/search/BookFinder';
import { AddBookToThisListButton } from './AddBookToThisListButton';

type SearchContainerProps = { selectedEans: readonly string[]; onSelectBook: (ean: string) => void };

/** Finds books and lets the customer put them in a list. */
export const SearchContainer = ({ selectedEans, onSelectBook }: SearchContainerProps) => (
  <BookFinder ActionComponent={AddBookToThisListButton} doneEans={selectedEans} onAction={onSelectBook} />
);

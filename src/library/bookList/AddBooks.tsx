/*
 * Shows a book search for one list, with a button at the bottom that goes back. The page doesn't
 * hold the list itself: selectedEans comes from the caller, and presses go out through
 * onSelectBook, which SearchContainer gets with ActionComponent in the rest of the props.
 */
import { StyleSheet } from 'react-native';
import { pluralizeCount } from '#/core/text/text';
import { goBack } from '#/navigation/service';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';
import type { AddBookToThisListButton } from '../AddBookToThisListButton';
import { SearchContainer } from '../SearchContainer';
import { useListHeader } from './useListHeader';

type AddBooksProps = {
  listName: string;
  selectedEans: readonly string[];
  /** What the list held when the page opened. */
  startingEans: readonly string[];
  onSelectBook: (ean: string) => void;
  ActionComponent?: typeof AddBookToThisListButton;
};

/** Finds books for a list. Each goes in at once: "Done" only closes the page. */
export function AddBooks({ listName, selectedEans, startingEans, ...search }: AddBooksProps) {
  useListHeader('Search');
  // Counts what was added since the opening and is still in the list. Going from books 1 and 2 to
  // 2, 3 and 4 gives 2, hence 'Done (2 books)'; taking out book 1 doesn't lower the number.
  const count = selectedEans.filter((ean) => !startingEans.includes(ean)).length;
  return (
    <ScreenContainer bottom>
      <HeaderBodyText
        body="Search for books to add to this list"
        header={`Add to ${listName}`}
        headerLines={2}
        style={styles.header}
      />
      <SearchContainer selectedEans={selectedEans} {...search} />
      <BottomBar>
        <Button center large onPress={goBack} variant="contained">
          {count > 0 ? `Done (${pluralizeCount(count, 'book', 'books')})` : 'Done'}
        </Button>
      </BottomBar>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: theme.spacing(2), paddingVertical: theme.spacing(2) },
});

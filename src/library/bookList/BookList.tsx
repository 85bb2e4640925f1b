/*
 * Shows a list of books as a grid or as a list, under a header with title, privacy and filter bar.
 * The sort and the layout live here as state; the books are put in order before their EANs reach
 * BookGrid, and sortBy tells it the sort in force. With editing given, the list can also be
 * changed: the grid gets it as removal, and the one button at the bottom ends the editing or leads
 * to adding books.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { EmptyListPlaceholder } from '#/ui/sections/EmptyListPlaceholder';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type BookListSort, BookListSortNames } from '../filter/choices';
import { FilterBar } from '../filter/FilterBar';
import { PublicIndicator } from '../filter/PublicIndicator';
import { BookGrid } from '../grid/BookGrid';
import type { Removal } from '../grid/RemoveBadge';

/**
 * Of these four, the filter bar below leaves only DATE_ADDED enabled.
 */
const { RECENT, DATE_ADDED, DATE_FINISHED, DATE_PUBLISHED } = BookListSortNames;

type BookListProps = {
  title: string;
  isPublic?: boolean;
  /** When each was added is an ISO text. */
  books: readonly { ean: string; addedDate: string }[];
  startAsList?: boolean;
  /** What the customer can do with a list of their own. */
  editing?: Removal & { onEnd: () => void; addLabel: string; onAdd: () => void };
};

/** The books that a reader has put together. */
export function BookList({ title, isPublic, books, startAsList = false, editing }: BookListProps) {
  // startAsList counts only on the first render; afterwards the toggle decides.
  const [isGrid, setIsGrid] = useState(!startAsList);
  const [currentSort, setCurrentSort] = useState<BookListSort>(DATE_ADDED);
  // Newest first: ISO texts written in one format sort by time when compared as text. The copy is
  // needed because sort reorders in place and books belongs to the caller. Under another sort the
  // books go on in the order given.
  const ordered =
    currentSort === DATE_ADDED ? [...books].sort((a, b) => b.addedDate.localeCompare(a.addedDate)) : books;

  return (
    <ScreenContainer bottom>
      <BookGrid
        emptyState={<EmptyListPlaceholder />}
        eans={ordered.map(({ ean }) => ean)}
        isGrid={isGrid}
        removal={editing}
        renderHeader={(isBusy) => (
          <View style={styles.header}>
            {title !== '' && (
              <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
                {title}
              </Text>
            )}
            <PublicIndicator isPublic={isPublic} />
            <FilterBar
              count={books.length}
              currentSort={currentSort}
              defaultSort={DATE_ADDED}
              disableFormat
              disableStatus
              disabledSorts={[RECENT, DATE_FINISHED, DATE_PUBLISHED]}
              filterCallback={setCurrentSort}
              isBusy={isBusy}
              isGrid={isGrid}
              onToggleGrid={() => setIsGrid(!isGrid)}
            />
          </View>
        )}
        sortBy={currentSort}
      />
      {editing && (
        <BottomBar>
          <Button center large onPress={editing.isEditing ? editing.onEnd : editing.onAdd} variant="contained">
            {editing.isEditing ? 'Done' : editing.addLabel}
          </Button>
        </BottomBar>
      )}
    </ScreenContainer>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { gap: spacing(1) },
  title: { ...typography.heading2, color: palette.grey1 },
});

import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookImage } from '#/ui/book/BookImage';
import { asEan } from '#/ui/book/bookAddresses';
import { theme } from '#/ui/theme/theme';
import { openBook } from './openBook';
import { type EditableBook, RemoveBadge } from './RemoveBadge';

export type BookAction = { ean: string; isAddedOverride: boolean; onPress: () => void };

type GridItemProps = EditableBook & {
  width: number;
  ActionComponent?: ComponentType<BookAction>;
  isActioned: boolean;
  onActionPress?: (ean: string) => void;
};

/** A cover among others, with what can be done with the book. */
export function GridItem({ book, width, ActionComponent, isActioned, onActionPress, removal }: GridItemProps) {
  const ean = asEan(book) ?? '';
  return (
    <View style={styles.cell}>
      <View>
        <BookImage addBookShadow bookOrEan={book} maxHeight={1.43 * width} maxWidth={width} onPress={openBook(book)} />
        <RemoveBadge book={book} removal={removal} />
      </View>
      {ActionComponent && (
        <ActionComponent ean={ean} isAddedOverride={isActioned} onPress={() => onActionPress?.(ean)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: theme.spacing(1),
    paddingBottom: theme.spacing(3),
  },
});

import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { BookImage } from '#/ui/book/BookImage';
import { asEan } from '#/ui/book/bookAddresses';
import { theme } from '#/ui/theme/theme';
import { openBook } from './openBook';
import { RemoveBadge } from './RemoveBadge';

export type BookAction = { ean: string; isAddedOverride: boolean; onPress: () => void };

export type EditableBook = {
  book: BookModel | string;
  isEditing: boolean;
  isRemovalOff: boolean;
  onRemove?: (ean: string) => void;
};

type GridItemProps = EditableBook & {
  width: number;
  ActionComponent?: ComponentType<BookAction>;
  isActioned: boolean;
  onActionPress?: (ean: string) => void;
};

/** A cover among others, with what can be done with the book. */
export function GridItem({ book, width, ActionComponent, isActioned, onActionPress, ...editing }: GridItemProps) {
  const ean = asEan(book) ?? '';
  return (
    <View style={styles.cell}>
      <View>
        <BookImage addBookShadow bookOrEan={book} maxHeight={1.43 * width} maxWidth={width} onPress={openBook(book)} />
        <RemoveBadge book={book} {...editing} />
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

/*
 * Draws one cover for a grid cell, with a remove badge over it and, when the caller passes one, an
 * action component below. The image reports its aspect through `onLoad`, which sets the state, and
 * `coverLayout` then gives the size of the overlay that carries the badge. The badge therefore
 * keeps to the corner of the picture, not to that of the box around it.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookImage } from '#/ui/book/BookImage';
import { asEan } from '#/ui/book/bookAddresses';
import { coverLayout } from '#/ui/book/coverLayout';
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
  // The largest box the cover may fill: a width of 100 allows a height of 143.
  const frame = { maxHeight: 1.43 * width, maxWidth: width };
  // Zero until the image has loaded, so the first layout is made without a known aspect.
  const [aspect, setAspect] = useState(0);
  const { pictureHeight, pictureWidth } = coverLayout(frame, aspect);
  return (
    <View style={styles.cell}>
      <View>
        <BookImage
          {...frame}
          addBookShadow
          bookOrEan={book}
          onLoad={setAspect}
          onPress={openBook(book)}
          style={styles.cover}
        />
        {removal && (
          <View style={[styles.picture, { height: pictureHeight, width: pictureWidth }]}>
            <RemoveBadge book={book} removal={removal} />
          </View>
        )}
      </View>
      {ActionComponent && (
        <ActionComponent ean={ean} isAddedOverride={isActioned} onPress={() => onActionPress?.(ean)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { justifyContent: 'flex-end' },
  // As large as the picture, which leaves a part of its box free.
  picture: { position: 'absolute', bottom: 0, alignSelf: 'center', pointerEvents: 'box-none' },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: theme.spacing(1),
    paddingBottom: theme.spacing(3),
  },
});

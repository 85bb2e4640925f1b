/*
 * Lays out one book as a row of cover, title and authors, inside a wrapper that slides aside to
 * show a remove panel. The two ways to remove exclude each other: the panel is offered while the
 * list isn't being edited, the badge while it is, and both end in `removal.onRemove` with the EAN.
 * A book known only by its number shows placeholder blocks until its fetch has ended.
 */
import { StyleSheet, View } from 'react-native';
import { isFullBookModel } from '#/catalog/bookModel';
import { authorNames } from '#/catalog/contributors';
import { useApi } from '#/core/holders/api';
import { RemovePanel } from '#/search/list/RemovePanel';
import { SwipeableRow } from '#/search/list/SwipeableRow';
import { BookImage } from '#/ui/book/BookImage';
import { asEan } from '#/ui/book/bookAddresses';
import { Touchable } from '#/ui/buttons/Touchable';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { fetchingBooksApiStatus } from './missingBooks';
import { openBook } from './openBook';
import { type EditableBook, RemoveBadge } from './RemoveBadge';

/** A book in a row, which slides aside to be removed. */
export function ListItem({ book, removal }: EditableBook) {
  // Falsy without `removal`, during editing and while another change runs, and then the row gets
  // no panel to slide to.
  const canSwipe = removal && !removal.isEditing && !removal.isBusy;
  const ean = asEan(book) ?? '';
  // Asked for a list of one, so it is true only for a bare EAN whose fetch has neither succeeded
  // nor failed. After a failure the placeholder gives way to empty texts.
  const isComing = useApi(({ statusesById }) => fetchingBooksApiStatus([book], statusesById.bookFetch));
  // Empty for a bare EAN, as are the authors. The label below drops empty parts, so it never ends
  // in a loose "by".
  const name = isFullBookModel(book) ? book.name : '';
  const authors = isFullBookModel(book) ? authorNames(book) : '';
  return (
    <View style={styles.item}>
      <SwipeableRow
        id={ean}
        rightPanel={canSwipe && <RemovePanel ean={ean} name={name} onPress={() => removal.onRemove(ean)} />}
      >
        <View style={styles.row}>
          <Touchable
            accessibilityLabel={[name, authors].filter(Boolean).join(' by ')}
            onPress={openBook(book)}
            style={styles.book}
          >
            <View style={styles.cover}>
              <BookImage addBookShadow bookOrEan={book} maxHeight={104} maxWidth={74} />
            </View>
            {isComing ? (
              <Placeholder style={styles.texts}>
                <PlaceholderBlock height={16} width="80%" />
                <PlaceholderBlock height={14} width="50%" />
              </Placeholder>
            ) : (
              <View style={styles.texts}>
                <Text numberOfLines={2} style={styles.name}>
                  {name}
                </Text>
                <Text numberOfLines={1} style={styles.authors}>
                  {authors}
                </Text>
              </View>
            )}
          </Touchable>
          <RemoveBadge book={book} removal={removal} />
        </View>
      </SwipeableRow>
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The item's negative left margin cancels the row's positive one, so the cover keeps its place
 * while the badge gets room inside the area that cuts it.
 */
const styles = StyleSheet.create({
  // A row cuts what stands out of it, and the badge does.
  item: { marginLeft: -spacing(1) },
  row: { marginTop: spacing(1), marginLeft: spacing(1), backgroundColor: palette.white },
  book: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  cover: { width: 74, minHeight: 104, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: spacing(0.5) },
  name: { ...typography.subTitle1, color: palette.grey1 },
  authors: { ...typography.body2, color: palette.grey2 },
});

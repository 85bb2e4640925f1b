import { StyleSheet } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';

type HeaderWithBookProps = { book: BookModel; title: string; desc: string };

/** What a screen says about a book, with its cover and the way to its page. */
export const HeaderWithBook = ({ book, title, desc }: HeaderWithBookProps) => (
  <Touchable
    accessibilityLabel={book.name}
    onPress={() => push(Routes.PDP__MAIN, { [Params.EAN]: book.ean })}
    style={styles.row}
  >
    {title && desc ? <HeaderBodyText body={desc} header={title} style={styles.text} /> : null}
    <BookImage bookOrEan={book} maxHeight={160} maxWidth={96} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.spacing(2), paddingBottom: theme.spacing(1) },
  text: { flex: 1 },
});

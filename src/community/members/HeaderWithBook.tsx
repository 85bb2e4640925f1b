/*
 * Renders a row with a heading and a line of text on the left and a book's cover on the right.
 * Pressing the row opens the book's page, with its EAN as the route parameter. The text block
 * appears just when both title and desc are non-empty; the cover is drawn either way.
 */
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type HeaderWithBookProps = { book: BookModel; title: string; desc: string };

/** What a screen says about a book, with its cover and the way to its page. */
export const HeaderWithBook = ({ book, title, desc }: HeaderWithBookProps) => (
  <Touchable
    accessibilityLabel={book.name}
    onPress={() => navigate(Routes.PDP__MAIN, { [Params.EAN]: book.ean })}
    style={styles.row}
  >
    {title && desc ? (
      <View style={styles.text}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.desc}>{desc}</Text>
      </View>
    ) : null}
    <BookImage bookOrEan={book} maxHeight={160} maxWidth={96} />
  </Touchable>
);

const { palette, spacing, typography } = theme;

/**
 * In desc the lineHeight comes after the spread, so 22 replaces whatever body1 sets.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing(2),
    padding: spacing(2),
    paddingBottom: spacing(1),
  },
  text: { flex: 1, gap: spacing(1) },
  title: { ...typography.heading3, color: palette.grey1 },
  desc: { ...typography.body1, lineHeight: 22, color: palette.grey2 },
});

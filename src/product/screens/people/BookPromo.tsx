/*
 * Draws a card with a title, a cover, the credits, a rating and a description, and opens the
 * product page by the book's ean wherever the card is pressed. The author row gets a copy of the
 * book with an empty narrators list, so narrators stay out while the caller's object is left
 * unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import type { PromotionBook } from '#/product/api/browseDetails';
import { AuthorRow } from '#/product/sections/header/AuthorRow';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { RatingStars } from '#/ui/rating/RatingStars';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** A card that advertises one book. */
export const BookPromo = ({ book }: { book: PromotionBook }) => (
  <Touchable onPress={() => navigate(Routes.PDP__MAIN, { [Params.EAN]: book.ean })} style={styles.card}>
    <Text numberOfLines={1} style={styles.title}>
      {book.cardTitle}
    </Text>
    <View style={styles.row}>
      <BookImage bookOrEan={book.ean} size="large" />
      <View style={styles.texts}>
        <Text style={styles.name}>{book.name}</Text>
        <AuthorRow book={{ ...book, authors: { ...book.authors, narrators: [] } }} isDisabled />
        <RatingStars isLeft ratingLevel={book.averageRating} size={16} />
        <Text style={styles.text}>{book.description}</Text>
      </View>
    </View>
  </Touchable>
);

const { palette, spacing, typography } = theme;

/**
 * `texts` takes the width that the cover leaves in the row. Without its flex, a long description
 * would run past the edge of the card instead of wrapping.
 */
const styles = StyleSheet.create({
  card: { gap: spacing(2), padding: spacing(2), borderRadius: 4, backgroundColor: palette.lightGrey },
  title: { ...typography.heading3, color: palette.grey1 },
  row: { flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1, gap: spacing(1) },
  name: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});

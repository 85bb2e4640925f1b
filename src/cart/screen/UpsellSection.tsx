/*
 * Shows one recommended book in the cart, with its price and a button to add it. useRecommendation
 * has the upsell holder load the recommendation and returns the data it holds. UpsellSection then
 * decides whether there is anything to show, and RecommendedBook draws it and handles the presses.
 * Adding goes through addPiece. Once the book's ean is among the cart's items, the section
 * disappears by itself.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { addPiece } from '#/cart/adding/addPiece';
import { useCartContext } from '#/cart/CartContext';
import type { BookModel } from '#/catalog/bookModel';
import { currencyFormatted } from '#/core/text/currency';
import { htmlToText } from '#/core/validation/htmlToText';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { useInTime } from '#/ui/screens/useInTime';
import { MarkupText } from '#/ui/text/MarkupText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showSimpleToastMessage, ToastStyle } from '#/ui/toasts/toasts';
import { ABOVE_CHECKOUT } from './toastOffset';
import { type Recommendation, type Upsell, useUpsell } from './upsell';

/** What the shop's editors recommend, asked for each time the cart comes into view. */
export function useRecommendation() {
  const isFocused = useIsFocused();
  // Runs on mount and at each change of focus, but asks only when the screen has gained it. Coming
  // back quickly does no harm: getRecommendation returns at once while an earlier load is still on
  // its way.
  useEffect(() => {
    if (isFocused) useUpsell.getState().getRecommendation();
  }, [isFocused]);
  return useInTime(useUpsell(({ recommendation }) => recommendation?.data));
}

/** It isn't there while the customer can't buy it, or has it in the cart. */
export function UpsellSection({ upsell, book }: Recommendation) {
  // The comparison goes by ean, so the section reacts to the cart's content however the book got
  // there, and comes back when the item is removed. The key makes another book a new component,
  // which keeps a busy state from being carried over to it.
  const isInCart = useCartContext(({ cartData }) => cartData.items.some(({ ean }) => ean === book?.ean));
  return book && !isInCart ? <RecommendedBook book={book} key={book.ean} upsell={upsell} /> : null;
}

/**
 * Picture, title and the lines with format and price lead to the product page, while the author
 * leads to a search by name. Only the first contributor is shown, and the author line is left out
 * when there is none.
 */
function RecommendedBook({ book, upsell: { header, copy } }: { book: BookModel; upsell: Upsell }) {
  const { isBusy, run } = useBusy();
  const toast = useToast();
  const { ean } = book;
  const author = book.authors.contributors[0]?.name;
  const open = () => navigate(Routes.PDP__MAIN, { ean });
  // Handed to addPiece together with the toast, so that a reason for refusal appears as an error,
  // raised by 72 to clear the checkout button.
  const tellRefusal = (reason: string) => showSimpleToastMessage(reason, toast, ABOVE_CHECKOUT, ToastStyle.Error);
  // The editors' copy comes first. An empty copy counts as none, since || also passes over an
  // empty string, and the book's own description takes its place.
  const description = copy || book.bookDetails?.seoDescription;
  return (
    <View style={styles.section}>
      <Text headingLevel={2} style={styles.heading}>
        {htmlToText(header)}
      </Text>
      <View style={styles.row}>
        <BookImage bookOrEan={book} imageUrl={book.imageList?.[0]} maxHeight={160} maxWidth={112} onPress={open} />
        <View style={styles.texts}>
          <Touchable onPress={open}>
            <Text style={styles.title}>{htmlToText(book.name)}</Text>
          </Touchable>
          {author && (
            <Touchable
              accessibilityRole="link"
              onPress={() => navigate(Routes.PDP__AUTHOR_SEARCH_RESULTS, { author_name: author })}
            >
              <Text style={styles.author}>{author}</Text>
            </Touchable>
          )}
          <Touchable onPress={open} style={styles.details}>
            <Text style={styles.text}>{book.parentFormat}</Text>
            <Price book={book} />
          </Touchable>
        </View>
      </View>
      {description ? <MarkupText markup={description} style={styles.text} /> : null}
      <Button
        maxWidth
        onPress={() => run(() => addPiece({ ean, format: book.parentFormat, tellRefusal }, toast, ABOVE_CHECKOUT))}
        showSpinner={isBusy}
        testID="cartScreen_upsellAddToCartButton"
        variant="outlined"
      >
        ADD TO CART
      </Button>
    </View>
  );
}

/**
 * Without a sale price nothing is shown, not even the list price. A sale price of 12 against a
 * list price of 15 shows both, the latter struck through; when the two are equal, the amount
 * appears once.
 */
const Price = ({ book: { salePrice, listPrice } }: { book: BookModel }) => (
  <View style={styles.price}>
    {salePrice ? <Text style={styles.title}>${currencyFormatted(salePrice)}</Text> : null}
    {salePrice && listPrice && salePrice !== listPrice ? (
      <Text style={styles.former}>${currencyFormatted(listPrice)}</Text>
    ) : null}
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(2), padding: spacing(2), borderRadius: 8, backgroundColor: palette.lightGrey },
  heading: { ...typography.heading3, color: palette.grey1 },
  row: { flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1, gap: spacing(0.5) },
  details: { flexGrow: 1, gap: spacing(0.5) },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  author: { ...typography.body2, lineHeight: 20, color: palette.linkGreen },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: spacing(1) },
  former: { ...typography.body2, color: palette.grey3, textDecorationLine: 'line-through' },
});

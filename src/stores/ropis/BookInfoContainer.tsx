/*
 * Draws a product as one touchable row: its picture, then its name, first contributor, price and
 * format. Everything shown comes from the product passed in, and a press on the row calls onPress.
 * Price gets the same product spread into its props and works out by itself which amounts to show.
 */
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { isGiftCardType } from '#/catalog/vocabulary';
import { currencyFormatted } from '#/core/text/currency';
import { convertForeignLanguageString } from '#/core/text/text';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

type BookInfoContainerProps = {
  product: BookModel;
  /** Leads back to the product's page. */
  onPress: () => void;
};

/** The product that the customer is about to pick up. Its parts are called as in the cart. */
export function BookInfoContainer({ product, onPress }: BookInfoContainerProps) {
  // With no contributors this is undefined, and the author line is left out instead of standing
  // empty.
  const author = product.authors.contributors[0]?.name;
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View testID={`cartScreen_item_image_${testIdOf(product.name)}`}>
        <BookImage
          bookOrEan={product}
          imageUrl={product.bookDetails?.cartPageImageUrl}
          resizeMode="contain"
          size="medium"
        />
      </View>
      <View style={styles.texts}>
        <Text
          accessibilityLabel={`back to ${product.name}`}
          style={styles.name}
          testID={`cartScreen_item_title_${testIdOf(product.name)}`}
        >
          {convertForeignLanguageString(product.name)}
        </Text>
        {author ? (
          <Text style={styles.text} testID={`cartScreen_item_author_${testIdOf(author)}`}>
            {convertForeignLanguageString(author)}
          </Text>
        ) : null}
        <Price {...product} />
        <Text style={styles.text}>{product.parentFormat}</Text>
      </View>
    </Touchable>
  );
}

/**
 * A reduced product shows up to three parts. With a salePrice of 12, a listPrice of 15 and a
 * percentageSave of 20 it shows 12, then 15 struck through, then "Save 20%". When both prices are
 * equal, only the one amount is left, even if percentageSave is set.
 */
function Price({ skuType, salePrice, listPrice, percentageSave }: BookModel) {
  // For a gift card the bracket is false, so listPrice is taken even if there is a salePrice. A
  // missing or zero salePrice falls through to listPrice in the same way.
  const price = (!isGiftCardType(skuType) && salePrice) || listPrice;
  if (!price) return null;
  return (
    <Text style={styles.text}>
      <Text style={styles.price}>${currencyFormatted(price)}</Text>
      {listPrice && listPrice !== price ? (
        <>
          {' '}
          <Text style={styles.struck}>${currencyFormatted(listPrice)}</Text>
          {percentageSave ? (
            <>
              {' | '}
              <Text style={styles.saving}>Save {percentageSave}%</Text>
            </>
          ) : null}
        </>
      ) : null}
    </Text>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The texts take the width that the picture leaves, so a long name wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1, gap: spacing(0.5) },
  name: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, color: palette.grey2 },
  price: { fontFamily: typography.subTitle2.fontFamily, color: palette.grey1 },
  struck: { color: palette.grey3, textDecorationLine: 'line-through' },
  saving: { color: palette.supportingError },
});

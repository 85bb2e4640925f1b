/*
 * Draws one cover of a horizontal row in one of two shapes. Without a press handler the result is
 * the bare picture in a container. With one, the picture becomes touchable, a titled book gets its
 * title and series line inside the same touch area, and an "Add To Cart" button may follow beneath
 * it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { BookImage, type BookImageProps } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

/** A product of a row: its number, and the cover that the gateway gives for it. */
export type RowBook = { ean: string; itemImageUrl?: string | null };
/** The same with a title to be shown below the cover. */
export type TitledBook = RowBook & { title: string; seriesNumber?: string | null };

type RowCoverProps = {
  book: RowBook | TitledBook;
  /**
   * Goes only into the test id of the plain picture; the pressable shape uses the product's number
   * instead.
   */
  position: number;
  /** What the product is called, where the row knows it. */
  name: string;
  size: BookImageProps['size'];
  /**
   * Aligns the picture with flex-start instead of flex-end.
   */
  isAtTop: boolean;
  /** Without it the cover is a plain picture. */
  onPress?: () => void;
  /** Without it there is no button. */
  onAddToCart?: () => void;
  isAddToCartDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A cover with what belongs below it. */
export function RowCover(props: RowCoverProps) {
  const { book, position, name, size, isAtTop, onPress, onAddToCart } = props;
  // Both shapes below share this element, so a change to its size or alignment reaches plain and
  // pressable covers alike.
  const picture = (
    <BookImage
      bookOrEan={book.ean}
      imageUrl={book.itemImageUrl}
      justifyContentValue={isAtTop ? 'flex-start' : 'flex-end'}
      size={size}
    />
  );
  // This return comes before the title and the button, so a row that passes onAddToCart without
  // onPress shows neither.
  if (!onPress) {
    return (
      <View style={props.style} testID={`bookHorizontalRow_bookImageContainer_${position}`}>
        {picture}
      </View>
    );
  }
  // Looks for the key, not its value, so a book with an empty title still counts as titled. When
  // name is empty, an untitled cover is announced as "Book", while a titled one passes no label of
  // its own.
  const isTitled = 'title' in book;
  return (
    <View style={[styles.column, props.style]}>
      <Touchable
        accessibilityLabel={name || (isTitled ? undefined : 'Book')}
        onPress={onPress}
        testID={`bookHorizontalRow_${isTitled ? 'bookImageButton' : 'bookImageTouchableContainer'}_${book.ean}`}
      >
        {picture}
        {isTitled && <CoverTitle {...book} />}
      </Touchable>
      {onAddToCart && (
        <Button
          accessibilityLabel={`Add To Cart (${name})`}
          center
          disabled={props.isAddToCartDisabled}
          icon
          onPress={onAddToCart}
          size="small"
          style={styles.button}
          testID={`${isTitled ? 'bookCarouselHorizontalRow_addToCartButton' : 'bookHorizontalRow_bookAddToCartButton'}_${testIdOf(name)}`}
          variant="outlined"
        >
          <Icon size={16} source={icons.addCart} />
          <Text style={styles.buttonText} testID={`bookCarouselHorizontalRow_addToCartButtonText_${testIdOf(name)}`}>
            Add To Cart
          </Text>
        </Button>
      )}
    </View>
  );
}

/**
 * Only the part of the series number before the first dot is shown: "3.0" gives "Book 3", and
 * "2.5" gives "Book 2". A missing, null or empty number draws no series line.
 */
function CoverTitle({ title, seriesNumber }: TitledBook) {
  const id = testIdOf(title);
  return (
    <>
      <Text numberOfLines={2} style={styles.title} testID={`bookCarouselHorizontalRow_bookText_${id}`}>
        {title}
      </Text>
      {seriesNumber ? (
        <Text numberOfLines={2} style={styles.series} testID={`bookCarouselHorizontalRow_seriesText_${id}`}>
          Book {seriesNumber.split('.')[0]}
        </Text>
      ) : null}
    </>
  );
}

const { palette, spacing, typography } = theme;

/**
 * Title and series line share a width limit of 140, so a long text wraps and is cut after two
 * lines instead of widening the column.
 */
const styles = StyleSheet.create({
  column: { gap: spacing(1) },
  title: { ...typography.subTitle2, color: palette.grey1, maxWidth: 140, marginTop: spacing(1) },
  series: { ...typography.caption, color: palette.grey3, maxWidth: 140, marginTop: spacing(0.5) },
  button: { paddingHorizontal: spacing(1) },
  buttonText: { ...typography.button.small, textTransform: 'uppercase', marginLeft: spacing(0.5) },
});

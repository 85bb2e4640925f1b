/*
 * Shows a header above a sideways list of book covers. The books are either the titled ones or the
 * given numbers without repeats, less the protection plans in the cart. The cart store also
 * decides which covers get a button and which of them open a product page, so the row follows each
 * change of the cart. Names for screen readers come from the caller or, failing that, from a
 * lookup.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { beyondEdges } from '#/platform/overflow';
import type { CoverSize } from '#/ui/book/coverLayout';
import { sideways } from '#/ui/lists/sideways';
import { theme } from '#/ui/theme/theme';
import { BookCarouselType, type BookModel } from './bookModel';
import { type RowBook, RowCover, type TitledBook } from './bookRow/RowCover';
import { RowHeader, type RowHeaderProps } from './bookRow/RowHeader';
import { useCoverNames } from './bookRow/useCoverNames';
import { isWarrantyType } from './vocabulary';

export type BookCarouselHorizontalRowProps = RowHeaderProps & {
  /** One that comes twice is shown once. */
  eans: readonly (string | RowBook)[];
  /** Shown in their place, with titles. */
  eansAndTitle?: readonly TitledBook[];
  /**
   * Small unless given.
   */
  size?: CoverSize;
  /** Names the covers for a screen reader. Without it the row looks for their names itself. */
  listRecentBookModel?: readonly Pick<BookModel, 'ean' | 'name'>[];

  /**
   * Needed for a button, but not enough: a product that is in the cart, out of stock or not for
   * the cart still has none.
   */
  showAddToCartBtn?: boolean;
  handleAddToCart?: (ean: string) => void;
  /**
   * Applies to the buttons of the whole row alike.
   */
  addToCartDisabled?: boolean;
  /** These get no button. */
  giftCardsAndDigitalGoods?: readonly string[];
  /** Nor do these. */
  outOfStockItems?: readonly string[];

  /** Covers are plain pictures. */
  disableNavigation?: boolean;
  /** Shows the protection plans of the cart, too. */
  isCheckoutPage?: boolean;
  /** The covers fan out over each other. */
  overlap?: boolean;
  disableScroll?: boolean;
  /**
   * Keeps the list from drawing past its edges, which it otherwise may.
   */
  overflowHidden?: boolean;

  // What the product page tells the analytics services
  sourcePage?: string;
  browseUrl?: string;
  sourceCarousel?: BookCarouselType;
};

/** A titled row of covers that lead to their products' pages. */
export function BookCarouselHorizontalRow(props: BookCarouselHorizontalRowProps) {
  const { eans, eansAndTitle, size = 'small', sourceCarousel = BookCarouselType.HomeOneRowCarousel } = props;
  const cartLines = useCartContext(({ cartData }) => cartData.items);

  // The number alone isn't enough, since ordinary products are in the cart as well: the type of
  // the line has to be a warranty.
  const isPlan = (ean: string) => cartLines.some((line) => line.ean === ean && isWarrantyType(line.skuType));
  const isInCart = (ean: string) => cartLines.some((line) => line.ean === ean);
  // Titled books are taken as they are, repeats and plans included. Otherwise, with a plan for "1"
  // in the cart, "1" and "2" leave just "2", except at the checkout, which shows both.
  const books: readonly (RowBook | TitledBook)[] =
    eansAndTitle ?? uniqueBooks(eans).filter(({ ean }) => props.isCheckoutPage || !isPlan(ean));

  // A caller's list counts as soon as it is there, even while it is still empty, so the row
  // doesn't look up names that the caller is about to deliver.
  const hasNames = eansAndTitle !== undefined || props.listRecentBookModel !== undefined;
  // A hook has to run on every render, so it is given an empty list instead of being skipped.
  const namesFound = useCoverNames(hasNames ? [] : books.map(({ ean }) => ean));
  const namedBooks = props.listRecentBookModel ?? namesFound;

  // Decided anew on each render, so the button goes as soon as the product is in the cart.
  const canBeAdded = (ean: string) =>
    props.showAddToCartBtn &&
    !props.giftCardsAndDigitalGoods?.includes(ean) &&
    !props.outOfStockItems?.includes(ean) &&
    !isInCart(ean);

  // At the checkout a plan is shown like a product, but pressing it does nothing. The rest of the
  // parameters tell the product page where the customer came from.
  function openProduct(ean: string) {
    if (isPlan(ean)) return;
    navigate(Routes.PDP__MAIN, {
      [Params.EAN]: ean,
      [Params.SOURCE_PAGE]: props.sourcePage,
      [Params.MODULE_TITLE]: props.header,
      [Params.PAGE_TITLE]: props.pageTitle,
      [Params.BROWSE_URL]: props.browseUrl,
      [Params.SOURCE_BOOK_CAROUSEL]: sourceCarousel,
    });
  }

  // Titled covers can be pressed even when navigation is disabled. A key includes the position, so
  // a number that occurs twice among titled books still has two different keys.
  return (
    <View testID="bookHorizontalRowSection">
      {eans.length > 0 && <RowHeader {...props} />}
      <FlatList
        {...sideways}
        contentContainerStyle={!props.overlap && styles.spaced}
        data={books}
        initialNumToRender={6}
        keyExtractor={({ ean }, position) => `${ean} ${position}`}
        renderItem={({ item: book, index }) => (
          <RowCover
            book={book}
            isAddToCartDisabled={props.addToCartDisabled}
            isAtTop={sourceCarousel === BookCarouselType.HomeRecentlyViewed}
            name={namedBooks.find(({ ean }) => ean === book.ean)?.name ?? ''}
            onAddToCart={canBeAdded(book.ean) ? () => props.handleAddToCart?.(book.ean) : undefined}
            onPress={props.disableNavigation && !eansAndTitle ? undefined : () => openProduct(book.ean)}
            position={index}
            size={size}
            style={props.overlap && index > 0 && styles.overlapping}
          />
        )}
        // Covers beyond the row's edges are still in sight.
        removeClippedSubviews={false}
        scrollEnabled={!props.disableScroll}
        style={!props.overflowHidden && beyondEdges}
        testID={`bookHorizontalRow_${eansAndTitle ? 'eanAndTitleBookFlatlist' : 'bookFlatlist'}`}
      />
    </View>
  );
}

/**
 * Repeated numbers are dropped while they are still strings, and the first place of each is kept:
 * "1", "2", "1" gives 1 and 2. Only then does each become a record.
 */
const uniqueBooks = (eans: BookCarouselHorizontalRowProps['eans']) =>
  [...new Set(eans)].map((book): RowBook => (typeof book === 'string' ? { ean: book } : book));

/**
 * A row uses one or the other: a gap between the covers, or a negative margin that pulls each over
 * the one before. The first cover has no such margin and stays at the row's start.
 */
const styles = StyleSheet.create({
  spaced: { gap: theme.spacing(1.5) },
  overlapping: { marginLeft: -22, boxShadow: '-2px 0 8px rgba(0, 0, 0, 0.35)' },
});

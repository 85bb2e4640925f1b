/*
 * Shows the recently viewed products from their store in a row of large covers, with a button that
 * clears them. On request it also loads the products' records, from which it derives what gets no
 * cart button and what the covers are called. The row itself knows nothing of prices or formats;
 * it is handed plain lists of numbers.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logDanger } from '#/core/log/console';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { BookCarouselHorizontalRow, type BookCarouselHorizontalRowProps } from './BookCarouselHorizontalRow';
import { BookCarouselType, type BookModel, normalizeAtgBookDetailsToBookModelArray } from './bookModel';
import { getBooksDetails } from './productDetails';
import { recentlyViewedSelector, useRecentlyViewed } from './recentlyViewed';
import { isDigital, isGiftCardType, isPagelynBook } from './vocabulary';

export type RecentlyViewedItemsProps = Pick<
  BookCarouselHorizontalRowProps,
  'header' | 'headerTypography' | 'showAddToCartBtn' | 'addToCartDisabled' | 'handleAddToCart' | 'sourcePage'
> & {
  /** Finds out which products can be put into the cart, and what they are called. */
  shouldGetBookInfo?: boolean;
  /**
   * Has no effect when hideHorizontalLine is set, too.
   */
  showDivider?: boolean;
  hideHorizontalLine?: boolean;
};

/** The products that the customer has looked at lately. */
export function RecentlyViewedItems(props: RecentlyViewedItemsProps) {
  // What remains after these three goes to the row unchanged.
  const { shouldGetBookInfo = false, showDivider, hideHorizontalLine, ...row } = props;
  const recentlyViewed = useRecentlyViewed(recentlyViewedSelector);
  const toast = useToast();
  const books = useBooks(
    recentlyViewed.map(({ ean }) => ean),
    shouldGetBookInfo,
  );

  // The store answers with a problem only if clearing failed; the customer then sees it in a
  // toast.
  async function clearAll() {
    const problem = await useRecentlyViewed.getState().clearRecentlyViewedData();
    if (problem) showErrorToast(problem, toast);
  }

  // Without book info the names are left undefined, not empty, because that is what makes the row
  // look them up itself.
  return (
    <>
      {showDivider && !hideHorizontalLine && <View style={styles.divider} />}
      <BookCarouselHorizontalRow
        {...row}
        eans={recentlyViewed}
        giftCardsAndDigitalGoods={eansOf(books.filter(isNotForTheCart))}
        handleClearAllButtonPress={clearAll}
        header={row.header ?? 'Recently Viewed'}
        headerTypography={row.headerTypography ?? 'heading2'}
        listRecentBookModel={shouldGetBookInfo ? books : undefined}
        outOfStockItems={eansOf(books.filter(({ availabilityStatus }) => availabilityStatus === 'outOfStock'))}
        showClearAllButton
        size="large"
        sourceCarousel={BookCarouselType.HomeRecentlyViewed}
      />
    </>
  );
}

const eansOf = (books: BookModel[]) => books.map(({ ean }) => ean);

/**
 * One reason is enough. An eBook at 9 dollars is refused for its type, a printed book at 0 for its
 * price.
 */
const isNotForTheCart = ({ salePrice, skuType, parentFormat }: BookModel) =>
  salePrice === 0 || isDigital(skuType) || isGiftCardType(skuType) || isPagelynBook(parentFormat);

/** The records of the listed products. Another list of the same length isn't looked up again. */
function useBooks(eans: string[], isWanted: boolean) {
  const [books, setBooks] = useState<BookModel[]>([]);
  // An effect event sees the list of the latest render without being a dependency of the effect
  // that calls it.
  const load = useEffectEvent(async () => {
    try {
      const { ok, data } = await getBooksDetails(eans, 'nobody');
      // After a refused reply the records loaded earlier stay in place.
      if (ok) setBooks(normalizeAtgBookDetailsToBookModelArray(data));
    } catch (error) {
      logDanger(`Error fetching recently viewed Items ${error}`);
    }
  });
  // The caller builds a new array on every render, so as a dependency the array itself would start
  // a request each time. Its length is a plain number and changes only with the size of the list.
  const count = eans.length;
  // An empty list sends no request, for instance after everything has been cleared.
  useEffect(() => {
    if (isWanted && count > 0) load();
  }, [isWanted, count]);
  return books;
}

const styles = StyleSheet.create({
  divider: {
    height: StyleSheet.hairlineWidth,
    backgroundColor: theme.palette.grey4,
    marginBottom: theme.spacing(3),
  },
});

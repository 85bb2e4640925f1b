/*
 * Lists recently viewed books and puts one into the cart at a press. The list hands over just an
 * ean, so add first fetches the book's details, turns digital books away with a toast, and passes
 * the rest to addPiece. The caller hears of it through onAdded, and only when addPiece reports
 * success. While one add is under way, isBusy disables the list's cart buttons.
 */
import { addPiece } from '#/cart/adding/addPiece';
import { useCartContext } from '#/cart/CartContext';
import { openProduct } from '#/cart/line/openProduct';
import { normalizeAtgBookDetailsToBookModelArray } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { RecentlyViewedItems } from '#/catalog/RecentlyViewedItems';
import { isDigital } from '#/catalog/vocabulary';
import { LL_CART_SOURCE } from '#/core/analytics/events';
import { useBusy } from '#/ui/buttons/useBusy';
import { useToast } from '#/ui/toasts/ToastHost';
import { showActionToast } from '#/ui/toasts/toasts';
import { ABOVE_CHECKOUT } from './toastOffset';

/** What the customer has looked at lately, to be put into the cart at a press. */
export function RecentlyViewed({ onAdded }: { onAdded: () => void }) {
  const toast = useToast();
  const { isBusy, run } = useBusy();

  async function add(ean: string) {
    const [book] = normalizeAtgBookDetailsToBookModelArray((await getBooksDetails([ean])).data);
    // Either the sku type or the format is enough to count as digital. The toast then leads to the
    // product page. Its offset depends on the cart at that moment: 0 with no items, otherwise 72,
    // so that it clears the checkout button.
    if (isDigital(book?.skuType) || isDigital(book?.parentFormat)) {
      return showActionToast({
        toast,
        primary: 'This item cannot be purchased in app.',
        label: 'SEE MORE',
        onPress: () => openProduct({ ean }),
        offset: useCartContext.getState().cartData.itemCount === 0 ? 0 : ABOVE_CHECKOUT,
      });
    }
    // The details may bring no book. Then reported stays undefined, and addPiece gets the ean
    // without a format.
    const reported = book && {
      productFormat: book.parentFormat,
      productTitle: book.name,
      price: book.salePrice,
      premiumEligible: yesNo(book.memberPromoMessage1),
      rewardsEligible: yesNo(book.rewardsEligible),
    };
    if (await addPiece({ ean, format: book?.parentFormat, reported }, toast, ABOVE_CHECKOUT)) onAdded();
  }

  return (
    <RecentlyViewedItems
      addToCartDisabled={isBusy}
      handleAddToCart={(ean) => run(() => add(ean))}
      hideHorizontalLine
      shouldGetBookInfo
      showAddToCartBtn
      sourcePage={LL_CART_SOURCE}
    />
  );
}

const yesNo = (value: unknown): 'Yes' | 'No' => (value ? 'Yes' : 'No');

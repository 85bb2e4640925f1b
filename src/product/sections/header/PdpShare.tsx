import { makeProductURLFull } from '#/catalog/addresses';
import type { BookModel } from '#/catalog/bookModel';
import type { ReviewsByEan } from '#/catalog/reviews/productReviews';
import { LL_PRODUCT_SHARED } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { share } from '#/platform/share';
import { nav } from '#/ui/assets/nav';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';

type PdpShareProps = {
  /** What the page was opened with: at least the product's number. */
  product?: Partial<Pick<BookModel, 'name' | 'parentFormat' | 'workId'>> & { ean: string };
  reviews?: ReviewsByEan;
};

/** Sends the address of a product to somebody. */
export function PdpShare({ product, reviews }: PdpShareProps) {
  function shareProduct() {
    if (!product) return;
    const { ratings = 0, recommend = 0 } = reviews?.[product.ean] ?? {};
    report(LL_PRODUCT_SHARED, {
      productFormat: product.parentFormat,
      productTitle: product.name,
      productId: product.ean,
      starRating: ratings,
      recommend: recommend > 0 ? 'yes' : 'no',
      containSpoilers: 'No Value Set',
      readerTypeDescription: 'No Value Set',
    });
    // An error and a change of mind end alike: nothing is shared.
    share({ title: 'Share via', message: makeProductURLFull(product) }).catch(() => {});
  }

  return (
    <Touchable accessibilityLabel="share" hitSlop={8} onPress={shareProduct}>
      <Icon size={32} source={nav.topBar.share} />
    </Touchable>
  );
}

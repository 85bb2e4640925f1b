import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import { storeBackDoor } from '#/core/store/backDoor';
import type { ProductCover } from '#/product/records';
import { getRecommendedForYouProductsAction } from '#/product/store/loaders';
import { recommendedProductsSelector } from '#/product/store/selectors';

export type RecommendedForYouProps = { ean: string };

/**
 * What customers of the product liked, too. The product that the page was opened with decides. The page keeps its own
 * list: the store's is that of the page opened last.
 */
export function RecommendedForYou({ ean }: RecommendedForYouProps) {
  const [recommended, setRecommended] = useState<ProductCover[]>([]);
  const load = useEffectEvent(async () => {
    await storeBackDoor.dispatch(getRecommendedForYouProductsAction(ean));
    setRecommended(recommendedProductsSelector(storeBackDoor.getState()));
  });
  useEffect(() => {
    load();
  }, []);

  if (recommended.length === 0) return null;
  return (
    <View testID="pdpScreen_YMAL_section">
      <BookCarouselHorizontalRow eans={recommended} header="You May Also Like" size="large" />
    </View>
  );
}

import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import type { storeBackDoor } from '#/core/store/backDoor';
import { getRecommendedForYouProductsAction } from '#/product/store/loaders';
import { recommendedProductsSelector } from '#/product/store/selectors';

export type RecommendedForYouProps = { ean: string };

/** What customers of the product liked, too. The product that the page was opened with decides. */
export function RecommendedForYou({ ean }: RecommendedForYouProps) {
  const recommended = useSelector(recommendedProductsSelector);
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const load = useEffectEvent(() => dispatch(getRecommendedForYouProductsAction(ean)));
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

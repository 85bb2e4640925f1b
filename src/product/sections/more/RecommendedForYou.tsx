import { useState } from 'react';
import { View } from 'react-native';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import { getRecommendedForYouProducts } from '#/product/api/recommendations';
import type { ProductCover } from '#/product/records';
import { LONG_PATIENCE_MS, useInTime } from '#/ui/screens/useInTime';
import { useLoaded } from '#/ui/screens/useLoaded';
import { useWhileOpen } from '#/ui/screens/useWhileOpen';

/**
 * What customers of the product liked, too. The product that the page was opened with decides. The gateway is asked for them
 * last.
 */
export function useRecommendedForYou(ean: string) {
  const [openedWith] = useState(ean);
  const whileOpen = useWhileOpen();
  const { data } = useLoaded(openedWith, () => getRecommendedForYouProducts(openedWith, whileOpen('nobody')));
  return useInTime(data, LONG_PATIENCE_MS);
}

export const RecommendedForYou = ({ products }: { products: ProductCover[] }) => (
  <View testID="pdpScreen_YMAL_section">
    <BookCarouselHorizontalRow eans={products} header="You May Also Like" size="large" />
  </View>
);

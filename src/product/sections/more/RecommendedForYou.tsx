import { useState } from 'react';
import { View } from 'react-native';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import { getRecommendedForYouProducts } from '#/product/api/recommendations';
import type { ProductCover } from '#/product/records';
import { useInTime } from '#/ui/screens/useInTime';
import { useLoaded } from '#/ui/screens/useLoaded';

/** The gateway is asked for them last, and nobody is in a hurry so far down the page. */
const PATIENCE_MS = 8000;

/** What customers of the product liked, too. The product that the page was opened with decides. */
export function useRecommendedForYou(ean: string) {
  const [openedWith] = useState(ean);
  return useInTime(useLoaded(openedWith, getRecommendedForYouProducts).data, PATIENCE_MS);
}

export const RecommendedForYou = ({ products }: { products: ProductCover[] }) => (
  <View testID="pdpScreen_YMAL_section">
    <BookCarouselHorizontalRow eans={products} header="You May Also Like" size="large" />
  </View>
);

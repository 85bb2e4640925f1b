import { useState } from 'react';
import { View } from 'react-native';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import { getRecommendedForYouProducts } from '#/product/api/recommendations';
import { useLoaded } from '#/ui/screens/useLoaded';

type RecommendedForYouProps = { ean: string };

/** What customers of the product liked, too. The product that the page was opened with decides. */
export function RecommendedForYou({ ean }: RecommendedForYouProps) {
  const [openedWith] = useState(ean);
  const { data: recommended } = useLoaded(openedWith, getRecommendedForYouProducts);
  if (!recommended?.length) return null;
  return (
    <View testID="pdpScreen_YMAL_section">
      <BookCarouselHorizontalRow eans={recommended} header="You May Also Like" size="large" />
    </View>
  );
}

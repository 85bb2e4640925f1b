import { type RouteProp, useRoute } from '@react-navigation/native';
import { ProductScreen } from '#/product/screens/ProductScreen';
import { MarkupText } from '#/ui/text/MarkupText';

/** What a book consists of. */
export function TOCScreen() {
  const { params } = useRoute<RouteProp<{ screen: { data?: string } }>>();
  return (
    <ProductScreen title="Table of Contents">
      <MarkupText markup={params.data} />
    </ProductScreen>
  );
}

import { type RouteProp, useRoute } from '@react-navigation/native';
import type { FormatEdition } from '#/product/records';
import { formatNameOf } from '#/product/rules/editions';
import { ProductScreen } from '#/product/screens/ProductScreen';
import { Editions } from './Editions';

/** Every edition of one format. */
export function AllFormatsIndividual() {
  const { params } = useRoute<RouteProp<{ screen: { data: FormatEdition[] } }>>();
  return (
    <ProductScreen title={`All ${formatNameOf(params.data)}`}>
      <Editions editions={params.data} />
    </ProductScreen>
  );
}

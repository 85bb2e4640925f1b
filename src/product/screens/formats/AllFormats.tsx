import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import type { FormatEdition } from '#/product/records';
import { ProductScreen } from '#/product/screens/ProductScreen';
import { AllFormatsList } from './AllFormatsList';

type AllFormatsParams = {
  /** The editions, format by format. */
  data?: FormatEdition[][];
  product?: BookModel;
};

/** Every edition in which a title comes. */
export function AllFormats() {
  const { params } = useRoute<RouteProp<{ screen: AllFormatsParams }>>();
  const groups = params.data?.filter((editions) => editions.length > 0) ?? [];
  return (
    <ProductScreen title="All Formats & Editions">
      <View>
        {groups.map((editions) => (
          <AllFormatsList editions={editions} key={editions[0]?.ean} product={params.product} />
        ))}
      </View>
    </ProductScreen>
  );
}

/*
 * Shows the editions of a title as one foldable list for each format, passing the product along
 * for the digital editions.
 */
import { View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import type { FormatEdition } from '#/product/records';
import { ProductScreen } from '#/product/screens/ProductScreen';
import { AllFormatsList } from './AllFormatsList';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__ALL_FORMATS]: {
      /** The editions, format by format. */
      data: FormatEdition[][];
      product: BookModel;
      productName?: string;
    };
  }
}

/** Every edition in which a title comes. */
export function AllFormats() {
  const { data, product } = useParams(Routes.PDP__ALL_FORMATS);
  // An empty group has no first edition, so it would give a heading that counts 0 and a key of
  // undefined.
  const groups = data.filter((editions) => editions.length > 0);
  return (
    <ProductScreen title="All Formats & Editions">
      <View>
        {groups.map((editions) => (
          <AllFormatsList editions={editions} key={editions[0]?.ean} product={product} />
        ))}
      </View>
    </ProductScreen>
  );
}

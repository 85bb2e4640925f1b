import { View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import type { FormatEdition } from '#/product/records';
import { AllFormatsItem } from './AllFormatsItem';

type EditionsProps = {
  /** Of one format. */
  editions: readonly FormatEdition[];
  /** Only so many of them show. */
  limit?: number;
  /** The product whose page has led here. */
  product?: BookModel;
};

export const Editions = ({ editions, limit, product }: EditionsProps) => (
  <View>
    {editions.slice(0, limit).map((edition, position) => (
      <AllFormatsItem
        edition={edition}
        isLast={position === editions.length - 1}
        key={edition.ean}
        position={position + 1}
        product={product}
      />
    ))}
  </View>
);

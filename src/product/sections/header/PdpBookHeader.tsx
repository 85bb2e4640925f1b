import type { BookModel } from '#/catalog/bookModel';
import type { BookData, ReviewsByEan } from '#/product/records';

export type PdpBookHeaderProps = {
  book: BookModel;
  reviews?: ReviewsByEan;
  /** Goes on to the list of reviews. */
  productDetails?: BookData;
  /** Digital products and gift cards have no rating here, unless they are read on the e-reader. */
  isCard: boolean;
  isPagelyn: boolean;
  /** Of an audiobook. */
  edition: string;
  editionTime: string;
};

export function PdpBookHeader(_: PdpBookHeaderProps) {
  return null;
}

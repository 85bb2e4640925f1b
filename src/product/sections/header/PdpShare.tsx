import type { BookModel } from '#/catalog/bookModel';
import type { ReviewsByEan } from '#/product/records';

export type PdpShareProps = {
  product?: Partial<Pick<BookModel, 'ean' | 'name' | 'parentFormat' | 'workId'>>;
  reviews?: ReviewsByEan;
};

export function PdpShare(_: PdpShareProps) {
  return null;
}

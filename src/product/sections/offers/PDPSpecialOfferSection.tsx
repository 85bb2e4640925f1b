import type { BookModel } from '#/catalog/bookModel';

export type PDPSpecialOfferSectionProps = { prod: BookModel };

export function PDPSpecialOfferSection(_: PDPSpecialOfferSectionProps) {
  return null;
}

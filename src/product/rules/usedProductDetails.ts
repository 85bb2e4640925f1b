/*
 * Builds the rows of facts for one copy of a book, new or used.
 */
import dayjs from 'dayjs';
import type { BookModel } from '#/catalog/bookModel';
import type { DetailRow } from './detailRows';

type Copy = { isUsedBook: boolean; available: boolean };

/** The facts of a new or used copy. The shop's own used copies are all in the same condition. */
export function getUsedProductDetails(product: BookModel, { isUsedBook, available }: Copy): DetailRow[] {
  // A product that isn't outsourced gets the fixed text; an outsourced one without details gets
  // undefined, and its row stays.
  const condition = product.isOutSourceEan ? product.outSourceEanDetails?.outsourceUsedCondition : 'Used-Good';
  return [
    { fieldName: 'Format', content: product.parentFormat },
    ...(isUsedBook && available ? [{ fieldName: 'Condition', content: condition }] : []),
    { fieldName: 'ISBN-10', content: product.isbn10 },
    { fieldName: 'ISBN-13', content: product.isbn13 },
    { fieldName: 'Pub Date', content: dayFirst(product.publicationDate) },
    { fieldName: 'Publisher', content: product.publisher },
  ];
}

function dayFirst(value?: string) {
  // dayjs takes undefined for the present moment, so without the check on the value below a
  // missing date would show as today.
  const date = dayjs(value);
  return value && date.isValid() ? date.format('DD/MM/YYYY') : undefined;
}

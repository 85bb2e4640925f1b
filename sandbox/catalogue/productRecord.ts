/*
 * Turns one article into a flat record for the gateway, with its EAN under several names and its
 * availability as a number.
 */
import { ports } from '../ports';
import type { Availability, Product } from './product';

/**
 * The Record type demands a code for each availability, so a new one without a code fails to
 * compile.
 */
const AVAILABILITY_CODES: Record<Availability, number> = {
  inStock: 1000,
  outOfStock: 1001,
  preorder: 1002,
  backorder: 1003,
};

export const pictureUrl = (ean: string) => `http://localhost:${ports.pictures}/pimages/${ean}_s550x406.jpg`;

/** An article as the commerce gateway tells of it. */
export function productRecord(product: Product) {
  const { ean, work, skuType, format, listPrice, salePrice } = product;
  // percentageSave is a whole number: 29.95 instead of 34.95 gives 14. Without a reduction it is
  // an empty text, not 0.
  return {
    eanChar: ean,
    qfSKUId: ean,
    workId: work.id,
    displayName: work.title,
    skuType,
    parentFormat: format,
    contributors: work.contributors,
    publisher: product.publisher,
    publicationDate: product.releaseDate,
    imageUrlList: [pictureUrl(ean)],
    cartPageImageUrl: pictureUrl(ean),
    listPrice,
    salePrice,
    percentageSave: salePrice < listPrice ? Math.round((1 - salePrice / listPrice) * 100) : '',
    availabilityStatus: AVAILABILITY_CODES[product.availability],
    isbn13: ean,
  };
}

import { type BookModel, extractProductDetails, normalizeAtgBookDetailsToBookModel } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';

/** What an order doesn't say of the things in it. */
export type ProductFacts = {
  author: string;
  format?: string;
  secondaryFormat: string;
  imageUrl?: string;
  product: BookModel;
};

/** By EAN; products that the shop no longer knows are missing. */
export async function fetchProductFacts(eans: string[]): Promise<Record<string, ProductFacts> | null> {
  if (eans.length === 0) return {};
  const { ok, data } = await getBooksDetails(eans, 'page');
  if (!ok) return null;
  return Object.fromEntries(
    extractProductDetails(data).map((record) => [
      record.eanChar,
      {
        author: record.contributors?.[0]?.name ?? '',
        format: record.parentFormat,
        secondaryFormat: record.secondaryFormat ?? '',
        imageUrl: record.cartPageImageUrl,
        product: normalizeAtgBookDetailsToBookModel(record),
      },
    ]),
  );
}

/*
 * Finds the products recommended with a given one, in two forms from the same request: books for
 * the store's list, and plain covers. The book form asks for details only of what the list lacks,
 * adds those to it and leaves storing the ids to the caller.
 */
import type { BookModel } from '#/catalog/bookModel';
import { normalizeAtgBookDetailsToBookModelObject } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { booksDetailsSelector } from '#/catalog/selectors';
import { setBooksAction } from '#/community/legacyBooksSlice';
import type { ActionFunction } from '#/core/store/actions';
import { fetchRecommendedProducts } from '#/home/recommendedProducts';
import type { ProductCover } from '#/product/records';

export type RecommendedBooks = { ean: string; recommendedEanIds: string[]; books: Record<string, BookModel> };

/** The books recommended with a product. Those that the store's book list lacks join it. Null when there is no reply. */
export const findRecommendedBooksAction =
  (ean: string): ActionFunction<Promise<RecommendedBooks | null>> =>
  async (dispatch, getState) => {
    const { ok, data } = await fetchRecommendedProducts(ean);
    // Null is kept apart from an empty answer, so that a failure doesn't wipe the recommendations
    // already stored.
    if (!ok) return null;
    const recommendedEanIds = data?.recommendations?.map((recommended) => recommended.ean) ?? [];
    const known = booksDetailsSelector()(getState(), { eans: recommendedEanIds });
    // With A, B and C recommended and B in the list, only A and C are requested, in one call.
    const missing = recommendedEanIds.filter((recommended) => !known[recommended]);
    const fetched = missing.length > 0 ? await fetchBooks(missing) : {};
    if (Object.keys(fetched).length > 0) dispatch(setBooksAction(fetched));
    // Books that could not be fetched are absent from `books`, though their ids stay in
    // `recommendedEanIds`.
    return { ean, recommendedEanIds, books: { ...known, ...fetched } };
  };

/**
 * A failure gives an empty record, so the caller goes on with the books it knows.
 */
async function fetchBooks(eans: string[]) {
  const { ok, data } = await getBooksDetails(eans);
  return ok && data?.response?.success ? normalizeAtgBookDetailsToBookModelObject(data) : {};
}

/** The covers of the products recommended with one; none when the call fails. */
export async function loadRecommendedCovers(ean: string): Promise<ProductCover[]> {
  const { ok, data } = await fetchRecommendedProducts(ean);
  const recommended = (ok && data?.response?.recommendedEans) || [];
  return recommended.map(({ eanId, imageUrl }) => ({ ean: eanId, itemImageUrl: imageUrl }));
}

import { type BookModel, extractProductDetails } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import type { ProductRecord } from '#/catalog/productRecord';
import { fetchVersionInfo } from '#/core/config/versionInfo';
import { getSweepstakes } from '#/product/api/sweepstakes';
import { type PdpContextValue, usePdpContext } from '#/product/context/PdpContext';
import type { BookData, ReviewsSummary } from '#/product/records';
import { sortOffers } from '#/product/rules/offers';

// What a product page asks for. Details and reviews pass through the holder that all open pages share, which keeps those
// of one product only: each page takes its own at once.

export async function fetchRecords(eans: string[]): Promise<{ records: readonly ProductRecord[]; refusal?: string }> {
  const { data } = await getBooksDetails(eans);
  return { records: extractProductDetails(data), refusal: data?.response?.message };
}

/** `tell` gets the details as they come: the texts and formats first, then once more everything. */
export async function followDetails({ ean, skuType }: BookModel, tell: (details: BookData) => void) {
  const take = ({ bookDetails }: PdpContextValue) => {
    const { newUsedProducts, ...details } = bookDetails.bookData;
    if (bookDetails.ean === ean) tell({ ...details, newUsedProducts: newUsedProducts && sortOffers(newUsedProducts) });
  };
  const { bookDetails, fetchBookDetails } = usePdpContext.getState();
  if (bookDetails.ean === ean && bookDetails.bookData.pdpTemplate) return take(usePdpContext.getState());

  const stop = usePdpContext.subscribe(take);
  await fetchBookDetails(ean, skuType).finally(stop);
}

export async function fetchReviews(ean: string): Promise<ReviewsSummary | undefined> {
  await usePdpContext.getState().getReviewsData(ean);
  return usePdpContext.getState().reviews?.[ean];
}

export async function fetchSweepstakes(workId: string) {
  const entries = await getSweepstakes(workId, await fetchVersionInfo());
  return entries?.[0];
}

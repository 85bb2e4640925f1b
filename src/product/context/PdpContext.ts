import { createHolder } from '#/core/holders/createHolder';
import type { BookData, PdpBookDetails, ReviewsByEan } from '#/product/records';

/** What product pages have loaded last: one product's record and one product's reviews, shared by all open pages. */
export type PdpContextValue = {
  bookDetails: PdpBookDetails;
  /** By EAN; absent until the first reviews have arrived. */
  reviews?: ReviewsByEan;
  fetchBookDetails(ean: string, skuType: string): Promise<void>;
  getReviewsData(ean: string): Promise<void>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    pdp: PdpContextValue;
  }
}

export const noBookData: BookData = {
  ean: '',
  description: { overview: '', booksellerContent: null, editorialReviews: '' },
  bookTabs: { productDetails: null, tracks: null, contributors: null, tableOfContents: null },
  salesRank: '',
  formatDetails: [],
};

export const { Provider: PdpContextProvider, useHolder: usePdpContext } = createHolder('pdp', () => ({
  bookDetails: { ean: '', bookData: noBookData },
  async fetchBookDetails() {},
  async getReviewsData() {},
}));

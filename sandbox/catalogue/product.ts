export type SkuType =
  | 'book'
  | 'eBook'
  | 'digitalAudiobook'
  | 'music'
  | 'movie'
  | 'device'
  | 'Warranty'
  | 'magazine'
  | 'eMagazine'
  | 'otherNonDigital'
  | 'giftCard'
  | 'eGiftCards'
  | 'membership';

export type Availability = 'inStock' | 'outOfStock' | 'preorder' | 'backorder';

/** Somebody credited on a cover; a `url` under "/b/" is the shop's page about them. */
export type Contributor = { name: string; role: string; url: string };

/** What all formats and editions of one title have in common. */
export type Work = {
  id: string;
  title: string;
  contributors: Contributor[];
};

/** One article with a number of its own: this title in this format and edition. */
export type Product = {
  ean: string;
  work: Work;
  skuType: SkuType;
  /** As the shop names it: "Paperback", "PAGELYN Book", "Audio CD", … */
  format: string;
  /** In dollars; without a reduction both prices are the same. */
  listPrice: number;
  salePrice: number;
  availability: Availability;
  publisher?: string;
  /** The day it came out, or will: "2026-10-13". */
  releaseDate?: string;
  salesRank?: number;
};

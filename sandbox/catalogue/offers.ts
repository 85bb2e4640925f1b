import type { Availability } from './product';

export type Offer = { ean: string; stockStatus: Availability; salePrice: number; listPrice: number };

export type OfferPair = { new?: Offer; used?: Offer };

type Seller = {
  outsourceNewEan: string;
  outsourceUsedEan: string;
  outsourceUsedCondition: string;
  outsourceUsed: boolean;
};

/** Articles that others sell through the shop, by EAN. The sellers' copies have numbers of their own. */
export const marketplace: Record<string, { seller: Seller; offers: OfferPair[] }> = {};

/** New copies that the shop also has used: both are articles of the shop. */
export const usedCopies: { new: string; used: string }[] = [];

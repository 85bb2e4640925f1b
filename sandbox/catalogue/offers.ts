import type { Availability } from './product';

export type Offer = { ean: string; stockStatus: Availability; salePrice: number; listPrice: number };

export type OfferPair = { new?: Offer; used?: Offer };

type Seller = {
  outsourceNewEan: string;
  outsourceUsedEan: string;
  outsourceUsedCondition: string;
  outsourceUsed: boolean;
};

const NEW_ORIGIN_OF_SPECIES = '2900000150409';
const USED_ORIGIN_OF_SPECIES = '2900000150416';

/** Articles that others sell through the shop, by EAN. The sellers' copies have numbers of their own. */
export const marketplace: Record<string, { seller: Seller; offers: OfferPair[] }> = {
  // On the Origin of Species
  '9780000150400': {
    seller: {
      outsourceNewEan: NEW_ORIGIN_OF_SPECIES,
      outsourceUsedEan: USED_ORIGIN_OF_SPECIES,
      outsourceUsedCondition: 'Used-Very Good',
      outsourceUsed: false,
    },
    offers: [
      {
        new: { ean: NEW_ORIGIN_OF_SPECIES, stockStatus: 'inStock', salePrice: 29.95, listPrice: 34.95 },
        used: { ean: USED_ORIGIN_OF_SPECIES, stockStatus: 'inStock', salePrice: 17.5, listPrice: 34.95 },
      },
      { new: { ean: '2900000150423', stockStatus: 'preorder', salePrice: 31.5, listPrice: 34.95 } },
    ],
  },
};

/** New copies that the shop also has used: both are articles of the shop. */
export const usedCopies = [
  // Great Expectations
  { new: '9780000110503', used: '9780000110510' },
];

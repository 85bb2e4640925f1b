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
  | 'eGiftCards';

/** These never travel in a parcel. */
export const DIGITAL_TYPES: SkuType[] = ['eBook', 'digitalAudiobook', 'eMagazine', 'eGiftCards'];

type Classification = {
  skuType: SkuType;
  /** Where a product's own record names the format differently from the format pickers. */
  parentFormat?: string;
};

const classifications = {
  Hardcover: { skuType: 'book' },
  Paperback: { skuType: 'book' },
  'Large Print': { skuType: 'book' },
  'Board Book': { skuType: 'book' },
  'Audio CD': { skuType: 'book' },
  eBook: { skuType: 'eBook', parentFormat: 'PAGELYN Book' },
  Audiobook: { skuType: 'digitalAudiobook' },
  CD: { skuType: 'music' },
  'Vinyl LP': { skuType: 'music' },
  DVD: { skuType: 'movie' },
  'Blu-ray': { skuType: 'movie' },
  Toy: { skuType: 'otherNonDigital' },
  Game: { skuType: 'otherNonDigital' },
  Gift: { skuType: 'otherNonDigital' },
  'Gift Card': { skuType: 'giftCard' },
  'eGift Card': { skuType: 'eGiftCards' },
  PAGELYN: { skuType: 'device' },
  'Protection Plan': { skuType: 'Warranty' },
  'Print Magazine Subscription': { skuType: 'magazine' },
  'PAGELYN Magazine': { skuType: 'eMagazine' },
  'Digital Newspaper': { skuType: 'eMagazine' },
} satisfies Record<string, Classification>;

export type Format = keyof typeof classifications;

/** Every format that the shop sells, in the order in which it offers them. */
export const formats: Record<Format, Classification> = classifications;

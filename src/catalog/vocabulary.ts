import { phoneSystem } from '#/platform/os';

/** What kind of article a product is, in the gateway's words. */
export const SKU_TYPES = {
  BOOK: 'book',
  MUSIC: 'music',
  MOVIE: 'movie',
  DEVICE: 'device',
  MAGAZINE: 'magazine',
  DIGITAL_NEWSPAPER: 'Digital Newspaper',
  DIGITAL_MAGAZINE: 'Digital Magazine',
  GIFT_CARD: 'giftCard',
  OTHER_NON_DIGITAL: 'otherNonDigital',
  TEXTBOOK: 'textbook',
  E_MAGAZINE: 'eMagazine',
  /** Electronic gift cards have this type; `E_GIFT_CARD` is another one, which counts as none of the kinds below. */
  E_GIFT_CARDS: 'eGiftCards',
  E_GIFT_CARD: 'eGift Card',
  E_TEXTBOOK: 'eTextbook',
  E_BOOK: 'eBook',
  AUDIO_BOOK: 'Audiobook',
  MEMBERSHIP: 'membership',
  PAGELYN_APP: 'pagelynApp',
  DIGITAL_VIDEO: 'digitalVideo',
  /** A protection plan. */
  WARRANTY: 'Warranty',
  CA_RECYCLYING_FEE: 'caRecyclingFee',
  GIFT_WRAP: 'giftWrap',
  DIGITAL_AUDIO_BOOK: 'digitalAudiobook',
  DEFAULT: '',
} as const;

/** In which form a product comes: its `parentFormat`. */
export const FORMAT_TYPES = {
  HARDCOVER: 'Hardcover',
  PAGELYN_BOOK: 'PAGELYN Book',
  /** The e-reader itself; the other PAGELYN formats are what one reads on it. */
  PAGELYN_DEVICE: 'PAGELYN',
  PAPER_BACK: 'Paperback',
  LARGE_PRINT: 'Large Print',
  AUDIO_MP3: 'Audio MP3 on CD',
  AUDIO_CD: 'Audio CD',
  PAGELYN_MAGAZINE: 'PAGELYN Magazine',
  PAGELYNE_NEWSPAPER: 'PAGELYN Newspaper',
  MAGAZINE: 'Digital Magazine',
  NEWSPAPER: 'Digital Newspaper',
  PRINT_MAGAZINE_SUBSCRIPTION: 'Print Magazine Subscription',
  DEFAULT: '',
} as const;

/** The kinds of products whose contributors are told in ways of their own. */
export const productTypes = {
  BOOK: SKU_TYPES.BOOK,
  EBOOK: SKU_TYPES.E_BOOK,
  MUSIC: SKU_TYPES.MUSIC,
  MOVIE: SKU_TYPES.MOVIE,
  OTHER_NON_DIGITAL: SKU_TYPES.OTHER_NON_DIGITAL,
  AUDIO: SKU_TYPES.DIGITAL_AUDIO_BOOK,
} as const;

/** Roles in a film. The gateway writes them in any case. */
export const contributorsMovieTypes = { DIRECTOR: 'director', CAST: 'cast' } as const;

/** Roles in an audiobook, exactly as the gateway writes them. */
export const contributorsAudioTypes = { AUTHOR: 'Author', NARRATOR: 'Narrated by' } as const;

/** How far the customer is with a book of their library. */
export const ReadingStatus = { TO_BE_READ: 'wtr', READING: 'reading', FINISHED: 'read' } as const;
export type ReadingStatus = (typeof ReadingStatus)[keyof typeof ReadingStatus];

/** Only one of the phone systems lets the app name prices of what is read or heard on the phone. */
export const allowToDisplayPriceForDigital = phoneSystem === 'android';

type Kind = string | null | undefined;

function oneOf(...kinds: string[]) {
  const known = new Set(kinds);
  return (kind: Kind) => known.has(kind ?? '');
}

// By sku type

export const isDigital = oneOf(
  SKU_TYPES.E_BOOK,
  SKU_TYPES.E_GIFT_CARDS,
  SKU_TYPES.E_MAGAZINE,
  SKU_TYPES.E_TEXTBOOK,
  SKU_TYPES.MEMBERSHIP,
  SKU_TYPES.DIGITAL_VIDEO,
  SKU_TYPES.AUDIO_BOOK,
  SKU_TYPES.DIGITAL_AUDIO_BOOK,
  SKU_TYPES.PAGELYN_APP,
);
/** What is read or heard on a device. */
export const isDigitalNotAllowToBuy = oneOf(
  SKU_TYPES.E_BOOK,
  SKU_TYPES.E_MAGAZINE,
  SKU_TYPES.DIGITAL_AUDIO_BOOK,
  SKU_TYPES.E_TEXTBOOK,
);
export const isNotShowingPriceForProductType = (skuType: Kind) =>
  !allowToDisplayPriceForDigital && isDigitalNotAllowToBuy(skuType);
/** @public */ export const isNotShowingPriceOnSaveForLater = (skuType: Kind) =>
  isDigitalNotAllowToBuy(skuType) || isAnyGiftCardType(skuType);

export const isGiftCardType = oneOf(SKU_TYPES.GIFT_CARD);
export const isEGiftCardType = oneOf(SKU_TYPES.E_GIFT_CARDS);
export const isAnyGiftCardType = oneOf(SKU_TYPES.GIFT_CARD, SKU_TYPES.E_GIFT_CARDS);
export const isPrintMagazineType = oneOf(SKU_TYPES.MAGAZINE);
export const isWarrantyType = oneOf(SKU_TYPES.WARRANTY);
export const isAudioBook = oneOf(SKU_TYPES.DIGITAL_AUDIO_BOOK);
export const isMembership = oneOf(SKU_TYPES.MEMBERSHIP);

// By sku type and parent format

export const isPagelynDevice = (skuType: Kind, parentFormat: Kind) =>
  skuType === SKU_TYPES.DEVICE && parentFormat === FORMAT_TYPES.PAGELYN_DEVICE;
export const isMagazineSubscription = (skuType: Kind, parentFormat: Kind) =>
  skuType === SKU_TYPES.MAGAZINE && parentFormat === FORMAT_TYPES.PRINT_MAGAZINE_SUBSCRIPTION;

// By parent format

/** What is read on the e-reader. */
export const isPagelynBook = oneOf(
  FORMAT_TYPES.PAGELYN_BOOK,
  FORMAT_TYPES.PAGELYN_MAGAZINE,
  FORMAT_TYPES.PAGELYNE_NEWSPAPER,
);
export const isMagazineOrNewsPaper = oneOf(
  FORMAT_TYPES.PAGELYN_MAGAZINE,
  FORMAT_TYPES.PAGELYNE_NEWSPAPER,
  FORMAT_TYPES.MAGAZINE,
  FORMAT_TYPES.NEWSPAPER,
);
/** @public */ export const isNotAllowBuyBook = oneOf(
  FORMAT_TYPES.PAGELYN_BOOK,
  FORMAT_TYPES.PAGELYN_MAGAZINE,
  FORMAT_TYPES.PAGELYNE_NEWSPAPER,
  FORMAT_TYPES.AUDIO_CD,
  FORMAT_TYPES.AUDIO_MP3,
);

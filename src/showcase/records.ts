/** A product in a row of covers. */
export type CoverItem = { ean: string; itemImageUrl?: string };

/** A product with its place in a list of the best. */
export type RankedProduct = CoverItem & { title: string; contributor: string };

type Tile = { text: string; imageUrl: string; seeAllBrowseUrl: string };

/** What each card shows. The home page and the browse pages are made of them; some stand on one of the two only. */
type Records = {
  /** Promotions. */
  TypeOne: { name: string; items: { name: string; imageSource: string; url: string }[] };
  /** Covers in two rows; with `showFeatured` the first one stands out. */
  TypeTwo: { name: string; items?: CoverItem[]; seeAllBrowseUrl?: string; showFeatured: boolean };
  /** One product that the editors praise. With a `subtitle` that is the product's name, and `title` a heading. */
  TypeThree: {
    title: string;
    subtitle?: string;
    contributor: string;
    contributorUrl?: string;
    description: string;
    ean: string;
    itemImageUrl?: string;
  };
  /** Lists of the best. */
  TypeFour: { contents: { name?: string; url?: string; items: RankedProduct[] }[] };
  /** The deal of the day, or a product that the editors praise. `description` is markup. */
  TypeFive: {
    title: string;
    seeAllLinkText?: string;
    seeAllLinkUrl?: string;
    description?: string;
    ean?: string;
    itemImageUrl?: string;
    displayName?: string;
    format?: string;
    listPrice?: number | string;
    originalPrice?: number | string;
    percentageSaveText?: string;
  };
  /** Covers with something to read about them. `description` is markup. */
  TypeSix: {
    name: string;
    subtitle?: string;
    description?: string;
    seeAllText?: string;
    seeAllBrowseUrl?: string;
    items?: CoverItem[];
  };
  /** Categories. The addresses of their pictures come without a scheme. */
  TypeSeven: { name: string; items: Tile[] };
  /** Categories with links to parts of them. */
  TypeEight: { name: string; items: (Tile & { sublinks: { text: string; url: string }[] })[] };
  /** Large covers in one row. */
  TypeNine: { name: string; items?: CoverItem[]; seeAllLinkUrl?: string };
  /** Covers on a colour, which is written with or without "#". */
  TypeTen: {
    name: string;
    items?: CoverItem[];
    seeAllBrowseUrl?: string;
    backgroundColor?: string;
    description: string;
  };
  /** Collections. `imageUrls` are the covers of all their products, in no order. */
  TypeEleven: {
    title: string;
    contents: { name: string; url: string; items: { ean: string }[] }[];
    imageUrls: (string | undefined)[];
  };
  /** Links to categories, with the addresses of their icons. */
  TypeTwelve: { name: string; items: { name: string; url?: string; iconUrl?: string }[] };
  /** What the customer has looked at lately. */
  TypeThirteen: { name?: string };
  /** One list of the best, in pages. */
  TypeFifteen: { name?: string; url?: string; contents: { name?: string; items: RankedProduct[] }[] };
};

export type CardType = keyof Records;
export type CardRecord<Type extends CardType = CardType> = { [Each in Type]: { type: Each } & Records[Each] }[Type];

export type CardProps<Type extends CardType> = { content: CardRecord<Type> };

/** What a browse page tells its cards beside their records. */
export type BrowseCardProps<Type extends CardType> = CardProps<Type> & {
  /** Nothing follows, so no band closes the card. */
  isLatestItem?: boolean;
  /** "Browse" on a browse page. */
  sourcePage?: string;
  /** The page's name and address, which the product page reports. */
  pageTitle?: string;
  browseUrl?: string;
};

/** What the home page's records say where the shop has given nothing. No customer shall read it. */
export const notGiven = { ean: '45553333', title: 'yyyy', contributor: '888' };
const notGivenTexts = new Set(Object.values(notGiven));

export const givenText = (text?: string) => (text && !notGivenTexts.has(text) ? text : '');

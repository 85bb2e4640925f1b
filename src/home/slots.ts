/*
 * Turns the slots of the home page into cards. cardOf cuts the prefix off a slot's type, finds the
 * builder of that layout in cardOfLayout and hands it the slot after shapedLike. The builders
 * share small readers for tiles, covers, ranked products and numbered fields, and these settle
 * what may be missing: some fields get a default, while those passed to needed are required. A new
 * layout therefore takes an entry in the table, and its fields in Slot unless they are numbered.
 */
import { type Example, needed, readList, shapedLike } from '#/core/http/records';
import { htmlToText } from '#/core/validation/htmlToText';
import { type CardRecord, type CoverItem, notGiven, type RankedProduct } from '#/showcase/records';

/** One card of the home page. */
export type HomeCardContent = CardRecord<
  | 'TypeOne'
  | 'TypeTwo'
  | 'TypeThree'
  | 'TypeFour'
  | 'TypeNine'
  | 'TypeTen'
  | 'TypeEleven'
  | 'TypeTwelve'
  | 'TypeThirteen'
  | 'TypeFifteen'
>;

/** A product as the web store's search sees it: each attribute is a list, and may be missing. */
type RawRecord = { attributes?: Partial<Record<string, string[]>> };

type Tile = { name?: string; richText?: string; promoImageUrl?: string; promoLinkUrl?: string };

/** A place that the shop's editors fill. What it carries depends on its layout, and some fields are numbered. */
export type Slot = {
  type?: string;
  name?: string;
  title?: string;
  contents?: { name?: string; TabContainer?: Tile[] }[];
  records?: RawRecord[];
  seeAllLinkUrl?: string;
  asLinks?: Record<string, unknown>;
  richText?: string;
  hexValue?: string;
  url?: string;
};

/** The layouts that have a card. Slots of any other are left out. */
const cardOfLayout: Partial<Record<string, (slot: Slot) => HomeCardContent>> = {
  ContainerApp: (slot) => ({
    type: 'TypeOne',
    name: slot.name ?? '',
    items: tilesIn(slot).map(({ richText, promoImageUrl, promoLinkUrl }) => ({
      name: htmlToText(richText),
      imageSource: promoImageUrl ?? '',
      url: promoLinkUrl ?? '',
    })),
  }),
  // Differs from the next layout only in showFeatured; twoRowsIn supplies the rest for both.
  RecordSpotlightWithSixEansApp: (slot) => ({ ...twoRowsIn(slot), showFeatured: true }),
  RecordSpotlightCarouselNoProductDetailApp: (slot) => ({ ...twoRowsIn(slot), showFeatured: false }),
  // productName is taken out so that it doesn't travel on under that name: here it becomes the
  // subtitle, below the slot's own title.
  RecordSpotlightFeaturedEditorialApp: (slot) => {
    const { productName, ...product } = praisedProductIn(slot);
    return { ...product, title: slot.title ?? '', subtitle: productName };
  },
  // Here the product's name is the title, and the slot's title steps in only when there is no
  // name. No subtitle is set.
  RecordSpotlightApp: (slot) => {
    const { productName, ...product } = praisedProductIn(slot);
    return { ...product, title: productName ?? slot.title ?? '' };
  },
  RecordSpotlightCarouselApp: (slot) => ({
    type: 'TypeNine',
    name: slot.title ?? '',
    seeAllLinkUrl: slot.seeAllLinkUrl,
    items: coversIn(slot),
  }),
  BooksWeLoveRecordSpotlightGridViewApp: (slot) => ({
    type: 'TypeTen',
    name: slot.title ?? '',
    seeAllBrowseUrl: slot.seeAllLinkUrl,
    items: coversIn(slot),
    backgroundColor: slot.hexValue,
    description: htmlToText(slot.richText),
  }),
  MoreToExploreRecordSpotlightProductEditorialApp: collectionsIn,
  TopXListApp: rankedListsIn,
  TopXListAppMultiple: rankedPagesIn,
  // An empty name gets the default heading too, as || is used where ?? would let '' through.
  ShopByGenreApp: (slot) => ({
    type: 'TypeTwelve',
    name: slot.contents?.[0]?.name || 'Shop By Genre',
    items: tilesIn(slot).map(({ name = '', promoLinkUrl, promoImageUrl }) => ({
      name,
      url: promoLinkUrl,
      iconUrl: promoImageUrl,
    })),
  }),
  RecentlyViewedApp: ({ name }) => ({ type: 'TypeThirteen', name }),
};

const LAYOUT_PREFIX = 'HomePageOneColumn';

/** The card of a slot; none for a layout without one. Raises when the slot lacks what the card can't do without. */
export function cardOf({ type = '', ...slot }: Slot) {
  // 'HomePageOneColumnTopXListApp' gives 'TopXListApp'. A type without the prefix gives '', which
  // has no entry in the table, so the slot yields no card.
  const layout = type.startsWith(LAYOUT_PREFIX) ? type.slice(LAYOUT_PREFIX.length) : '';
  // hasOwn keeps names that objects inherit, such as 'constructor', from being taken for a layout.
  return Object.hasOwn(cardOfLayout, layout) ? cardOfLayout[layout]?.(shapedLike(slot, texts)) : undefined;
}

const texts: Example<Slot> = { name: '', title: '', seeAllLinkUrl: '', richText: '', hexValue: '', url: '' };

/**
 * A missing attribute and an empty list both come out as undefined, and values after the first are
 * ignored.
 */
const first = ({ attributes }: RawRecord, name: string) => attributes?.[name]?.[0];

/** One of the numbered fields. */
function textIn(slot: Slot, name: string) {
  // Names such as 'url3' aren't in the Slot type, so the value is fetched reflectively and checked
  // here: the number 5 becomes '5', an object becomes undefined.
  const text: unknown = Reflect.get(slot, name);
  return typeof text === 'string' || typeof text === 'number' ? String(text) : undefined;
}

const tilesIn = ({ contents }: Slot) => needed(contents?.[0]?.TabContainer);

/**
 * The id is required of a cover, while a missing image is passed on as undefined.
 */
const coversIn = ({ records }: Slot) =>
  readList(
    records,
    (record): CoverItem => ({ ean: needed(first(record, 'common.id')), itemImageUrl: first(record, 'P_Image_Url') }),
  );

const twoRowsIn = (slot: Slot) =>
  ({
    type: 'TypeTwo',
    name: slot.title ?? '',
    seeAllBrowseUrl: slot.seeAllLinkUrl,
    items: coversIn(slot),
  }) as const;

/**
 * Unlike a cover, a ranked product without an id is still made, with the value from notGiven in
 * its place.
 */
const rankedProductOf = (record: RawRecord): RankedProduct => ({
  ean: first(record, 'common.id') ?? notGiven.ean,
  title: first(record, 'P_Display_Name') ?? notGiven.title,
  contributor: first(record, 'P_key_Contributor_List') ?? notGiven.contributor,
  itemImageUrl: first(record, 'P_Image_Url'),
});

/**
 * Only the first record counts. Without one, ean and contributor are empty texts; when a record is
 * there but lacks them, they come from notGiven. The callers decide where productName goes.
 */
function praisedProductIn({ records = [], asLinks, richText }: Slot) {
  const [record] = records;
  return {
    type: 'TypeThree',
    ean: record ? (first(record, 'common.id') ?? notGiven.ean) : '',
    contributor: record ? (first(record, 'P_key_Contributor_List') ?? notGiven.contributor) : '',
    contributorUrl: contributorPageIn(asLinks),
    description: htmlToText(richText),
    itemImageUrl: record && first(record, 'P_Image_Url'),
    productName: record && first(record, 'P_Display_Name'),
  } as const;
}

const CONTRIBUTOR_PAGE = 'b/contributor/';

/** Links are written as "Name:path". */
function contributorPageIn(links: Slot['asLinks'] = {}) {
  const link = Object.values(links).find((text) => typeof text === 'string' && text.includes(CONTRIBUTOR_PAGE));
  const path = typeof link === 'string' ? link.split(':')[1] : undefined;
  // Checked again because the first colon may belong to the name. 'Ann:b/contributor/ann' gives
  // the path, but 'A: B:b/contributor/ab' has ' B' in second place, and then there is no link.
  return path?.includes(CONTRIBUTOR_PAGE) ? path : undefined;
}

const MOST_COLLECTIONS = 6;

function collectionsIn(slot: Slot): HomeCardContent {
  const numbers = Array.from({ length: MOST_COLLECTIONS }, (_, index) => index + 1);
  return {
    type: 'TypeEleven',
    title: slot.title ?? '',
    contents: numbers.flatMap((number) => {
      // The numbers 1 to 6 are read independently: if subHeader2 is missing, 1 and 3 can still
      // make their collections. The name and the url must not be empty.
      const name = textIn(slot, `subHeader${number}`);
      const url = textIn(slot, `url${number}`);
      const eans = textIn(slot, `eanList${number}`);
      return name && url && eans !== undefined ? [{ name, url, items: eans.split('\n').map((ean) => ({ ean })) }] : [];
    }),
    imageUrls: needed(slot.records).map((record) => first(record, 'P_Image_Url')),
  };
}

function rankedListsIn(slot: Slot): HomeCardContent {
  const records = needed(slot.records);
  // Only the count of these names is used below: copy1 and copy2 make two, so the numbers 1 and 2
  // are read.
  const listNames = Object.keys(slot).filter((name) => name.includes('copy'));
  return {
    type: 'TypeFour',
    contents: listNames.flatMap((_, index) => {
      const number = index + 1;
      // Splits at line ends with or without a carriage return, so that none clings to an EAN and
      // spoils the comparison.
      const eans = needed(textIn(slot, `eanList${number}`)).split(/\r?\n/);
      // The products keep the order of records, not that of the EAN list. A list that matches no
      // record is dropped.
      const ranked = records.filter((record) => {
        const ean = first(record, 'common.id');
        return ean !== undefined && eans.includes(ean);
      });
      const list = { name: textIn(slot, `copy${number}`), url: textIn(slot, `url${number}`) };
      return ranked.length > 0 ? [{ ...list, items: ranked.map(rankedProductOf) }] : [];
    }),
  };
}

const PAGE_SIZE = 3;

/** Further pages count only when they are full. */
function rankedPagesIn({ name, title, url, records }: Slot): HomeCardContent {
  const products = needed(records).map(rankedProductOf);
  // Seven products make floor(7 / 3) = 2 pages, and the seventh is left out. Two products make 0,
  // which is raised to 1, so a short list still gets its page; without products that page is
  // empty.
  const pageCount = Math.max(1, Math.floor(products.length / PAGE_SIZE));
  return {
    type: 'TypeFifteen',
    name: title,
    url,
    contents: Array.from({ length: pageCount }, (_, page) => ({
      name,
      items: products.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE),
    })),
  };
}

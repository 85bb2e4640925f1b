import { urlBrowseHelper } from '#/core/links/siteLinks';
import { type ContentEntry, productsIn, type RawProduct } from './listReply';

export type CoverItem = { ean: string; itemImageUrl?: string };

/** A picture that leads to another page. Its address comes without a scheme. */
export type CategoryTile = { text: string; imageUrl: string; seeAllBrowseUrl: string };

/** One product that the editors praise. Only a deal tells format and prices. */
export type FeaturedProduct = {
  title: string;
  seeAllLinkText?: string;
  seeAllLinkUrl?: string;
  /** Markup. */
  description?: string;
  ean?: string;
  itemImageUrl?: string;
  displayName?: string;
  contributor: string;
  contributorUrl: string;
  format?: string;
  listPrice?: number;
  originalPrice?: number;
  percentageSaveText?: string;
};

/** What the shop's editors have put on a browse page. Each type has a card of its own. */
export type BrowseSection = { name: string } & (
  | { type: 'TypeOne'; items: { name: string; imageSource: string; url: string }[] }
  /** `showFeatured`: the first product stands out. */
  | { type: 'TypeTwo'; items: CoverItem[]; seeAllBrowseUrl: string; showFeatured: boolean }
  | ({ type: 'TypeFive' } & FeaturedProduct)
  /** `description` is markup. */
  | {
      type: 'TypeSix';
      items: CoverItem[];
      subtitle: string;
      description: string;
      seeAllText: string;
      seeAllBrowseUrl: string;
    }
  | { type: 'TypeSeven'; items: CategoryTile[] }
  | { type: 'TypeEight'; items: (CategoryTile & { sublinks: { text: string; url: string }[] })[] }
  | { type: 'TypeNine'; items: CoverItem[]; seeAllLinkUrl?: string }
  /** `imageSource` is the address of a piece of HTML. */
  | { type: 'CQType'; imageSource: string }
);

export type SectionType = BrowseSection['type'];
export type SectionOf<Type extends SectionType> = Extract<BrowseSection, { type: Type }>;

type FeaturedLink = {
  primaryLinkText?: string;
  imageUrl?: string;
  primarySeeAllLinkUrl?: string;
  subLinks?: { subLinkValue: string; subLinkUrl: string }[];
};

export type Slot = ContentEntry & {
  disableForMobile?: boolean;
  /** Markup. */
  content?: unknown;
  name?: string;
  title?: string;
  Title?: string;
  heading?: string;
  richText?: string;
  seeAllLinkText?: string;
  seeAllLinkUrl?: string;
  cqHost?: string;
  description?: string;
  promoLinkUrl?: string;
  showSubCategories?: boolean;
  featuredLinks?: FeaturedLink[];
};

/** The sections of a page, without those that phones don't show or that hold nothing. `cookieQuery` follows each content address. */
export function sectionsOf(slots: readonly Slot[], cookieQuery: string): BrowseSection[] {
  // Every other row of covers has one that stands out, beginning with the first.
  let showFeatured = false;
  return slots.flatMap((slot) => {
    if (kindOf(slot) === 'defaultWithDesc' && productsIn(slot).length > 0) showFeatured = !showFeatured;
    const section = sectionOf(slot, cookieQuery, showFeatured);
    return section && !slot.disableForMobile ? section : [];
  });
}

const kindOf = ({ subType, type }: Slot) => subType || type;

function sectionOf(slot: Slot, cookieQuery: string, showFeatured: boolean): BrowseSection | null {
  const { title = '', seeAllLinkUrl } = slot;
  const name = slot.name ?? title;
  const items = coversIn(slot);
  const seeAllBrowseUrl = urlBrowseHelper(seeAllLinkUrl ?? '');
  const contentAddress = (slot.cqHost ?? '') + (slot.description ?? '') + cookieQuery;

  switch (kindOf(slot)) {
    case 'productEditorial':
      return orNothing({
        type: 'TypeSix',
        name: title,
        subtitle: slot.heading ?? '',
        description: slot.richText ?? '',
        seeAllText: slot.seeAllLinkText ?? '',
        seeAllBrowseUrl,
        items,
      });
    case 'defaultWithDesc':
      return orNothing({ type: 'TypeTwo', name: title, seeAllBrowseUrl, items, showFeatured });
    case 'CQContent':
      return { type: 'CQType', name, imageSource: contentAddress };
    case 'Hero3': {
      if (slot.cqHost) return { type: 'CQType', name, imageSource: contentAddress };
      const promotion = slot.promoLinkUrl ? [{ name, imageSource: contentAddress, url: slot.promoLinkUrl }] : [];
      return orNothing({ type: 'TypeOne', name, items: promotion });
    }
    case 'todaysDeal':
      return { type: 'TypeFive', name: title, ...featuredProductIn(slot), ...dealIn(productsIn(slot)[0]) };
    case 'featuredEditorialSlot':
      return { type: 'TypeFive', name: title, ...featuredProductIn(slot) };
    case 'FeaturedLinksContainer':
      return orNothing(tilesIn(slot));
    case 'default':
      return { type: 'TypeNine', name: title, seeAllLinkUrl, items };
    default:
      return null;
  }
}

const orNothing = <Section extends BrowseSection & { items: unknown[] }>(section: Section) =>
  section.items.length > 0 ? section : null;

const coversIn = (slot: Slot): CoverItem[] =>
  productsIn(slot).map(({ commonId, imageUrl }) => ({ ean: commonId, itemImageUrl: imageUrl }));

function featuredProductIn(slot: Slot): FeaturedProduct {
  const [product] = productsIn(slot);
  const contributor = product?.contributorDetails?.[0]?.contributorDetails?.[0];
  return {
    title: slot.title ?? '',
    seeAllLinkText: slot.seeAllLinkText,
    seeAllLinkUrl: slot.seeAllLinkUrl,
    description: slot.richText,
    ean: product?.commonId,
    itemImageUrl: product?.imageUrl,
    displayName: product?.displayName,
    contributor: contributor?.name ?? '',
    contributorUrl: contributor?.url ?? '',
  };
}

function dealIn(product?: RawProduct) {
  const price = product?.priceDetails?.[0]?.formats?.[0];
  return {
    format: product?.ParentFormat,
    listPrice: price?.listPrice,
    originalPrice: price?.oldPrice,
    percentageSaveText: price?.percentageSaveText,
  };
}

function tilesIn({ Title = '', featuredLinks = [], showSubCategories }: Slot): SectionOf<'TypeSeven' | 'TypeEight'> {
  const tileOf = (link: FeaturedLink): CategoryTile => ({
    text: link.primaryLinkText ?? '',
    imageUrl: link.imageUrl ?? '',
    seeAllBrowseUrl: urlBrowseHelper(link.primarySeeAllLinkUrl ?? ''),
  });
  if (!showSubCategories || !featuredLinks.some(({ subLinks }) => subLinks?.length)) {
    return { type: 'TypeSeven', name: Title, items: featuredLinks.map(tileOf) };
  }
  return {
    type: 'TypeEight',
    name: Title,
    items: featuredLinks.map((link) => ({
      ...tileOf(link),
      sublinks: (link.subLinks ?? []).map(({ subLinkValue, subLinkUrl }) => ({
        text: subLinkValue,
        url: urlBrowseHelper(subLinkUrl),
      })),
    })),
  };
}

/*
 * Turns the raw slots of a browse page into section records. sectionsOf shapes each slot, and
 * sectionOf then picks a record type by the slot's kind, with small helpers that gather its
 * covers, featured product, deal or link tiles. Unknown kinds give null, and so do the list-like
 * kinds when they have no items. The one thing carried from slot to slot is showFeatured, so the
 * result depends on the order of the slots.
 */
import { asNumber, type Example, needed, readList, shapedLike } from '#/core/http/records';
import { urlBrowseHelper } from '#/core/links/siteLinks';
import type { CardRecord, CoverItem } from '#/showcase/records';
import { type ContentEntry, productsIn, type RawProduct } from './listReply';

/** What the shop's editors have put on a browse page: the record of a card, or the address of a piece of HTML. */
export type BrowseSection =
  | CardRecord<'TypeOne' | 'TypeTwo' | 'TypeFive' | 'TypeSix' | 'TypeSeven' | 'TypeEight' | 'TypeNine'>
  | { type: 'CQType'; name: string; imageSource: string };

type FeaturedLink = {
  primaryLinkText?: string;
  imageUrl?: string;
  primarySeeAllLinkUrl?: string;
  subLinks?: { subLinkValue?: string; subLinkUrl?: string }[];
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
  return readList(slots, (raw) => {
    const slot = shapedLike(raw, texts);
    // This has to run before sectionOf reads the flag. Three filled rows in succession get true,
    // false, true; a row without products leaves the flag alone, so it doesn't use up a turn.
    if (kindOf(slot) === 'defaultWithDesc' && productsIn(slot).length > 0) showFeatured = !showFeatured;
    const section = sectionOf(slot, cookieQuery, showFeatured);
    return slot.disableForMobile ? null : section;
  });
}

const texts: Example<Slot> = {
  name: '',
  title: '',
  Title: '',
  heading: '',
  richText: '',
  seeAllLinkText: '',
  seeAllLinkUrl: '',
  cqHost: '',
  description: '',
  promoLinkUrl: '',
};

/**
 * The subtype decides whenever there is one; an empty subtype falls back to the type, which is why
 * this uses || and not ??.
 */
const kindOf = ({ subType, type }: Slot) => subType || type;

function sectionOf(slot: Slot, cookieQuery: string, showFeatured: boolean): BrowseSection | null {
  const { title = '', seeAllLinkUrl } = slot;
  const name = slot.name ?? title;
  const items = coversIn(slot);
  const seeAllBrowseUrl = urlBrowseHelper(seeAllLinkUrl ?? '');
  // Plain joining with no separator: the description must bring its own leading slash, and
  // cookieQuery its own question mark.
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
      // With a host, the slot is a piece of HTML to load. Without one it becomes a promotion card,
      // but only if it has a link to follow; otherwise items stays empty and the slot is dropped.
      if (slot.cqHost) return { type: 'CQType', name, imageSource: contentAddress };
      const promotion = slot.promoLinkUrl ? [{ name, imageSource: contentAddress, url: slot.promoLinkUrl }] : [];
      return orNothing({ type: 'TypeOne', name, items: promotion });
    }
    // These two kinds skip orNothing, so they give a section even without a product, with its ean
    // undefined.
    case 'todaysDeal':
      return { type: 'TypeFive', ...featuredProductIn(slot), ...dealIn(productsIn(slot)[0]) };
    case 'featuredEditorialSlot':
      return { type: 'TypeFive', ...featuredProductIn(slot) };
    case 'FeaturedLinksContainer':
      return orNothing(tilesIn(slot));
    case 'default':
      return { type: 'TypeNine', name: title, seeAllLinkUrl, items };
    default:
      return null;
  }
}

/**
 * Missing items count the same as empty ones, so a heading never stands above nothing.
 */
const orNothing = <Section extends BrowseSection & { items?: unknown[] }>(section: Section) =>
  section.items?.length ? section : null;

const coversIn = (slot: Slot): CoverItem[] =>
  productsIn(slot).map(({ commonId, imageUrl }) => ({ ean: commonId, itemImageUrl: imageUrl }));

function featuredProductIn(slot: Slot) {
  const [product] = productsIn(slot);
  return {
    title: slot.title ?? '',
    seeAllLinkText: slot.seeAllLinkText,
    seeAllLinkUrl: slot.seeAllLinkUrl,
    description: slot.richText,
    ean: product?.commonId,
    itemImageUrl: product?.imageUrl,
    displayName: product?.displayName,
  };
}

/**
 * Takes the first format's price, unlike the rows of a product list in browsePage.ts, which take
 * the last.
 */
function dealIn(product?: RawProduct) {
  const price = product?.priceDetails?.[0]?.formats?.[0];
  return {
    format: product?.ParentFormat,
    listPrice: asNumber(price?.listPrice),
    originalPrice: asNumber(price?.oldPrice),
    percentageSaveText: price?.percentageSaveText,
  };
}

function tilesIn({ Title = '', featuredLinks = [], showSubCategories }: Slot): CardRecord<'TypeSeven' | 'TypeEight'> {
  const tileOf = (link: FeaturedLink) => ({
    text: link.primaryLinkText ?? '',
    imageUrl: link.imageUrl ?? '',
    seeAllBrowseUrl: urlBrowseHelper(link.primarySeeAllLinkUrl ?? ''),
  });
  // One link with sublinks is enough to make the whole container TypeEight, provided
  // showSubCategories is set. With three links of which one has sublinks, all three become
  // TypeEight tiles.
  if (!showSubCategories || !featuredLinks.some(({ subLinks }) => subLinks?.length)) {
    return { type: 'TypeSeven', name: Title, items: readList(featuredLinks, tileOf) };
  }
  return {
    type: 'TypeEight',
    name: Title,
    items: readList(featuredLinks, (link) => ({
      ...tileOf(link),
      sublinks: readList(link.subLinks, ({ subLinkValue, subLinkUrl }) => ({
        text: needed(subLinkValue),
        url: urlBrowseHelper(needed(subLinkUrl)),
      })),
    })),
  };
}

import { getElementContent } from '#/catalog/markup';
import { asNumber, needed, readList } from '#/core/http/records';
import { urlBrowseHelper } from '#/core/links/siteLinks';
import type { PdpListEntry } from '#/search/productRow';
import { type BrowseSection, type Slot, sectionsOf } from './browseSections';
import {
  appliedFiltersIn,
  type ContentEntry,
  type FilterGroup,
  isOffered,
  type NavigationGroup,
  type ProductListPage,
  pagingIn,
  productsIn,
  type RawProduct,
  rowOf,
  sortOptionsIn,
} from './listReply';

/** A list of the best has neither filters nor an order to choose. */
type ListType = 'ResultsList' | 'TopXList' | 'RecordSpotlight';

/** Further pages that the site shows beside the products. */
type GuidedNavigation = { navigation?: NavigationGroup[] }[];

/** A page of the web store. The terms of its filters and orders are paths of the site. */
export type BrowsePageData = ProductListPage & {
  /** May hold markup. */
  name: string;
  /** Markup that follows the page's own heading. */
  subheader: string;
  /** The editors have written the heading. */
  hasStoreTitle: boolean;
  /** The page's own path. */
  url?: string;
  title?: string;
  nextPageUrl: string;
  /** How many products the list has on all its pages. */
  totalResults?: number;
  /** Without a type the page has no list, without `results` the list has no products. */
  filterResults: { type?: ListType; results?: PdpListEntry[] };
  browseSections: BrowseSection[];
  /** Says that the page has nothing at all. */
  errorMessage: string;
  /** Addresses of a stylesheet and a script for the pieces of HTML among the sections. */
  CSS?: string;
  JS?: string;
  /** The product that the page stands for. */
  pdpEan?: string;
  leftContent?: GuidedNavigation;
};

type Template = { ean?: string };

export type BrowseDetails = {
  title?: string;
  canonicalRequestUri?: string;
  CSS?: string;
  JS?: string;
  primaryMainContent?: Slot[];
  mainContent?: Slot[];
  leftContent?: { navigation?: (NavigationGroup | NavigationGroup[])[]; guidedNavigation?: GuidedNavigation }[];
};

export type BrowseReply = {
  response?: {
    pdpTemplate?: Template;
    browseDetails?: BrowseDetails;
    /** What the site shows in place of a page that it doesn't have. */
    noResultsDetails?: { title?: string; mainContent?: Slot[] };
  };
};

/** The product that a page stands for, if it does. */
export const pageProductIn = ({ response }: BrowseReply) =>
  (response?.browseDetails?.primaryMainContent?.[0]?.pdpTemplate ?? response?.pdpTemplate)?.ean;

type PageSurroundings = {
  /** What a search for the page's product finds takes the place of the page's own content. */
  productContent?: ContentEntry[];
  cookieQuery: string;
};

export function normalizeBrowseDetailsResponseData(
  reply: BrowseReply,
  { productContent, cookieQuery }: PageSurroundings,
): BrowsePageData {
  const { browseDetails, noResultsDetails } = reply.response ?? {};
  const pdpEan = pageProductIn(reply);
  const ownContent = browseDetails?.primaryMainContent ?? browseDetails?.mainContent ?? [];
  const entries: Slot[] = pdpEan ? (productContent ?? []) : ownContent;
  const content = entries.length > 0 ? entries : (noResultsDetails?.mainContent ?? []);
  const list = listIn(entries);
  const leftContent = browseDetails?.leftContent ?? [];

  return {
    ...headingOf(content, browseDetails?.title || noResultsDetails?.title || ''),
    url: browseDetails?.canonicalRequestUri,
    title: browseDetails?.title,
    appliedFilters: appliedFiltersIn(
      entries.find(({ type }) => type === 'Breadcrumbs'),
      pathOf,
    ),
    filterGroups: leftContent.flatMap(({ navigation = [] }) =>
      navigation
        .flat()
        .filter(isOffered)
        .map(filterGroupOf)
        .filter(({ filters }) => filters.length > 0),
    ),
    sort: sortOptionsIn(list, ({ term }) => pathOf(term)),
    ...pagingIn(list),
    nextPageUrl: pathOf(list?.pagination?.nextPage?.link),
    totalResults: asNumber(list?.totalNumRecs),
    filterResults: {
      type: list?.type as ListType | undefined,
      results: list?.records && productsIn(list).map(browseRowOf),
    },
    browseSections: sectionsOf(content, cookieQuery),
    errorMessage: browseDetails || content.length > 0 ? '' : 'Something went wrong, please try again later.',
    CSS: browseDetails?.CSS,
    JS: browseDetails?.JS,
    pdpEan,
    leftContent: leftContent[0]?.guidedNavigation,
  };
}

const pathOf = (address = '') => urlBrowseHelper(address);

const listIn = (entries: Slot[]) =>
  entries.find(({ type }) => type === 'ResultsList') ??
  entries.find(({ type }) => type === 'TopXList') ??
  entries.find(({ type, subType }) => type === 'RecordSpotlight' && subType === 'gridView');

/** A list shows what the last of its formats costs. */
const browseRowOf = (product: RawProduct) =>
  rowOf(product, product.priceDetails?.[0]?.formats?.at(-1) ?? { listPrice: 0, oldPrice: 0, percentageSaveText: '' });

const filterGroupOf = ({ name = '', refinements, AugmentNavLinks }: NavigationGroup): FilterGroup => ({
  name,
  filters: readList(refinements ?? AugmentNavLinks, (link) => ({
    name: needed(link.linkText || link.name || link.label),
    term: link.url || pathOf(link.navigationState),
  })),
});

/** The editors may write a heading of their own into a page, with a text below it. */
function headingOf(content: Slot[], title: string) {
  const markup = content.map((slot) => slot.content).find((text) => typeof text === 'string' && text.includes('<h1'));
  const heading = typeof markup === 'string' ? getElementContent(markup, 'h1') : undefined;
  if (typeof markup !== 'string' || !heading) return { name: title, subheader: '', hasStoreTitle: false };
  return { name: heading, subheader: markup.split('/h1>')[1] ?? '', hasStoreTitle: true };
}

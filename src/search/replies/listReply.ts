import { getAvailabilityStatusForBrowse } from '#/catalog/availability';
import { asNumber, type Example, needed, readList, shapedLike } from '#/core/http/records';
import type { PdpListEntry } from '#/search/productRow';

/** A choice that narrows a list down or widens it: `term` leads to the list that it gives. */
export type FilterOption = { name: string; term: string };
export type FilterGroup = { name: string; filters: FilterOption[] };
export type SortOption = FilterOption & { selected: boolean };

/** What search results and browse pages have in common. */
export type ProductListPage = {
  filterGroups: FilterGroup[];
  appliedFilters: FilterOption[];
  sort: SortOption[];
  /** Counts from 1. */
  page: number;
  totalPages: number;
};

// The gateway composes a page of entries. Any field may be missing.

type RawPrice = { listPrice?: number; oldPrice?: number; percentageSaveText?: string };

export type RawProduct = {
  commonId: string;
  displayName?: string;
  skuType?: string;
  srchContributor?: string;
  ParentFormat?: string;
  imageUrl?: string;
  outOfStock?: boolean;
  preOrder?: boolean;
  isDisabled?: boolean;
  averageRating?: number;
  salesRank?: string;
  priceDetails?: { formats?: RawPrice[] }[];
  contributorDetails?: { contributorDetails?: { name?: string; url?: string }[] }[];
};

export type RawRecord = { attributes?: RawProduct };

export type ContentEntry = {
  type?: string;
  subType?: string;
  records?: RawRecord[];
  sortOptions?: { label: string; selected?: string; navigationState?: string }[];
  /** By page number; the page that the reply carries has no address. */
  pagination?: { pages?: Record<string, string>; nextPage?: { link?: string } };
  totalNumRecs?: number;
  breadcrumbs?: unknown;
  navState?: string;
  refinementCrumbs?: { label: string; removeAction?: { navigationState?: string } }[];
  /** The product that the page is about, when it is about one alone. */
  pdpTemplate?: { ean?: string };
};

/** Which of the fields hold the words and the address depends on the group. */
type NavigationLink = { linkText?: string; name?: string; label?: string; url?: string; navigationState?: string };

export type NavigationGroup = {
  name?: string;
  dimensionName?: string;
  refinements?: NavigationLink[];
  AugmentNavLinks?: NavigationLink[];
};

/** Makes the term of a choice from the address that the gateway gives for it. */
type TermOf = (navigationState?: string) => string;

const example: Example<RawProduct> = {
  commonId: '',
  displayName: '',
  srchContributor: '',
  ParentFormat: '',
  salesRank: '',
  averageRating: 0,
};

/** The products of an entry, each once. A record without a number is none. */
export function productsIn(entry?: ContentEntry): RawProduct[] {
  const products = readList(entry?.records, ({ attributes }) =>
    attributes?.commonId ? shapedLike(attributes, example) : undefined,
  );
  return [...new Map(products.map((product) => [product.commonId, product])).values()];
}

export const rowOf = (product: RawProduct, price: RawPrice): PdpListEntry => ({
  ean: product.commonId,
  name: product.displayName ?? '',
  skuType: product.skuType,
  contributor: product.srchContributor,
  format: product.ParentFormat,
  imageUrl: product.imageUrl,
  listPrice: asNumber(price.listPrice),
  originalPrice: asNumber(price.oldPrice),
  percentageSaveText: price.percentageSaveText,
  rating: product.averageRating || undefined,
  availabilityStatus: getAvailabilityStatusForBrowse(product.outOfStock, product.preOrder),
});

/** The page that an entry carries, and the number of pages. */
export function pagingIn({ pagination }: ContentEntry = {}) {
  if (!pagination) return { page: 1, totalPages: 1 };
  const numbers = Object.keys(pagination.pages ?? {}).map(Number);
  return {
    page: numbers.find((number) => pagination.pages?.[number] === '') ?? 0,
    totalPages: Math.max(0, ...numbers),
  };
}

export const appliedFiltersIn = (crumbs: ContentEntry | undefined, termOf: TermOf): FilterOption[] =>
  readList(crumbs?.refinementCrumbs, ({ label, removeAction }) => ({
    name: needed(label),
    term: termOf(removeAction?.navigationState),
  }));

export const sortOptionsIn = (
  entry: ContentEntry | undefined,
  termOf: (option: FilterOption) => string,
): SortOption[] =>
  readList(entry?.sortOptions, ({ label, selected, navigationState = '' }) => ({
    name: needed(label),
    term: termOf({ name: label, term: navigationState }),
    selected: String(selected) === 'true',
  }));

/** Prices stand in a group of ranges as well as in one of single prices, which helps nobody. */
export const isOffered = ({ dimensionName }: NavigationGroup) => dimensionName !== 'List_Price';

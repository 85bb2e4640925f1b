import { isWarrantyType } from '#/catalog/vocabulary';
import { asNumber, needed, readList } from '#/core/http/records';
import type { PdpListEntry } from '#/search/productRow';
import {
  appliedFiltersIn,
  type ContentEntry,
  isOffered,
  type NavigationGroup,
  type ProductListPage,
  pagingIn,
  productsIn,
  rowOf,
  sortOptionsIn,
} from './listReply';

/** One page of what a search finds. Filters go by their code, an order by its name. */
export type SearchResultsData = ProductListPage & {
  results: PdpListEntry[];
  /** How many products `results` holds. */
  totalResults: number;
  /** How many there are on all pages, as far as the gateway tells. */
  totalFound?: number;
  currentFilterTerm: string;
  currentSortTerm?: string;
};

/** How many there are, as the customer reads it. As long as no row shows, nobody knows whether there is one. */
export const countOf = ({ totalResults, totalFound = 0 }: SearchResultsData) =>
  totalResults && Math.max(totalResults, totalFound);

export type SearchDetails = { primaryMainContent?: ContentEntry[]; leftContent?: { navigation?: NavigationGroup[] }[] };

/** The code of the refinements in an address: letters and digits behind "/_/N-". */
export const filterTermOf = (address = '') => /\/_\/N-([a-z\d]+)/i.exec(address)?.[1] ?? '';

/** Null when nothing was found. */
export function normalizeSearchResultsResponseData(details: SearchDetails): SearchResultsData | null {
  const content = details.primaryMainContent ?? [];
  if (content.length < 2) return null;
  const list = content[1]?.records ? content[1] : content[2];
  const crumbs = content.find(({ breadcrumbs }) => breadcrumbs);
  const sort = sortOptionsIn(list, ({ name }) => name);
  const results = productsIn(list).flatMap((product) => {
    const price = product.priceDetails?.[0]?.formats?.[0];
    if (!price || isWarrantyType(product.skuType)) return [];
    return { ...rowOf(product, price), outOfStock: product.outOfStock, isDisabled: product.isDisabled };
  });
  return {
    results,
    totalResults: results.length,
    totalFound: asNumber(list?.totalNumRecs),
    ...pagingIn(list),
    appliedFilters: appliedFiltersIn(crumbs, filterTermOf),
    filterGroups: (details.leftContent?.[0]?.navigation ?? []).filter(isOffered).flatMap(filterGroupIn),
    sort,
    currentFilterTerm: filterTermOf(crumbs?.navState),
    currentSortTerm: sort.find(({ selected }) => selected)?.term,
  };
}

const filterGroupIn = ({ name = '', refinements }: NavigationGroup) =>
  refinements?.length
    ? {
        name,
        filters: readList(refinements, ({ label, navigationState }) => ({
          name: needed(label),
          term: filterTermOf(navigationState),
        })),
      }
    : [];

import { createStore } from 'zustand';
import { LL_ATT_PAGE_TITLE, LL_ATT_URL, LL_BROWSE_PAGE_VIEWED } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { always, type WhileOpen } from '#/core/gateway/pageCalls';
import type { Waiting } from '#/core/http/apiResponse';
import { WebRoutes } from '#/core/links/webRoutes';
import { openDestination } from '#/navigation/service';
import { type Elsewhere, linkedPage, productPage, webPage } from '#/search/elsewhere';
import { type Growth, makeGrowingList } from '#/search/growingList';
import { getBrowseDetailsData, getNoResultsData } from '#/search/loaders';
import type { BrowsePageData } from '#/search/replies/browsePage';
import { isOnSiteOnly, placeOf } from './placeOf';

/** What one visit to a page of the shop knows and does. */
type BrowseVisit = Growth & {
  page: BrowsePageData | null;
  isLoading: boolean;
  /** There is no page to show, because it couldn't be loaded. */
  hasFailed: boolean;
  /** Counts the pages loaded: each begins at its top. */
  pageNumber: number;
  /** The order that the customer has chosen. */
  sortLabel: string;
  /** Shows the page at an address, in place of all others. */
  start(browseUrl: string): Promise<void>;
  /** Whoever still waits does so no more: nothing opens afterwards. */
  drop(): void;
  /** Follows the address of a filter, to be added or taken away. */
  follow(address: string): Promise<void>;
  /** Shows the page without any filter that has been added to it. */
  reset(): Promise<void>;
  sort(address: string, label: string): Promise<void>;
  resetSort(): Promise<void>;
  loadMore(): Promise<void>;
  /** Brings prices and stock up to date in the rows that stand. */
  renew(): Promise<void>;
};

type Owner = {
  whileOpen?: WhileOpen;
  /** The address leads to another screen, so that nothing is left to show here. */
  openInstead(screen: Elsewhere): void;
  /** A filter leads to another screen. */
  openAbove(screen: Elsewhere): void;
  /** Leaves for the screen beneath; false where there is none. */
  leave(): boolean;
  /** The page stays as it is, because the next one couldn't be loaded. */
  onFailure(): void;
};

type Ask = (waiting: Waiting) => Promise<BrowsePageData | null>;

const fresh = { isLoading: false, hasFailed: false, isLoadingMore: false, hasMoreFailed: false, sortLabel: '' };

export const createBrowseVisit = ({ whileOpen = always, ...owner }: Owner) =>
  createStore<BrowseVisit>()((set, get) => {
    let startUrl = '';
    /** The page as it is before it has been sorted. */
    let unsortedUrl = '';

    const list = makeGrowingList<BrowsePageData>({
      whileOpen,
      get,
      set,
      read: () => get().page,
      rowsOf: ({ filterResults }) => filterResults.results ?? [],
      show: (page, results) => set({ page: { ...page, filterResults: { ...page.filterResults, results } } }),
      async askNext(page, waiting) {
        const next = await getBrowseDetailsData({ url: page.nextPageUrl, pageNumber: page.page + 1 }, waiting);
        if (next && !waiting.signal?.aborted) reportView(next);
        return next && withHeadOf(page, next);
      },
    });

    /** Null when the page couldn't be loaded, undefined when nobody wants it any more. */
    async function load(ask: Ask) {
      const signal = list.begin();
      set({ isLoading: true, isLoadingMore: false });
      const page = await ask({ signal, awaitedBy: whileOpen('customer') });
      return signal.aborted ? undefined : page;
    }

    function putList(page: BrowsePageData, sortLabel = '') {
      set({ ...fresh, page, sortLabel });
      reportView(page);
      list.goOn();
    }

    /** The page goes on as it was before a load that doesn't replace it. */
    function stay() {
      set({ isLoading: false });
      list.goOn();
    }

    function show(page: BrowsePageData) {
      set({ pageNumber: get().pageNumber + 1 });
      putList(page);
    }

    /** Loads another form of the page that shows. One that can't be had leaves it as it is. */
    async function replace(ask: Ask, put = show) {
      const page = await load(ask);
      if (page) put(page);
      if (page === null) {
        stay();
        owner.onFailure();
      }
    }

    /** The products change their order below the customer's eyes, and nothing above them moves. */
    async function reorder(url: string, sortLabel: string) {
      const { page: former, isLoading } = get();
      if (isLoading || !former) return;
      await replace(
        (waiting) => getBrowseDetailsData({ url }, waiting),
        (page) => putList(withHeadOf(former, page), sortLabel),
      );
    }

    return {
      ...fresh,
      page: null,
      pageNumber: 0,

      async start(browseUrl) {
        startUrl = browseUrl;
        unsortedUrl = browseUrl;
        set({ ...fresh, page: null });
        const place = placeOf(browseUrl);
        if (place.kind === 'product') return owner.openInstead(productPage(place.ean));
        if (place.kind === 'webPage') return owner.openInstead(webPage(place.address));
        if (place.kind === 'link') return owner.openInstead(linkedPage(place.address));

        const { kind, path: url } = place;
        const loadPage = kind === 'page' ? getBrowseDetailsData : getNoResultsData;
        const page = await load((waiting) => loadPage({ url }, waiting));
        if (page === undefined) return;
        if (page === null) return set({ isLoading: false, hasFailed: true });
        const screen = screenInstead(page, browseUrl);
        if (screen) owner.openInstead(screen);
        else show(page);
      },

      drop: list.drop,

      async follow(address) {
        if (!address) return;
        const place = placeOf(address);
        if (place.kind === 'link') return openDestination(linkedPage(place.address));
        if (get().isLoading) return;
        if (place.kind === 'product') return openDestination(productPage(place.ean));
        if (place.kind === 'webPage') return openDestination(webPage(place.address));
        if (place.kind === 'missing') return replace((waiting) => getNoResultsData({ url: place.path }, waiting));

        const isWholeShop = place.path.split('/').length === 4;
        if (isWholeShop && isLastFilter(get().page, address) && owner.leave()) return;
        const url = place.path.length < 2 ? startUrl : place.path;
        await replace(
          (waiting) => getBrowseDetailsData({ url }, waiting),
          (page) => {
            const screen = screenInstead(page, url);
            if (screen) {
              stay();
              return owner.openAbove(screen);
            }
            unsortedUrl = page.url ?? url;
            show(page);
          },
        );
      },

      reset: () => get().follow(startUrl),

      sort: reorder,
      resetSort: () => reorder(unsortedUrl, ''),
      loadMore: list.loadMore,
      renew: list.renew,
    };
  });

/** Each part and order of a page counts as a view of its own. */
function reportView({ name, url }: BrowsePageData) {
  if (name) report(LL_BROWSE_PAGE_VIEWED, { [LL_ATT_PAGE_TITLE]: name, [LL_ATT_URL]: url });
}

/** Another part or order of the same products, below the same heading and sections. */
function withHeadOf(
  { name, subheader, hasStoreTitle, browseSections, leftContent }: BrowsePageData,
  page: BrowsePageData,
) {
  return { ...page, name, subheader, hasStoreTitle, browseSections, leftContent };
}

/** Some pages stand for a product, others only the site can show. */
function screenInstead({ url = '', filterResults, browseSections, pdpEan }: BrowsePageData, browseUrl: string) {
  if (filterResults.results?.length) return null;
  if (pdpEan) return productPage(pdpEan);
  const isEmpty = browseSections.length === 0 || isOnSiteOnly(url);
  // The site would send the customer back to where they are.
  const isSamePage = url.split('?')[0] === browseUrl.split('?')[0];
  return isEmpty && !filterResults.type && url && !isSamePage ? webPage(WebRoutes.WEB_BASE + url) : null;
}

const isLastFilter = (page: BrowsePageData | null, address: string) =>
  page?.appliedFilters.length === 1 && page.appliedFilters[0]?.term === address;

/*
 * Turns a visit and its product into analytics reports: one for the product viewed, and one for
 * the row of covers that led to it. For the second, a table pairs each known row with its event
 * and with a function that picks the details of the visit belonging to that event. The product's
 * number and title are added to whatever that function returns.
 */
import { BookCarouselType, type BookModel } from '#/catalog/bookModel';
import {
  LL_ATT_MODULE_TITLE,
  LL_ATT_PAGE_TITLE,
  LL_ATT_PRODUCT_ID,
  LL_ATT_PRODUCT_TITLE,
  LL_ATT_SOURCE,
  LL_ATT_URL,
  LL_BROWSE_TWO_ROW_CAROUSEL,
  LL_BROWSER_FEATURE_EDITORIAL,
  LL_BROWSER_PERFECT_BOOK,
  LL_BROWSER_PRODUCT_EDITORIAL,
  LL_HOME_BOOK_WE_LOVE,
  LL_HOME_ONE_ROW_CAROUSEL,
  LL_HOME_PERFECT_BOOK,
  LL_HOME_TWO_ROW_CAROUSEL,
  LL_PRODUCT_VIEWED,
  LL_RECENTLY_VIEWD,
} from '#/core/analytics/events';
import { report } from '#/core/analytics/report';

/** What the product page is opened with. All but the EAN only tells where the customer came from. */
export type Visit = {
  ean: string;
  source_book_carousel?: BookCarouselType;
  source_page?: string;
  module_title?: string;
  page_title?: string;
  browseUrl?: string;
};

/**
 * A product without a known rating is reported with 0.
 */
export const reportProductViewed = (product: BookModel, starRating = 0) =>
  report(LL_PRODUCT_VIEWED, {
    productFormat: product.parentFormat,
    productTitle: product.name,
    productId: product.ean,
    starRating,
    filterApplied: 'No Value Set',
  });

const fromRecentlyViewed = ({ source_page }: Visit) => ({ [LL_ATT_SOURCE]: source_page });
const fromHome = ({ module_title }: Visit) => ({ [LL_ATT_MODULE_TITLE]: module_title });
/**
 * Takes the module title from fromHome, so a change there reaches the browse events too.
 */
const fromBrowse = (visit: Visit) => ({
  [LL_ATT_PAGE_TITLE]: visit.page_title,
  [LL_ATT_URL]: visit.browseUrl,
  ...fromHome(visit),
});

/**
 * A kind of row that is missing here is not reported at all.
 */
const carousels = {
  [BookCarouselType.HomeRecentlyViewed]: [LL_RECENTLY_VIEWD, fromRecentlyViewed],
  [BookCarouselType.HomeBooksWeLove]: [LL_HOME_BOOK_WE_LOVE, fromHome],
  [BookCarouselType.HomePerfectBook]: [LL_HOME_PERFECT_BOOK, fromHome],
  [BookCarouselType.HomeOneRowCarousel]: [LL_HOME_ONE_ROW_CAROUSEL, fromHome],
  [BookCarouselType.HomeTwoRowCarousel]: [LL_HOME_TWO_ROW_CAROUSEL, fromHome],
  [BookCarouselType.BrowsePerfectBook]: [LL_BROWSER_PERFECT_BOOK, fromBrowse],
  [BookCarouselType.BrowseTwoRowCarousel]: [LL_BROWSE_TWO_ROW_CAROUSEL, fromBrowse],
  [BookCarouselType.BrowseProductEditorial]: [LL_BROWSER_PRODUCT_EDITORIAL, fromBrowse],
  [BookCarouselType.BrowseFeaturedEditorial]: [LL_BROWSER_FEATURE_EDITORIAL, fromBrowse],
} as const;

/** Which row of covers has led the customer to the product. */
export function reportCarouselSource(visit: Visit, { ean, name }: BookModel) {
  // The cast hides that the source may be absent. The lookup then gives undefined, the empty list
  // leaves `event` undefined, and nothing is sent.
  const [event, origin] = carousels[visit.source_book_carousel as BookCarouselType] ?? [];
  if (event) report(event, { ...origin(visit), [LL_ATT_PRODUCT_ID]: ean, [LL_ATT_PRODUCT_TITLE]: name });
}

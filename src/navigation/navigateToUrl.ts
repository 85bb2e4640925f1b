import { openURLDeepLink } from '#/core/links/links';
import { appPageOf, isContactLink } from '#/core/links/siteLinks';
import { WebRoutes } from '#/core/links/webRoutes';
import { type Destination, Params, Routes } from './routes';
import { isInFront, openDestination } from './service';

const OUTSIDE_LINKS: string[] = [WebRoutes.BLOG, WebRoutes.BLOG_MOBILE, WebRoutes.PRESS];
const GIFT_CARD_LINKS: string[] = [WebRoutes.SHOP_GIFT_CARDS, WebRoutes.GIFTCARD_URL];

/** Opens a link of the web store on the screen that shows the same, and any other in a web view. */
export function navigateToUrl(link: string, title?: string) {
  if (isOutside(link)) return void openURLDeepLink(link);
  const screen = screenOf(link, title);
  if (screen) openDestination(screen);
}

/** Whether a link leads to the page that the customer has in front of them, be it beneath a sheet. */
export function leadsToPageInFront(link: string) {
  const screen = isOutside(link) ? null : screenOf(link);
  return screen !== null && isInFront(screen);
}

const isOutside = (link: string) => OUTSIDE_LINKS.includes(link) || isContactLink(link);

/** The screen that shows what a link leads to; none for a product without its number. */
function screenOf(link: string, title?: string): Destination | null {
  const page = GIFT_CARD_LINKS.includes(link) ? null : appPageOf(link);
  if (!page) return { route: Routes.WEBVIEW__WITH_SESSION, params: { [Params.WEB_ROUTE]: link } };
  if (page.kind === 'browse')
    return { route: Routes.HOME__BROWSE, params: { [Params.BROWSE_URL]: page.path, [Params.TITLE]: title } };
  if (page.kind === 'search') return searchFor(page.query);
  return page.ean ? { route: Routes.PDP__MAIN, params: { [Params.EAN]: page.ean } } : null;
}

const searchFor = (query: string): Destination => ({
  route: Routes.SEARCH__SEARCH,
  params: { [Params.SEARCH_QUERY]: query, [Params.HIDE_SEARCH_FIELD]: true },
});

export const openSearch = (query: string) => openDestination(searchFor(query));

import { openURLDeepLink } from '#/core/links/links';
import { appPageOf, isContactLink } from '#/core/links/siteLinks';
import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from './routes';
import { navigate } from './service';

const OUTSIDE_LINKS: string[] = [WebRoutes.BLOG, WebRoutes.BLOG_MOBILE, WebRoutes.PRESS];
const GIFT_CARD_LINKS: string[] = [WebRoutes.SHOP_GIFT_CARDS, WebRoutes.GIFTCARD_URL];

/** Opens a link of the web store on the screen that shows the same, and any other in a web view. */
export function navigateToUrl(link: string, title?: string) {
  if (GIFT_CARD_LINKS.includes(link)) return openInWebView(link);
  if (OUTSIDE_LINKS.includes(link) || isContactLink(link)) return void openURLDeepLink(link);
  const page = appPageOf(link);
  if (!page) openInWebView(link);
  else if (page.kind === 'browse')
    navigate(Routes.HOME__BROWSE, { [Params.BROWSE_URL]: page.path, [Params.TITLE]: title });
  else if (page.kind === 'search') openSearch(page.query);
  else if (page.ean) navigate(Routes.PDP__MAIN, { [Params.EAN]: page.ean });
}

const openInWebView = (link: string) => navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: link });

export const openSearch = (query: string) =>
  navigate(Routes.SEARCH__SEARCH, { [Params.SEARCH_QUERY]: query, [Params.HIDE_SEARCH_FIELD]: true });

import { appPageOf, isWebAddress, pathOf } from '#/core/links/siteLinks';
import { WebRoutes } from '#/core/links/webRoutes';

const BUY_BACK_PAGE = `${WebRoutes.WEB_BASE}/textbook/textbook-buyback.jsp`;
const TEXTBOOKS_PAGE = `${WebRoutes.WEB_BASE}/b/textbooks/_/N-8q9`;

/** What shows the page behind an address that a browse page gives. */
export type Place =
  /** The page itself. */
  | { kind: 'page'; path: string }
  | { kind: 'product'; ean: string }
  /** A product without a number: the site has something to show in its place. */
  | { kind: 'missing'; path: string }
  | { kind: 'webPage'; address: string }
  /** A screen of its own, which the link finds by itself. */
  | { kind: 'link'; address: string };

/** Help, and cards that ask for an amount: only the site itself can show these. */
export const isOnSiteOnly = (path: string) => path.startsWith('/h') || path.startsWith(WebRoutes.GIFTCARD_URL);

export function placeOf(term: string): Place {
  // In a search, "+" stands between the words.
  if (appPageOf(term)?.kind === 'search') return { kind: 'link', address: term };
  const [address = ''] = term.split('+');
  if (address === BUY_BACK_PAGE) return { kind: 'link', address: TEXTBOOKS_PAGE };

  const page = appPageOf(address);
  if (page?.kind === 'product') {
    return page.ean ? { kind: 'product', ean: page.ean } : { kind: 'missing', path: pathOf(address) };
  }
  if (!page && isWebAddress(address)) return { kind: 'webPage', address };
  const path = pathOf(address);
  return isOnSiteOnly(path) ? { kind: 'webPage', address: WebRoutes.WEB_BASE + path } : { kind: 'page', path };
}

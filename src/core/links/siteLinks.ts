import { config, deployment } from '#/core/config/config';
import { eanFromUrl } from './links';

/** A page of the web store that the app shows on a screen of its own. */
type AppPage =
  | { kind: 'browse'; path: string }
  /** A product link may lack the number. */
  | { kind: 'product'; ean?: string }
  | { kind: 'search'; query: string };

/**
 * The screen that shows what a link of the web store leads to, or null where only a web page does. The site names
 * these pages by the letter that their path begins with; further behind, and on other sites, the same letters mean nothing.
 */
export function appPageOf(link: string): AppPage | null {
  if (!isOnSite(link)) return null;
  const path = pathOf(link);
  if (path.startsWith('/b/')) return { kind: 'browse', path };
  if (path.startsWith('/w/')) return { kind: 'product', ean: eanFromUrl(path) };
  if (path.startsWith('/s/')) return { kind: 'search', query: readable(path.slice('/s/'.length)) };
  return null;
}

/** What follows the host of an address, query included. */
export const pathOf = (address: string) => address.replace(/^([a-z][a-z\d+.-]*:)?\/\/[^/?#]*/i, '');

/** The host of a web address; nothing for a path. */
export const hostOf = (address: string) => /^(?:https?:)?\/\/([^/?#]*)/i.exec(address)?.[1]?.toLowerCase();
const siteHosts = [config.api.atgGateway.webBaseUrl, deployment.testSiteUrl].map(hostOf);

/** Whether a link stays on the web store's site, as a path does. */
function isOnSite(link: string) {
  const host = hostOf(link);
  return host ? siteHosts.includes(host) : !/^[a-z][a-z\d+.-]*:/i.test(link);
}

/** A site link cut down to the path that the app's requests take; a link without such a page stays as it is. */
export function urlBrowseHelper(link: string) {
  const start = link.search(/\/[a-z]\//);
  return start < 0 ? link : link.slice(start);
}

/** The words of a search link, with blanks for "+". */
export const getSearchQueryFromUrl = (link: string) => readable(link).split('s/')[1] ?? '';

/** Reserved characters stay escaped. */
function readable(address: string) {
  const text = address.replaceAll('+', '%20');
  try {
    return decodeURI(text);
  } catch {
    return text.replaceAll('%20', ' ');
  }
}

/** Addresses of web pages: no other kind may stand in a web view. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Links that write to somebody or call them, which other apps do. */
export const isContactLink = (link: string) => /^(mailto|tel|sms):/i.test(link);

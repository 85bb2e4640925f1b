import { appPageOf, isContactLink, isWebAddress } from '#/core/links/siteLinks';
import { WebRoutes } from '#/core/links/webRoutes';
import { membershipDrawer } from './membershipDrawer';

export const MEMBERSHIP_PAGES: string[] = [WebRoutes.MEMBERSHIP_LEARN_MORE, WebRoutes.MEMBERSHIP_LEARN_MORE_MOBILE];
const OUTSIDE_SITES = [WebRoutes.BLOG, WebRoutes.BLOG_MOBILE, WebRoutes.PRESS];

/** Where a link in a web page of the app leads: it may stay there, or belong elsewhere. */
export function destinationOf(link: string): 'page' | 'screen' | 'drawer' | 'browser' | 'otherApp' | 'nowhere' {
  if (isContactLink(link)) return 'otherApp';
  if (!isWebAddress(link)) return link === 'about:blank' ? 'page' : 'nowhere';
  // The site keeps its gift cards among the browse pages.
  if (!link.includes(WebRoutes.GIFTCARD_URL) && appPageOf(link)) return 'screen';
  if (MEMBERSHIP_PAGES.includes(link) && membershipDrawer()) return 'drawer';
  return OUTSIDE_SITES.some((site) => link.includes(site)) ? 'browser' : 'page';
}

import { config } from '#/core/config/config';
import { withHttps } from '#/core/links/https';
import { APP_TRACK, getRelativePath, getSeprator } from '#/core/links/links';
import { isWebAddress } from '#/core/links/siteLinks';
import { phoneSystem } from '#/platform/os';
import { AppTrackingTransparency } from '#/platform/tracking';
import { MEMBERSHIP_PAGES } from './linkDestination';

export type CookieParam = 'acceptCookies=1' | 'rejectCookies=1';

/** Answers the site's question about cookies as the customer answered the phone's about tracking. */
export async function getCookieQueryStringParam(): Promise<CookieParam> {
  if (phoneSystem !== 'ios') return 'acceptCookies=1';
  const status = await AppTrackingTransparency.authorizationStatus();
  return status === 'AuthorizationStatusAuthorized' ? 'acceptCookies=1' : 'rejectCookies=1';
}

/** A page's address, or its path on the web store's site, with what the site wants to know of a visit from the app. */
export function getGotoURL(page: string, cookieParam: CookieParam) {
  const address = fullAddress(page);
  const isMarked =
    phoneSystem === 'ios' || MEMBERSHIP_PAGES.includes(address) || MEMBERSHIP_PAGES.includes(`${address}/`);
  const start = address + getSeprator(address);
  const markedStart = isMarked ? `${start}source=iOSVX&plovaret=iOS&`.replace('/?', '?') : start;
  const path = getRelativePath(address).replace('?', '&');
  return `${markedStart}st=${APP_TRACK.ST}&sid=${APP_TRACK.SID}&2sid=${path}&${cookieParam}`;
}

function fullAddress(page: string) {
  if (isWebAddress(page)) return withHttps(page);
  // Without a slash between them, the path would become a part of the host's name.
  return config.api.atgGateway.webBaseUrl + (page.startsWith('/') ? page : `/${page}`);
}

import { commerceGet } from '#/core/gateway/commerceGet';
import { commercePost } from '#/core/gateway/commercePost';
import { getStandardFailureAPIResponse, type Waiting } from '#/core/http/apiResponse';
import { phoneSystem } from '#/platform/os';
import { AppTrackingTransparency } from '#/platform/tracking';
import type { BrowseReply } from './replies/browsePage';

export const GET_BROWSE_DETAILS = '/browse/getBrowseDetails';

type Inner = NonNullable<BrowseReply['response']>;

/** A page of the web store, by its path on the site. */
export const fetchBrowseDetails = ({ url, pageNumber = 1 }: { url: string; pageNumber?: number }, waiting?: Waiting) =>
  commerceGet<Inner>(GET_BROWSE_DETAILS, { url, pageNumber }, waiting);

/** What the site shows for a path or words that lead nowhere. */
export const getNoResultsPage = (queryTerm: string, waiting?: Waiting) =>
  commercePost<BrowseReply>('/search/getNoResultsDetails', { queryTerm }, waiting).catch(getStandardFailureAPIResponse);

let cookieQuery: Promise<string> | undefined;

/**
 * What follows the address of a piece of content, so that it sets no cookies against the customer's will. A change of
 * that will holds from the next start on.
 */
export function fetchCookiesUrlQueryString() {
  cookieQuery ??= askForCookies();
  return cookieQuery;
}

async function askForCookies() {
  if (phoneSystem !== 'ios') return '';
  const status = await AppTrackingTransparency.authorizationStatus();
  const mayTrack = status === 'AuthorizationStatusAuthorized' || status === 'AuthorizationStatusUnavailable';
  return mayTrack ? '' : '?rejectCookies=1';
}

import type { AxiosRequestConfig, InternalAxiosRequestConfig } from 'axios';
import { config } from '#/core/config/config';
import { logDanger, logInfo } from '#/core/log/console';
import { session } from '#/core/ports';
import { clearNetworkCookies } from '#/platform/webCookies';
import type { ApiResponse } from './apiResponse';
import { isOfFormerUser } from './gatewaySession';
import { traceCookies } from './requestDiagnostics';

/** Calls whose replies are the same for everybody: their cookies never enter the jar. */
export const EXCLUDED_URLS: readonly string[] = [
  '/type-ahead/typeahead',
  '/global/getZARerHomePageDetails',
  '/global/getTopNavDetails',
  '/my-account/getSecretQuestions',
  '/my-account/createUser',
  '/my-account/logout',
  '/my-account/getAllCountries',
  '/my-account/getAllStatesForCountry',
  '/browse/getBrowseDetails',
  '/product-details/getPDPTemplate',
  '/product-details/getAllFormatsAndEditions',
  '/product-details/getPagelynDeviceSpecifications',
  '/product-details/getProductDetails',
  '/product-details/getProductTabInformation',
  '/global/getConfigurationDetails',
  '/cart-checkout/getReasonsListToCancelItems',
  '/product-details/getBloomreachServiceResponse',
  '/coupons/getCouponDetails',
  '/my-account/findRentalInfo',
  '/memberships/getMembershipTypeList',
  '/global/getHeaderFooterDetails',
  '/global/getSearchBoxOptions',
  '/product-details/getFrequentlyBoughtTogetherItems',
  '/global/getHomePageDetails',
  '/search/getSearchDetails',
  '/search/v1/getSearchDetails',
];

/** Forgets what the phone's network stack holds. Nobody waits: the app's own calls carry none of it. */
export function clearNativeCookieManagerCookies() {
  clearNetworkCookies().catch((error) => logDanger(`Unable to clear the phone's cookies: ${error}`));
}

/** Whether the gateway answers to the session's owner, and may send cookies for them. */
export const isAboutSession = ({ baseURL = '', url = '' }: Pick<AxiosRequestConfig, 'baseURL' | 'url'>) =>
  baseURL.includes(config.api.atgGateway.baseUrl) && !EXCLUDED_URLS.includes(url);

/** Puts the session cookies of a commerce gateway's reply into the jar. */
export async function handleResponseCookies(request: InternalAxiosRequestConfig, headers: ApiResponse['headers']) {
  const { url = '' } = request;
  if (!isAboutSession(request)) {
    logInfo(`Skipping response cookie handling for ${url}`);
    return;
  }
  // A late reply must not put a former customer's cookies into the jar of the next one.
  if (await isOfFormerUser(request)) return;

  await updateCookies(url, headers['set-cookie']);
  // The gateway returns them here too, because a browser hides the first from us.
  await updateCookies(url, headers.appmetadata);
}

async function updateCookies(endpoint: string, text: string | undefined) {
  if (!text) return;
  clearNativeCookieManagerCookies();
  // The gateway marks an automatic sign-in with 2, and wants the mark back as 4.
  const cookies = session().decodeCookieStringIntoCookieStrings(text.replace('QF_SEC_STAT=2', 'QF_SEC_STAT=4'));
  traceCookies(endpoint, cookies);
  await session().atgCookies.set(cookies);
}

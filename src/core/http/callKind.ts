import { config } from '#/core/config/config';
import type { Awaiter } from '#/core/gateway/awaiter';
import { isWanted } from '#/core/gateway/callQueue';
import type { ApiRequestOptions } from './apiResponse';

// What the app knows of a call before it is made. Whatever isn't named here changes something for the customer, and is awaited.

type Call = Pick<ApiRequestOptions, 'method' | 'endpoint'>;

/**
 * The last parts of addresses to which questions are posted. These change nothing, or nothing that a second time would change
 * again: a payment transaction costs nothing.
 */
const QUESTIONS =
  /^(get|is|check|verify)[A-Z]|^(detailed|genericOrderDetails|gtd|generatePaymentTransaction|item|locate|graphql)$/;

/** It may be asked again when its answer gets lost. */
export const onlyReads = ({ method, endpoint }: Call) =>
  method === 'GET' || (method === 'POST' && QUESTIONS.test(endpoint.slice(endpoint.lastIndexOf('/') + 1)));

const CATALOGUE = /^\/(product-details|search|browse|global|type-ahead|ren)\//;

/** Its reply tells nothing of the customer's order or account, so a press needn't wait for it. */
export const isOfCatalogue = (call: Call) => onlyReads(call) && CATALOGUE.test(call.endpoint);

/** Calls of the commerce gateway that the customer doesn't wait for, wherever they are made. For some others it depends. */
const AWAITERS: Record<string, Awaiter> = {
  '/global/getConfigurationDetails': 'page',
  '/product-details/getProductTabInformation': 'page',
  '/product-details/getAllFormatsAndEditions': 'page',
  '/product-details/getPDPTemplate': 'page',
  '/product-details/getMits': 'page',
  // What still waits to join the list has to pass it.
  '/product-details/clearRecentlyViewedHistory': 'page',

  '/memberships/getMSS': 'frame',

  '/product-details/getRecommendedProducts': 'nobody',
  '/wishlist/getWLI': 'nobody',
  '/my-account/getUserDetails': 'nobody',
};

export const awaiterOf = (endpoint: string): Awaiter => AWAITERS[endpoint] ?? 'customer';

/** Somebody waits for it at this moment, be it for a part of a page. */
export const isAwaited = ({ endpoint, awaitedBy = awaiterOf(endpoint) }: ApiRequestOptions) => isWanted(awaitedBy);

const { requestTimeoutMs, longRequestTimeoutMs } = config.api;

/** These may have gone through although the app has cut them off, so they get the time that they need. */
const ORDERING = /\/(checkout|commitOrder)$/;
const ORDERING_MS = 120_000;
const PAYING = /^(axiosSpreedly|axiosRavidEDodPayment)$/;
const CAFE_ORDER = '/v1/cafe/order';
const PAYING_MS = 60_000;

/** What these services add to a page isn't worth a long wait. */
const EXTRAS = /^(axiosBazaarVoice|axiosSweepstakes|axiosWebUrl|axiosContent)$/;

/** How long a call may take at a service, which is known by its client's name. */
export function limitOf(service: string, call: ApiRequestOptions) {
  if (ORDERING.test(call.endpoint)) return ORDERING_MS;
  if (onlyReads(call)) return isAwaited(call) && !EXTRAS.test(service) ? longRequestTimeoutMs : requestTimeoutMs;
  return PAYING.test(service) || call.endpoint === CAFE_ORDER ? PAYING_MS : longRequestTimeoutMs;
}

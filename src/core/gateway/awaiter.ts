/**
 * Who waits for a reply of the gateway: the customer, who has pressed something or looks at an empty page; a page whose
 * most important part stands already; or nobody, because it fills the background. A call within a turn that was taken for
 * several (`inOneTurn`) goes out at once.
 */
export type Awaiter = 'customer' | 'page' | 'nobody' | 'turn';

/** Calls that the customer doesn't wait for, wherever they are made. For some others it depends: they say so themselves. */
const awaiters: Record<string, Awaiter> = {
  '/global/getConfigurationDetails': 'page',
  '/product-details/getProductTabInformation': 'page',
  '/product-details/getAllFormatsAndEditions': 'page',
  '/product-details/getPDPTemplate': 'page',
  '/product-details/getMits': 'page',
  '/product-details/getRecentlyViewedProducts': 'page',
  // It empties the list to which the former adds, so it must not pass it.
  '/product-details/clearRecentlyViewedHistory': 'page',
  // The home page ends with the customer's membership.
  '/memberships/getMSS': 'page',

  '/product-details/getRecommendedProducts': 'nobody',
  '/wishlist/getWLI': 'nobody',
  '/my-account/getUserDetails': 'nobody',
};

export const awaiterOf = (endpoint: string): Awaiter => awaiters[endpoint] ?? 'customer';

/**
 * Who waits for a reply of the gateway, the most urgent first: the customer, who has pressed something or looks at an empty
 * page; a page whose most important part stands already; the frame around all pages, which says how full the cart is and who
 * is a member; the home page, which stands as it was last; or nobody, because it fills the background. A call within a turn
 * that was taken for several (`inOneTurn`) goes out at once.
 */
export type Awaiter = 'customer' | 'page' | 'frame' | 'home' | 'nobody' | 'turn';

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

  '/memberships/getMSS': 'frame',

  '/product-details/getRecommendedProducts': 'nobody',
  '/wishlist/getWLI': 'nobody',
  '/my-account/getUserDetails': 'nobody',
};

export const awaiterOf = (endpoint: string): Awaiter => awaiters[endpoint] ?? 'customer';

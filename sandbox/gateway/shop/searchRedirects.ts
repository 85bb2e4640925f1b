import { pathOfPageCalled } from '../../catalogue/pages';

/** Words that the shop's editors answer with a page of the site: "/w" is a product's. */
const sitePages: Record<string, string> = {
  'book of the month': '/w/the-hound-of-the-baskervilles/1204?ean=9780000120403#reviews',
  'free shipping': '/h/membership-terms-conditions',
  privacy: '/h/help/privacy-policy',
};

/** Where a search leads instead of to a list of products: whoever types the name of a department wants to go there. */
export function redirectFor(query: string) {
  const wanted = query.trim().toLowerCase();
  const redirectUrl = sitePages[wanted];
  if (redirectUrl) return { redirectUrl };
  const canonicalRequestUri = pathOfPageCalled(wanted);
  return canonicalRequestUri && { browseDetails: { canonicalRequestUri } };
}

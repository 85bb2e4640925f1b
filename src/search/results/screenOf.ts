import { eanFromUrl } from '#/core/links/links';
import { type Elsewhere, productPage, webPage } from '#/search/elsewhere';
import type { SearchRedirect } from '#/search/loaders';

/** The screen that a search leads to in place of a list; none for a page of the shop, which shows where the list would. */
export function screenOf({ type, term }: SearchRedirect): Elsewhere | null {
  if (type === 'browse') return null;
  if (type === 'general_redirect') return webPage(term);
  return productPage(type === 'pdp_redirect' ? term : (eanFromUrl(term) ?? term.split('/').at(-1) ?? ''));
}

import { eanFromUrl } from '#/core/links/links';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import type { SearchRedirect } from '#/search/loaders';

/** Opens the screen that a search leads to in place of a list. Pages of the shop show where the list would. */
export function openRedirect({ type, term }: SearchRedirect) {
  if (type === 'pdp_redirect') push(Routes.PDP__MAIN, { [Params.EAN]: term });
  if (type === 'w_redirect') push(Routes.PDP__MAIN, { [Params.EAN]: eanFromUrl(term) ?? term.split('/').at(-1) ?? '' });
  if (type === 'general_redirect') push(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: term });
}

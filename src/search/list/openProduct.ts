/*
 * Chooses the screen by skuType: a membership opens one fixed web route and its ean goes unused,
 * while other products open the product screen by their ean.
 */
import { isMembership } from '#/catalog/vocabulary';
import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import type { PdpListEntry } from '#/search/productRow';

/** Memberships have a page on the web store only. */
export function openProduct({ ean, skuType }: Pick<PdpListEntry, 'ean' | 'skuType'>) {
  if (isMembership(skuType)) navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.MEMBERSHIP_MAIN });
  else navigate(Routes.PDP__MAIN, { [Params.EAN]: ean });
}

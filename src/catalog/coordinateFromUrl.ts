import { eanFromUrl } from '#/core/links/links';
import { getSearchQueryFromUrl } from '#/core/links/siteLinks';
import { logDanger } from '#/core/log/console';
import { openSearch } from '#/navigation/navigateToUrl';
import { Params, Routes } from '#/navigation/routes';
import { getCurrentRoute, navigate } from '#/navigation/service';
import { fetchSearchResults } from '#/search/searchDetails';

/** Opens the product of a link; without a product number in it, the first product that the site's search finds. */
export async function coordinateFromUrl(link: string) {
  const ean = eanFromUrl(link);
  if (ean) return navigate(Routes.PDP__MAIN, { [Params.EAN]: ean });
  const query = getSearchQueryFromUrl(link);
  const pressedOn = getCurrentRoute();
  const { ok, data, error } = await fetchSearchResults({ searchTerm: query, page: '' });
  const found = data?.response?.searchDetails?.primaryMainContent;
  if (!ok || !found) return logDanger(`Error ${error}`);
  // By now the customer may look at something else.
  if (getCurrentRoute() !== pressedOn) return;
  const [first] = found;
  if (!first) openSearch(query);
  else if (first.pdpTemplate?.ean) navigate(Routes.PDP__MAIN, { [Params.EAN]: first.pdpTemplate.ean });
}

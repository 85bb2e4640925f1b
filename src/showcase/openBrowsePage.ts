import { coordinateFromUrl } from '#/catalog/coordinateFromUrl';
import { appPageOf } from '#/core/links/siteLinks';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';

/** Opens a page of the shop by its address as it stands. Without one, nothing happens. */
export function openBrowsePage(address?: string) {
  if (address) navigate(Routes.HOME__BROWSE, { [Params.BROWSE_URL]: address });
}

/** The same for an address that may also be that of a product. */
export function openPageOrProduct(address = '') {
  if (appPageOf(address)?.kind === 'product') coordinateFromUrl(address);
  else openBrowsePage(address);
}

import { useEffect, useState } from 'react';
import { appPageOf, pathOf } from '#/core/links/siteLinks';
import { Params, Routes } from '#/navigation/routes';
import { navigate, nextScreen } from '#/navigation/service';
import { waitIfEntering } from '#/onboarding/entering';
import { links } from '#/platform/links';
import { firstPageIsOpen } from './firstPage';

/**
 * Follows the address that opened the app, and those that arrive while it runs: at once, as the page that opens brings
 * about its own session, or else when the customer has got into the app.
 */
export function useDeeplinking({ shouldHandleLinking }: { shouldHandleLinking: boolean }) {
  const [pending, setPending] = useState<string | null>(null);

  useEffect(() => {
    links.initialAddress().then((address) => (address ? setPending(address) : firstPageIsOpen()));
    return links.onAddress(setPending);
  }, []);

  useEffect(() => {
    if (!pending || !shouldHandleLinking) return;
    waitIfEntering().then(async () => {
      const opening = nextScreen();
      if (openDeepLink(pending)) await opening;
      firstPageIsOpen();
    });
    setPending(null);
  }, [pending, shouldHandleLinking]);
}

/** Gives whether the link leads to a page of the app. */
function openDeepLink(link: string): boolean {
  // The app's own links name a host of no meaning, which the site's links have in the same place.
  const [address = ''] = pathOf(link).split('#');
  const page = appPageOf(address);
  const ean = eanParameter(address);
  if (page?.kind === 'browse') navigate(Routes.HOME__BROWSE, { [Params.BROWSE_URL]: page.path });
  else if (page?.kind === 'product' && ean) navigate(Routes.PDP__MAIN, { [Params.EAN]: ean });
  else if (page?.kind === 'search') {
    navigate(Routes.SEARCH__SEARCH, { [Params.SEARCH_QUERY]: page.query, [Params.HIDE_SEARCH_FIELD]: true });
  } else return false;
  return true;
}

/** The last "ean" counts. */
function eanParameter(address: string) {
  const pairs = address.split('?')[1]?.split('&') ?? [];
  return pairs.map((pair) => pair.split('=')).findLast(([name]) => name === 'ean')?.[1];
}

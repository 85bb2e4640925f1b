import { useEffect, useState } from 'react';
import { getSearchQueryFromUrl } from '#/core/links/siteLinks';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { waitIfEntering } from '#/onboarding/entering';
import { links } from '#/platform/links';

/**
 * Follows the address that opened the app, and those that arrive while it runs: at once, as the page that opens brings
 * about its own session, or else when the customer has got into the app.
 */
export function useDeeplinking({ shouldHandleLinking }: { shouldHandleLinking: boolean }) {
  const [pending, setPending] = useState<string | null>(null);

  useEffect(() => {
    links.initialAddress().then((address) => address && setPending(address));
    return links.onAddress(setPending);
  }, []);

  useEffect(() => {
    if (!pending || !shouldHandleLinking) return;
    waitIfEntering().then(() => openDeepLink(pending));
    setPending(null);
  }, [pending, shouldHandleLinking]);
}

function openDeepLink(link: string) {
  const [address = ''] = link.split('#');
  if (address.includes('/b/')) push(Routes.HOME__BROWSE, { [Params.BROWSE_URL]: `/b/${address.split('/b/')[1]}` });
  else if (address.includes('/w/')) {
    const ean = eanParameter(address);
    if (ean) push(Routes.PDP__MAIN, { [Params.EAN]: ean });
  } else if (address.includes('/s/')) {
    push(Routes.SEARCH__SEARCH, {
      [Params.SEARCH_QUERY]: getSearchQueryFromUrl(address),
      [Params.HIDE_SEARCH_FIELD]: true,
    });
  }
}

/** The last "ean" counts. */
function eanParameter(address: string) {
  const pairs = address.split('?')[1]?.split('&') ?? [];
  return pairs.map((pair) => pair.split('=')).findLast(([name]) => name === 'ean')?.[1];
}

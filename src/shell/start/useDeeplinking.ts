import { useEffect } from 'react';
import { appPageOf, pathOf } from '#/core/links/siteLinks';
import { useCustomer } from '#/customer/customer';
import { waitIfAppLaunchInProgress } from '#/customer/session/launchGate';
import { keepLinkedPage } from '#/navigation/linkedPage';
import { type Destination, Params, Routes } from '#/navigation/routes';
import { isInApp, nextScreen, openDestination } from '#/navigation/service';
import { waitIfEntering } from '#/onboarding/entering';
import { links } from '#/platform/links';
import { takeBackQuestion } from '#/shell/modals/questions';
import { firstPageIsOpen } from './firstPage';

/** Follows the address that opened the app, and those that arrive while it runs. */
export function useDeeplinking({ shouldHandleLinking }: { shouldHandleLinking: boolean }) {
  useEffect(() => {
    if (!shouldHandleLinking) return;
    links.initialAddress().then((address) => (address ? follow(address) : firstPageIsOpen()));
    return links.onAddress(follow);
  }, [shouldHandleLinking]);
}

/**
 * Opens the page of a link: at once, as that brings about its own session, or else when the customer has got into the app.
 * Keeps it until they are in the app itself, with a session that nobody refuses.
 */
async function follow(link: string) {
  await waitIfEntering();
  const destination = destinationOf(link);
  if (!destination) return firstPageIsOpen();
  const forget = keepLinkedPage(destination);
  const opening = nextScreen();
  takeBackQuestion();
  openDestination(destination);
  await opening;
  firstPageIsOpen();
  await waitIfAppLaunchInProgress();
  while (!isInApp() || !useCustomer.getState().isAuthenticated) await nextScreen();
  forget();
}

/** The page of the app that shows what a link leads to, if there is one. */
function destinationOf(link: string): Destination | undefined {
  // The app's own links name a host of no meaning, which the site's links have in the same place.
  const [address = ''] = pathOf(link).split('#');
  const page = appPageOf(address);
  if (page?.kind === 'browse') return { route: Routes.HOME__BROWSE, params: { [Params.BROWSE_URL]: page.path } };
  if (page?.kind === 'search') {
    const params = { [Params.SEARCH_QUERY]: page.query, [Params.HIDE_SEARCH_FIELD]: true };
    return { route: Routes.SEARCH__SEARCH, params };
  }
  const ean = page && eanParameter(address);
  return ean ? { route: Routes.PDP__MAIN, params: { [Params.EAN]: ean } } : undefined;
}

/** The last "ean" counts. */
function eanParameter(address: string) {
  const pairs = address.split('?')[1]?.split('&') ?? [];
  return pairs.map((pair) => pair.split('=')).findLast(([name]) => name === 'ean')?.[1];
}

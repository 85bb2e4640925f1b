import { NavigationContext, StackActions } from '@react-navigation/native';
import { useContext } from 'react';
import { appPageOf } from '#/core/links/siteLinks';
import { Params, Routes } from '#/navigation/routes';

/** A screen that shows what a search or an address leads to, where a list or a page can't. */
export type Elsewhere =
  | { route: typeof Routes.PDP__MAIN; params: { ean: string } }
  | { route: typeof Routes.WEBVIEW__WITH_SESSION; params: { web_route: string; onPressBack?: () => void } }
  | { route: typeof Routes.HOME__BROWSE; params: { browseUrl: string } }
  | { route: typeof Routes.SEARCH__SEARCH; params: { searchQuery: string; hide_search_field: true } };

export const productPage = (ean: string): Elsewhere => ({ route: Routes.PDP__MAIN, params: { [Params.EAN]: ean } });
export const webPage = (address: string): Elsewhere => ({
  route: Routes.WEBVIEW__WITH_SESSION,
  params: { [Params.WEB_ROUTE]: address },
});

/** What a link of the site to one of its pages or searches leads to. */
export function linkedPage(address: string): Elsewhere {
  const page = appPageOf(address);
  if (page?.kind === 'browse') return { route: Routes.HOME__BROWSE, params: { [Params.BROWSE_URL]: page.path } };
  if (page?.kind !== 'search') return webPage(address);
  const params = { [Params.SEARCH_QUERY]: page.query, [Params.HIDE_SEARCH_FIELD]: true } as const;
  return { route: Routes.SEARCH__SEARCH, params };
}

/**
 * For what takes its time to be found: by then the customer may be in another tab, which stays as it is. They find the
 * screen when they come back.
 */
export function useElsewhere() {
  const navigation = useContext(NavigationContext);
  return {
    openAbove: ({ route, params }: Elsewhere) => navigation?.dispatch(StackActions.push(route, params)),
    /** In the place of a screen that has nothing to show: the way back leads past it. */
    openInstead: ({ route, params }: Elsewhere) => navigation?.dispatch(StackActions.replace(route, params)),
  };
}

import { NavigationContext, StackActions } from '@react-navigation/native';
import { useContext } from 'react';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';

/** A screen that shows what a search or an address leads to, where a list or a page can't. */
export type Elsewhere =
  | { route: typeof Routes.PDP__MAIN; params: { ean: string } }
  | { route: typeof Routes.WEBVIEW__WITH_SESSION; params: { web_route: string; onPressBack?: () => void } };

export const productPage = (ean: string): Elsewhere => ({ route: Routes.PDP__MAIN, params: { [Params.EAN]: ean } });
export const webPage = (address: string): Elsewhere => ({
  route: Routes.WEBVIEW__WITH_SESSION,
  params: { [Params.WEB_ROUTE]: address },
});

export function openElsewhere(screen: Elsewhere) {
  if (screen.route === Routes.PDP__MAIN) push(screen.route, screen.params);
  else push(screen.route, screen.params);
}

/** Opens such a screen in the place of the one that has nothing to show: the way back leads past it. */
export function useReplacement() {
  const navigation = useContext(NavigationContext);
  return ({ route, params }: Elsewhere) => navigation?.dispatch(StackActions.replace(route, params));
}

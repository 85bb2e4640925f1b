import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { openURLDeepLink } from '#/core/links/links';
import { Header, type HeaderProps } from '#/navigation/header/Header';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { Params, Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import type { PageRequest } from '#/platform/PlatformWebView';
import { type CookieParam, getCookieQueryStringParam, getGotoURL } from './handOff';
import { destinationOf } from './linkDestination';
import { membershipDrawer } from './membershipDrawer';
import { SitePage } from './SitePage';

type UserSessionWebviewProps = {
  /** An address, or a path on the web store's site. Without it the route names the page. */
  url?: string;
  /** Given inside a sheet: the customer leaves the page for a screen of the app. */
  closeModal?: () => void;
  onPressBack?: () => void;
};

type WebPage = {
  /** An address, or a path on the web store's site. */
  web_route: string;
  /** The page's own title, once it is known. */
  webview_title?: string;
  onPressBack?: () => void;
};

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.WEBVIEW__WITH_SESSION]: WebPage;
    [Routes.CART__WEBVIEW]: WebPage;
  }
}

/** A page of the web store, or of another site, as a screen or inside a sheet. */
export function UserSessionWebview({ url, closeModal, onPressBack }: UserSessionWebviewProps) {
  const navigation = useNavigation();
  const params = useParams(Routes.WEBVIEW__WITH_SESSION);
  const isScreen = !closeModal;
  useWebPageHeader(isScreen, onPressBack ?? params.onPressBack);
  const cookieParam = useCookieParam();
  const [isDrawerShown, setIsDrawerShown] = useState(false);
  const MembershipDrawer = isDrawerShown ? membershipDrawer() : undefined;

  useEffect(() => crashReporter.event('WithUserSession_VIEWED'), []);

  const mayOpen = ({ address, title }: PageRequest) => {
    if (isScreen) navigation.setParams({ [Params.WEBVIEW_TITLE]: title });
    const destination = destinationOf(address);
    switch (destination) {
      case 'drawer':
        setIsDrawerShown(true);
        break;
      case 'screen':
        closeModal?.();
        navigateToUrl(address);
        break;
      case 'browser':
        openURLDeepLink(address);
        closeModal?.();
        if (navigation.canGoBack()) navigation.goBack();
        break;
      case 'otherApp':
        openURLDeepLink(address);
    }
    return destination === 'page';
  };

  if (!cookieParam) return null;
  const page = url ?? params[Params.WEB_ROUTE];
  return (
    <>
      <SitePage address={page ? getGotoURL(page, cookieParam) : ''} mayOpen={mayOpen} />
      {MembershipDrawer && <MembershipDrawer handleMembershipModal={() => setIsDrawerShown(false)} />}
    </>
  );
}

function useCookieParam() {
  const [cookieParam, setCookieParam] = useState<CookieParam>();
  useEffect(() => {
    getCookieQueryStringParam().then(setCookieParam);
  }, []);
  return cookieParam;
}

/** In a sheet the header belongs to the screen beneath. */
function useWebPageHeader(isScreen: boolean, onPressBack?: () => void) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (!isScreen) return;
    navigation.setOptions({
      animation: 'default',
      title: 'Membership',
      header: (headerProps: HeaderProps['headerProps']) => (
        <Header headerProps={headerProps} onPressBack={onPressBack} />
      ),
    });
  }, [navigation, isScreen, onPressBack]);
}

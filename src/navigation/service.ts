import {
  type NavigationAction,
  type NavigationContainerRefWithCurrent,
  NavigationRouteContext,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { useContext } from 'react';
import { addEventAction } from '#/core/analytics/addEvent';
import { developerFlags } from '#/core/config/developerFlags';
import { getGuestInfo } from '#/core/holders/accessors';
import { openURLDeepLink } from '#/core/links/links';
import { appPageOf, isContactLink } from '#/core/links/siteLinks';
import { WebRoutes } from '#/core/links/webRoutes';
import { handleDeveloperFlag, logInfo } from '#/core/log/console';
import { Logger } from '#/core/log/logger';
import { redact } from '#/core/log/redact';
import { storeBackDoor } from '#/core/store/backDoor';
import { checkIsUserLoggedOutToBreakAction } from './globalModals';
import { focusedNavigators, openingAction, resettingAction } from './openingActions';
import { type PostLoginRedirect, setRouteToRedirectPostLoginAction } from './postLoginRedirect';
import { AUTH_PRORECTED_ROUTES, CART_ROUTES, Params, type ParamsArgument, type RouteName, Routes } from './routes';
import { screenViews } from './screenViews';

type Container = NavigationContainerRefWithCurrent<ParamListBase>;

const DEBOUNCE_DELAY = 25;
const RESET_RETRY_DELAY = 100;
/** As long as a new screen takes to slide in, a finger can still reach the button that has opened it. */
const DOUBLE_TAP_TIME = 500;

let container: Container | undefined;
let lastState: NavigationState | undefined;
let lastChange = 0;
let currentRoute = '';
let startTime = new Date();

export function setTopLevelNavigator(reference: Container) {
  container = reference;
}

const rootState = () => (container?.isReady() ? container.getRootState() : undefined);

/** Runs the last of several calls that follow each other closely. */
function debounced<Args extends unknown[]>(run: (...args: Args) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(run, DEBOUNCE_DELAY, ...args);
  };
}

/** Opens a route; a stack that holds it already goes back to it. A guest who needs an account for it is asked first. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  navigateSoon({ route: name, params });
}

/** Opens a route on top of the current stack, also when the stack holds one already. */
export function push<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  pushSoon(name, params);
}

/** The same as `navigate`, for a screen that was asked for earlier. */
export const navigateSoon = debounced(({ route: name, params }: PostLoginRedirect) => {
  if (isRefusedToGuest(name, params)) {
    if (name === Routes.CAFE__MAIN) getGuestInfo()?.setPreviousScreen(Routes.CAFE_TAB);
    return;
  }
  open(name, params, 'navigate');
});

const pushSoon = debounced((name: RouteName, params?: object) => {
  if (__DEV__) console.info(`push to route: ${name} with params: `, redact(params));
  if (!hasJustOpened(name, params) && !isRefusedToGuest(name, params)) open(name, params, 'push');
});

function hasJustOpened(name: string, params: object = {}) {
  const route = activeRoute(lastState);
  if (name !== route.name || Date.now() - lastChange > DOUBLE_TAP_TIME) return false;
  return Object.entries(params).every(([key, value]) => checkNav(key, { route }, undefined) === value);
}

function open(name: RouteName, params: object | undefined, kind: 'navigate' | 'push') {
  const root = rootState();
  if (!root) return;
  // Two moves in one go are reported as a single change. The rule for the cart needs to see each of them.
  onNavigationStateChange(root);
  dispatch(root, openingAction(root, { name, params, kind }));
}

/** What opens comes to the front: a screen that covers its stack goes. */
function dispatch(root: NavigationState, action: NavigationAction | null) {
  if (!action) return;
  if (root.index > 0 && action.target !== root.key) {
    container?.dispatch({ ...StackActions.popToTop(), target: root.key });
  }
  container?.dispatch(action);
}

/** Asks a guest to sign in, and remembers where they wanted to go. */
function isRefusedToGuest(name: string, params?: object) {
  if (!isAuthProtectedRoute(name) || !storeBackDoor.dispatch(checkIsUserLoggedOutToBreakAction())) return false;
  storeBackDoor.dispatch(setRouteToRedirectPostLoginAction({ route: name, params }));
  return true;
}

export function goBack() {
  if (rootState() && container?.canGoBack()) container.goBack();
}

export const pop = () => popN(1);

/** An untargeted pop that finds nothing to remove would go on to the stack of another tab. */
export function popN(count: number) {
  const root = rootState();
  const stack = root && focusedNavigators(root).findLast(({ type }) => type === 'stack');
  if (stack && stack.index > 0) container?.dispatch({ ...StackActions.pop(count), target: stack.key });
}

export const popToTop = () => popN(Number.POSITIVE_INFINITY);

/** Replaces all screens of the navigator that offers the given ones, as soon as there is one. */
export function reset(index: number, routes: { name: RouteName; params?: object }[]) {
  const root = rootState();
  if (!root) {
    setTimeout(reset, RESET_RETRY_DELAY, index, routes);
    return;
  }
  dispatch(root, resettingAction(root, index, routes));
}

/** The container calls this after every change of its state. */
export function onNavigationStateChange(state: NavigationState | undefined) {
  const left = activeRoute(lastState);
  const entered = activeRoute(state);
  lastState = state;
  lastChange = Date.now();
  if (routeChangeWillRequirePopToTop(left.name, entered.name)) popToTop();
  if (entered.name === currentRoute) return;

  handleDeveloperFlag({
    flag: developerFlags.logReactNavigationRouteChanges,
    whenEnabled: () => logInfo(`Navigation from "${currentRoute}" to "${entered.name}"`),
  });
  Logger.getInstance().info(`Navigating to: ${entered.name}`);
  isRefusedToGuest(entered.name, entered.params);
  reportScreenView(left.params);
  currentRoute = entered.name;
  startTime = new Date();
}

function activeRoute(state: NavigationState | undefined): { name: string; params?: object } {
  const navigator = state && focusedNavigators(state).at(-1);
  return navigator?.routes[navigator.index] ?? { name: '' };
}

function reportScreenView(params?: { membershipType?: string }) {
  const view = screenViews[currentRoute];
  if (!view) return;
  const timeSpentInSeconds = Math.floor((Date.now() - startTime.getTime()) / 1000);
  const { event, source, hasMembershipType } = view;
  const membershipType = hasMembershipType && params?.membershipType;
  storeBackDoor.dispatch(
    addEventAction(event, {
      timeSpentInSeconds,
      ...(source && { source }),
      ...(membershipType && { membershipType }),
    }),
  );
}

/** Goes home when the customer is in checkout. Gives whether they were. */
export function leaveCheckout() {
  if (currentRoute !== Routes.CART__CHECKOUT) return false;
  navigate(Routes.HOME__MAIN);
  return true;
}

export const getCurrentRoute = () => currentRoute;
export const getStartTime = () => startTime;
export const isRoute = (name: string) => name === currentRoute;
export const isAuthProtectedRoute = (name: string): name is RouteName => AUTH_PRORECTED_ROUTES.includes(name);
export const isCartRoute = (name: string) => CART_ROUTES.has(name);

export const ifEnteringCartRouteFromOutsideOfCartRoute = (left: string, entered: string) =>
  isCartRoute(entered) && !isCartRoute(left);

const popToTopRules = [ifEnteringCartRouteFromOutsideOfCartRoute];

/** The cart tab always opens on the cart itself. */
export const routeChangeWillRequirePopToTop = (left: string, entered: string) =>
  popToTopRules.some((isRequired) => isRequired(left, entered));

type WithRoute = { route?: { params?: object } };

/** A parameter of the screen whose properties are given. */
export function checkNav<Value>(key: string, { route }: WithRoute, fallback: Value): Value {
  return (route?.params as Record<string, Value> | undefined)?.[key] ?? fallback;
}

/** A parameter of the screen around the component, else the component's own property of that name. */
export function useNavThenProps<Value>(key: string, properties: object, fallback: Value): Value {
  const route = useContext(NavigationRouteContext);
  return checkNav(key, { route }, (properties as Record<string, Value>)[key] ?? fallback);
}

const OUTSIDE_LINKS: string[] = [WebRoutes.BLOG, WebRoutes.BLOG_MOBILE, WebRoutes.PRESS];
const GIFT_CARD_LINKS: string[] = [WebRoutes.SHOP_GIFT_CARDS, WebRoutes.GIFTCARD_URL];

/** Opens a link of the web store on the screen that shows the same, and any other in a web view. */
export function navigateToUrl(link: string, title?: string) {
  if (GIFT_CARD_LINKS.includes(link)) return openInWebView(link);
  if (OUTSIDE_LINKS.includes(link) || isContactLink(link)) return void openURLDeepLink(link);
  const page = appPageOf(link);
  if (!page) openInWebView(link);
  else if (page.kind === 'browse') push(Routes.HOME__BROWSE, { [Params.BROWSE_URL]: page.path, [Params.TITLE]: title });
  else if (page.kind === 'search') openSearch(page.query);
  else if (page.ean) push(Routes.PDP__MAIN, { [Params.EAN]: page.ean });
}

const openInWebView = (link: string) => navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: link });

export const openSearch = (query: string) =>
  navigate(Routes.SEARCH__SEARCH, { [Params.SEARCH_QUERY]: query, [Params.HIDE_SEARCH_FIELD]: true });

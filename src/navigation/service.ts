import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { developerFlags } from '#/core/config/developerFlags';
import { makeGate } from '#/core/gate';
import { queue } from '#/core/gateway/callQueue';
import { getGuestInfo } from '#/core/holders/accessors';
import { handleDeveloperFlag, logInfo } from '#/core/log/console';
import { Logger } from '#/core/log/logger';
import { redact } from '#/core/log/redact';
import { storeBackDoor } from '#/core/store/backDoor';
import { startWatch } from '#/platform/appState';
import { backButton } from '#/platform/backButton';
import { type Area, homeBeneath, pagesOnWayIn, welcomeBeneath } from './areas';
import { linkedPages } from './linkedPage';
import {
  belongsToTab,
  focusedNavigators,
  isPage,
  mountedNavigators,
  openingActions,
  type Page,
  type PageToOpen,
  resettingAction,
  tabInFront,
} from './openingActions';
import { askGuestToSignInAction } from './postLoginRedirect';
import {
  AUTH_PRORECTED_ROUTES,
  CART_ROUTES,
  type Destination,
  type ParamsArgument,
  type RouteName,
  Routes,
} from './routes';
import { reportScreenView } from './screenViews';
import { stepsBack } from './stepsBack';

type Container = NavigationContainerRefWithCurrent<ParamListBase>;

/** What opens waits so long for the screens to settle. */
const OPENING_DELAY = 25;
const RESET_RETRY_DELAY = 100;

let container: Container | undefined;
let lastState: NavigationState | undefined;
let currentRoute = '';
let startTime = new Date();
let readWatch = () => 0;

export function setTopLevelNavigator(reference: Container) {
  container = reference;
  backButton.followScreens(0, goBack);
}

const rootState = () => (container?.isReady() ? container.getRootState() : undefined);

/**
 * Opens a route on top of what the customer has open, unless that very page is in front already. To a place (`PLACES`),
 * such as the cart, they go back instead. A guest who needs an account for it is asked first.
 */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  openDestination(destinationOf(name, params));
}

/** For a place that is to open on top, too. */
export function push<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  if (__DEV__) console.info(`push to route: ${name} with params: `, redact(params));
  openSoon(destinationOf(name, params), 'push');
}

/** The callers of `navigate` and `push` have been held to what the screen takes; here the two are only put together. */
const destinationOf = (route: string, params?: object) => ({ route, params }) as Destination;

/** The same as `navigate`, for a screen that the customer asked for earlier. */
export const openDestination = (destination: Destination) => openSoon(destination, 'navigate');

/** What was asked for last, until it opens. */
let asked: PageToOpen | undefined;

/** All that is asked for at the same moment opens, in its order. Only the same press twice counts once. */
function openSoon({ route: name, params }: Destination, kind: PageToOpen['kind']) {
  const page = { name, params, kind };
  if (isPage(asked, page)) return;
  asked = page;
  queue.letPageAskFirst(nextScreen());
  setTimeout(() => {
    if (asked === page) asked = undefined;
    open(page);
  }, OPENING_DELAY);
}

function open(page: PageToOpen) {
  if (isRefusedToGuest(page)) return;
  const root = rootState();
  if (!root) return;
  if (belongsToTab(page.name) && pagesOnWayIn(root).length > 0) {
    // Back then leads to what somebody has opened on the way in.
    nextScreen().then(() => open(page));
    return enterApp();
  }
  for (const action of openingActions(root, page)) dispatch(root, action);
}

/** What opens comes to the front: a screen that covers its stack goes. */
function dispatch(root: NavigationState, action: NavigationAction) {
  if (root.index > 0 && action.target !== root.key) {
    container?.dispatch({ ...StackActions.popToTop(), target: root.key });
  }
  container?.dispatch(action);
}

/** A guest is asked to sign in instead, and finds the page then. */
function isRefusedToGuest({ name, params }: Page) {
  if (!isAuthProtectedRoute(name)) return false;
  const isRefused = storeBackDoor.dispatch(askGuestToSignInAction(destinationOf(name, params)));
  if (isRefused && name === Routes.CAFE__MAIN) getGuestInfo()?.setPreviousScreen(Routes.CAFE_TAB);
  return isRefused;
}

export function goBack() {
  if (rootState() && container?.canGoBack()) container.goBack();
}

export const pop = () => popN(1);

/**
 * An untargeted pop that finds nothing to remove would go on to the stack of another tab.
 * @public
 */
export function popN(count: number) {
  const root = rootState();
  const stack = root && focusedNavigators(root).findLast(({ type }) => type === 'stack');
  if (stack && stack.index > 0) container?.dispatch({ ...StackActions.pop(count), target: stack.key });
}

export const popToTop = () => popN(Number.POSITIVE_INFINITY);

/**
 * Takes a page away wherever it lies, with as many beneath it as belong to it. The customer stays where they are. Gives
 * whether it was still open.
 */
export function closePage(key: string | undefined, count: number) {
  const root = rootState();
  const stack =
    root &&
    mountedNavigators(root).find(({ type, routes }) => type === 'stack' && routes.some((route) => route.key === key));
  if (stack) container?.dispatch({ ...StackActions.pop(count), source: key, target: stack.key });
  return Boolean(stack);
}

/**
 * For somebody who has signed in: closes every sign-in, also one that they had left for another page or tab. Whoever has
 * done so on the way in stands in the app then.
 */
export function closeSignIn() {
  const root = rootState();
  if (!root) return;
  if (!tabInFront(root)) return enterApp();
  for (const stack of mountedNavigators(root)) {
    const routes = stack.routes.filter(({ name }) => name !== Routes.ONBOARDING__LOGIN_SIGNUP);
    if (routes.length === 0 || routes.length === stack.routes.length) continue;
    container?.dispatch({ ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 }), target: stack.key });
  }
}

/** Replaces all screens of the navigator that offers the given ones, as soon as there is one. */
export function reset(index: number, routes: Area[]) {
  const root = rootState();
  if (!root) {
    setTimeout(reset, RESET_RETRY_DELAY, index, routes);
    return;
  }
  const action = resettingAction(root, index, routes);
  if (action) dispatch(root, action);
}

/**
 * Opens the app itself, for whoever has signed in or enters as a guest: Home, and above it what they have opened on the
 * way in, or else what a link has asked for.
 */
export function enterApp() {
  const root = rootState();
  const pages = root ? pagesOnWayIn(root) : [];
  reset(0, [homeBeneath(pages.length > 0 ? pages : linkedPages())]);
}

/** Leaves nothing open of a customer who has been refused, and welcomes whoever is there. */
export const welcomeAnew = (...above: Page[]) => reset(0, [welcomeBeneath([...linkedPages(), ...above])]);

/** The container calls this after every change of its state. */
export function onNavigationStateChange(state: NavigationState | undefined) {
  const left = activeRoute(lastState);
  const entered = activeRoute(state);
  const isCartEntered = CART_ROUTES.has(entered.name) && isCartInFront(state) && !isCartInFront(lastState);
  if (entered.key !== left.key) screenGate.open();
  lastState = state;
  backButton.followScreens(stepsBack(state), goBack);
  // Whoever comes to the cart from another tab finds the cart itself. Inside its tab Back leads back, as anywhere.
  if (isCartEntered) popToTop();
  if (entered.name === currentRoute) return;

  handleDeveloperFlag({
    flag: developerFlags.logReactNavigationRouteChanges,
    whenEnabled: () => logInfo(`Navigation from "${currentRoute}" to "${entered.name}"`),
  });
  Logger.getInstance().info(`Navigating to: ${entered.name}`);
  isRefusedToGuest(entered);
  reportScreenView(currentRoute, left.params, readWatch());
  currentRoute = entered.name;
  startTime = new Date();
  readWatch = startWatch();
}

const screenGate = makeGate();

/** Settles when another screen has come to the front. */
export function nextScreen() {
  screenGate.close();
  return screenGate.waitUntilOpen();
}

function activeRoute(state: NavigationState | undefined): Page & { key?: string } {
  const navigator = state && focusedNavigators(state).at(-1);
  return navigator?.routes[navigator.index] ?? { name: '' };
}

/** Goes home when the customer is in checkout. Gives whether they were. */
export function leaveCheckout() {
  if (currentRoute !== Routes.CART__CHECKOUT) return false;
  navigate(Routes.HOME__MAIN);
  return true;
}

/** Whether the app itself stands there, not the onboarding. */
export function isInApp() {
  const root = rootState();
  return Boolean(root && tabInFront(root));
}

/** Whether the customer has a page in front of them already, be it beneath a sheet. */
export const isInFront = ({ route, params }: Destination) => isPage(activeRoute(rootState()), { name: route, params });

export const getCurrentRoute = () => currentRoute;
/** @public */ export const getStartTime = () => startTime;
export const isAuthProtectedRoute = (name: string) => AUTH_PRORECTED_ROUTES.includes(name);

const isCartInFront = (state: NavigationState | undefined) => state && tabInFront(state) === Routes.CART_TAB;

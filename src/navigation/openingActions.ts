import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { CART_ROUTES, HOME_AREA, Params, PLACES, type RouteParams, Routes } from './routes';
import { paramsByNow } from './useMovedOn';

export type Page = { name: string; params?: object };

/** `navigate` returns to a place, `push` puts that on top as well. */
export type PageToOpen = Page & { kind: 'navigate' | 'push' };

const isMounted = (state: NavigationState | PartialState<NavigationState> | undefined): state is NavigationState =>
  state?.stale === false;

/** The navigators from the outermost to the one that holds the focused screen. */
export function focusedNavigators(root: NavigationState): NavigationState[] {
  const inner = root.routes[root.index]?.state;
  return isMounted(inner) ? [root, ...focusedNavigators(inner)] : [root];
}

/** The same for the current tab or the onboarding, even while the barcode scanner covers them. */
export function areaNavigators(root: NavigationState): NavigationState[] {
  const areas = root.routes.find(({ name }) => name === Routes.ROOT)?.state;
  return isMounted(areas) ? [root, ...focusedNavigators(areas)] : [root];
}

/** The tab in which the customer is, also while something covers it; undefined during the onboarding. */
export function tabInFront(root: NavigationState) {
  const tabs = areaNavigators(root).find(({ routeNames }) => routeNames.includes(Routes.HOME_TAB));
  return tabs?.routes[tabs.index]?.name;
}

export function mountedNavigators(root: NavigationState): NavigationState[] {
  return [root, ...root.routes.flatMap(({ state }) => (isMounted(state) ? mountedNavigators(state) : []))];
}

/** The current stack comes first, then what encloses it, then what lies inside its screen. */
function navigatorsByNearness(root: NavigationState) {
  const navigators = areaNavigators(root);
  const stack = navigators.findLastIndex(({ type }) => type === 'stack');
  return [...navigators.slice(0, stack + 1).reverse(), ...navigators.slice(stack + 1)];
}

const HOME_TAB = [HOME_AREA, Routes.HOME_TAB];
const STORES_TAB = [HOME_AREA, Routes.MY_QF_TAB];
const STORES_TOP_TABS = [...STORES_TAB, Routes.MY_QF_TAB];
const CART_TAB = [HOME_AREA, Routes.CART_TAB];
const SEARCH_TAB = [HOME_AREA, Routes.SEARCH_TAB];

/** The way to each screen that a single area offers. It opens from everywhere and brings its area to the front. */
const pathsToOwners = new Map<string, string[]>([
  [Routes.HOME_TAB, [HOME_AREA]],
  [Routes.MY_QF_TAB, [HOME_AREA]],
  [Routes.CART_TAB, [HOME_AREA]],
  [Routes.SEARCH_TAB, [HOME_AREA]],
  [Routes.HOME__MAIN, HOME_TAB],
  [Routes.HOME__CATEGORIES, HOME_TAB],
  [Routes.HOME__STORE_DETAILS, HOME_TAB],
  [Routes.JOIN_QF_REWARDS, HOME_TAB],
  [Routes.MY_QF__SEARCH_STORE, STORES_TAB],
  [Routes.MY_QF__STORE_DETAILS, STORES_TAB],
  [Routes.MY_QF__EVENTS, STORES_TAB],
  [Routes.MY_QF__EVENT_DETAILS, STORES_TAB],
  [Routes.MY_QF__COUPONS, STORES_TOP_TABS],
  [Routes.MY_QF__MEMBERSHIP, STORES_TOP_TABS],
  ...[...CART_ROUTES].map((name): [string, string[]] => [name, CART_TAB]),
  [Routes.SEARCH__MAIN, SEARCH_TAB],
  [Routes.ONBOARDING__WELCOME, [Routes.ONBOARDING]],
  [Routes.ONBOARDING__CHOOSE_CATEGORY, [Routes.ONBOARDING]],
]);

/** Whether only the app itself offers a screen, and not the onboarding. */
export const belongsToTab = (name: string) => pathsToOwners.get(name)?.[0] === HOME_AREA;

/** The debug tab offers no shared screens: from there they open in the home tab. */
function pathToOwner(root: NavigationState, name: string) {
  const isShared = mountedNavigators(root).some(({ routeNames }) => routeNames.includes(name));
  return pathsToOwners.get(name) ?? (isShared ? HOME_TAB : null);
}

/** What to dispatch so that a route opens where the customer is, or else where it belongs; nothing for an unknown name. */
export function openingActions(root: NavigationState, { name, params, kind }: PageToOpen): NavigationAction[] {
  const nearest = navigatorsByNearness(root).find(({ routeNames }) => routeNames.includes(name));
  if (nearest) return [openIn(nearest, { name, params, kind })];

  if (name === Routes.MODAL__LOGIN || name === Routes.MODAL__SIGNUP) {
    return openingActions(root, {
      name: Routes.ONBOARDING__LOGIN_SIGNUP,
      params: { ...params, routeName: name },
      kind,
    });
  }
  const areas = areaNavigators(root)[1];
  const path = areas && pathToOwner(root, name);
  return path ? openAlong(areas, [...path, name], { params, kind }) : [];
}

function openIn(navigator: NavigationState, { name, params, kind }: PageToOpen): NavigationAction {
  const target = navigator.key;
  const holdsAreas = navigator.routeNames.includes(HOME_AREA);
  if (holdsAreas && navigator.routes[0]?.name !== name) return { ...StackActions.replace(name, params), target };
  if (holdsAreas || navigator.type !== 'stack' || (kind === 'navigate' && PLACES.has(name))) {
    // Returned to without parameters, a screen keeps its own.
    return { ...CommonActions.navigate(name, params, { merge: !params, pop: true }), target };
  }
  const isOpen = isPage(frontOf(navigator), { name, params });
  return isOpen ? bringToFront(navigator) : { ...StackActions.push(name, params), target };
}

const frontOf = ({ routes, index }: NavigationState) => routes[index];

/** The parameter that says which page it is, where the others only tell how the customer came there. */
const identifyingParams: Record<string, string> = {
  [Routes.PDP__MAIN]: Params.EAN,
  [Routes.CART__PDP_MAIN]: Params.EAN,
  [Routes.HOME__BROWSE]: Params.BROWSE_URL,
} satisfies { [Name in keyof RouteParams]?: keyof RouteParams[Name] };

/** Whether a screen shows already what would open, as after a double tap. Only data among the parameters tell. */
export function isPage(screen: Page | undefined, { name, params }: Page) {
  const shown = screen?.name === name ? paramsByNow(screen.params) : null;
  const asked: Record<string, unknown> = { ...params };
  const identifying = identifyingParams[name];
  const keys = identifying ? [identifying] : Object.keys(asked);
  return shown !== null && keys.every((key) => JSON.stringify(shown[key]) === JSON.stringify(asked[key]));
}

/** Shows a navigator as it is, with all that encloses it. */
const bringToFront = (navigator: NavigationState): NavigationAction => ({
  ...CommonActions.navigate(frontOf(navigator)?.name ?? '', undefined, { merge: true }),
  target: navigator.key,
});

/** Follows the path as far as its navigators are open; the rest opens them as nested parameters. */
function openAlong(
  navigator: NavigationState,
  [next = '', ...rest]: string[],
  { params, kind }: Omit<PageToOpen, 'name'>,
): NavigationAction[] {
  const onWay = navigator.type === 'tab' ? navigator.routes.find(({ name }) => name === next) : frontOf(navigator);
  const inner = onWay?.name === next ? onWay.state : undefined;
  if (rest.length > 0 && isMounted(inner)) return openAlong(inner, rest, { params, kind });
  const opening = openIn(navigator, { name: next, params: nestedParams(rest, params), kind });
  return [bringToFront(navigator), opening];
}

/** With `initial: false` the first screen of each navigator lies beneath, so that Back leads there. */
function nestedParams([screen, ...rest]: string[], params?: object): object | undefined {
  return screen === undefined ? params : { screen, params: nestedParams(rest, params), initial: false };
}

/** Replaces the screens of the navigator that offers all of them; null while there is none. */
export function resettingAction(
  root: NavigationState,
  index: number,
  routes: PartialState<NavigationState>['routes'],
): NavigationAction | null {
  const owner = [...navigatorsByNearness(root), ...mountedNavigators(root)].find(({ routeNames }) =>
    routes.every(({ name }) => routeNames.includes(name)),
  );
  return owner ? { ...CommonActions.reset({ index, routes }), target: owner.key } : null;
}

import type { NavigationState, PartialRoute, Route } from '@react-navigation/native';
import { areaNavigators, type Page, tabInFront } from './openingActions';
import { HOME_AREA, type RouteName, Routes } from './routes';
import { paramsByNow } from './useMovedOn';

export type Area = PartialRoute<Route<RouteName>>;

/** What only leads into the app. */
const ENTRANCE: ReadonlySet<string> = new Set([
  Routes.ONBOARDING__WELCOME,
  Routes.ONBOARDING__CHOOSE_CATEGORY,
  Routes.ONBOARDING__APP_TRACKING_TRANSPARENCY,
  Routes.ONBOARDING__LOGIN_SIGNUP,
  Routes.PASSWORD__ASSISTANT,
  Routes.PASSWORD__PASSWORD__CHANGE,
]);

/** What somebody has opened over the welcome page, such as the page of a link; nothing once they are in the app. */
export function pagesOnWayIn(root: NavigationState): Page[] {
  if (tabInFront(root)) return [];
  const onboarding = areaNavigators(root).find(({ routeNames }) => routeNames.includes(Routes.ONBOARDING__WELCOME));
  const pages = onboarding?.routes.filter(({ name }) => !ENTRANCE.has(name)) ?? [];
  return pages.map(({ name, params }) => ({ name, params: paramsByNow(params) ?? params }));
}

/** The app itself, with pages over Home. */
export const homeBeneath = (pages: Page[]): Area => ({
  name: HOME_AREA,
  state: { routes: [{ name: Routes.HOME_TAB, state: { routes: [{ name: Routes.HOME__MAIN }, ...pages] } }] },
});

/** The onboarding, with pages over the welcome. */
export const welcomeBeneath = (pages: Page[]): Area => ({
  name: Routes.ONBOARDING,
  state: { routes: [{ name: Routes.ONBOARDING__WELCOME }, ...pages] },
});

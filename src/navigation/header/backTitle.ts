import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import type { StackHeaderProps } from '@react-navigation/stack';
import { convertForeignLanguageString } from '#/core/text/text';
import { Params, type RouteParams, Routes } from '#/navigation/routes';

/** What a stack hands to the header that it draws. */
export type StackData = Pick<NativeStackHeaderProps | StackHeaderProps, 'back' | 'navigation' | 'route'>;

/** The screen beneath another one in its stack. */
type ScreenBeneath = { name: string; params?: object; title?: string };

export function screenBeneath({ back, navigation, route }: StackData): ScreenBeneath | undefined {
  const { routes } = navigation.getState();
  const beneath = routes[routes.findIndex(({ key }) => key === route.key) - 1];
  if (!beneath) return undefined;
  // For a screen without a title the stack gives the name of its route.
  const title = back?.title === beneath.name ? undefined : back?.title;
  return { name: beneath.name, params: beneath.params, title };
}

const fixedTitles: Record<string, string> = {
  [Routes.HOME__DISCOVERY]: 'Discovery',
  [Routes.HOME__WHATS_NEW]: 'Social',
  [Routes.COMMUNITY__QUESTIONS]: 'Questions',
  [Routes.COMMUNITY__CHOOSE_CATEGORIES]: 'Genres',
  [Routes.MY_BOOKS__LISTS_AND_COLLECTIONS]: 'Lists',
  [Routes.MY_BOOKS__PAGELYN_LIBRARY]: 'PAGELYN Library',
  [Routes.MY_QF__MEMBERSHIP]: 'Membership',
  [Routes.MY_QF__SEARCH_STORE]: 'Store Search',
  [Routes.CAFE__SEARCH_VENUES]: 'Store Search',
  [Routes.CAFE__CHECKOUT]: 'Checkout',
};

/** Screens that are named after what they show, and the parameter that holds the name. */
const namingParams: Record<string, string> = {
  [Routes.PDP__MAIN]: '_title',
  [Routes.PDP__AUTHOR_DETAILS]: '_authorName',
  [Routes.PDP__CONTRIBUTORS]: '_authorName',
  [Routes.WEBVIEW__WITH_SESSION]: Params.WEBVIEW_TITLE,
} satisfies { [Name in keyof RouteParams]?: keyof RouteParams[Name] };

const STORE_ROUTES: string[] = [Routes.MY_QF__STORE_DETAILS, Routes.CART__STORE_DETAILS, Routes.CAFE__STORE_DETAILS];

/** What the way back to a screen is called. Empty where a screen doesn't know its own name yet. */
export function getBackButtontitle(beneath?: ScreenBeneath): string {
  const { name = '', params, title } = beneath ?? {};
  const fixedTitle = fixedTitles[name];
  if (fixedTitle) return fixedTitle;
  const textOf = (key: string) => String((params as Record<string, unknown>)[key] ?? '');
  if (params && STORE_ROUTES.includes(name)) return textOf(Params.STORE_NAME);
  const namingParam = namingParams[name];
  if (params && namingParam) return convertForeignLanguageString(textOf(namingParam));
  return convertForeignLanguageString(title) || 'Back';
}

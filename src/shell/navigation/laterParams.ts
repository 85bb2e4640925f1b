import type { Routes } from '#/navigation/routes';

// What the screens that aren't built yet are opened with. Each feature takes its own from here when its screen comes.
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.COMMUNITY__QUESTION]: { questionId: string };
    /** Another member's number; without it the customer sees their own account. */
    [Routes.PROFILE__MAIN]: { yarnix_member_uid?: string };
    [Routes.WISHLIST__MY_LISTS]: { fromHomeScreen?: boolean };
  }
}

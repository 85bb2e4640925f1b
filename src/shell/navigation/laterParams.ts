import type { Routes } from '#/navigation/routes';

// What the screens that aren't built yet are opened with. Each feature takes its own from here when its screen comes.
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.COMMUNITY__QUESTION]: { questionId: string };
    [Routes.WISHLIST__MY_LISTS]: { fromHomeScreen?: boolean };
    [Routes.WISHLIST__DETAILS]: { wishlistId: string };
  }
}

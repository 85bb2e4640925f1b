import type { Routes } from '#/navigation/routes';

// What the screens that aren't built yet are opened with. Each feature takes its own from here when its screen comes.
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.COMMUNITY__QUESTION]: { questionId: string };
    /** A recommended book, and what was said of it. */
    [Routes.COMMUNITY__COMMENT]: {
      answerId: string | number;
      ean: string;
      questionId?: string | number;
      _posting?: true;
    };
  }
}

import type { Page } from 'playwright-core';

type Fiber = { memoizedProps?: { navigation?: Navigation }; child?: Fiber; sibling?: Fiber };
type Navigation = { navigate?: (route: string, params?: object) => void };

/** Opens a screen to which no button leads yet, as the app itself would. */
export function openScreen(page: Page, route: string, params?: object) {
  return page.evaluate(
    ([name, given]) => {
      const root = document.getElementById('root') as unknown as Record<string, Fiber>;
      const key = Object.keys(root).find((each) => each.startsWith('__reactContainer$')) ?? '';
      const waiting: (Fiber | undefined)[] = [root[key]];
      let innermost: Navigation | undefined;
      while (waiting.length > 0) {
        const fiber = waiting.pop();
        if (!fiber) continue;
        const { navigation } = fiber.memoizedProps ?? {};
        if (navigation?.navigate) innermost = navigation;
        waiting.push(fiber.sibling, fiber.child);
      }
      innermost?.navigate?.(name, given);
    },
    [route, params] as const,
  );
}

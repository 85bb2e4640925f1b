/*
 * Finds the focused screen that is nested deepest in the running app and calls navigate on its
 * navigation object. To get there it walks React's fiber tree in the page, starting from the
 * container key that React puts on the root element; the two types describe just the fields this
 * walk reads. If no focused screen is found, nothing happens and no error is thrown.
 */
import type { Page } from 'playwright-core';

type Fiber = { memoizedProps?: { navigation?: Navigation }; child?: Fiber; sibling?: Fiber };
type Navigation = {
  navigate?: (route: string, params?: object) => void;
  isFocused?: () => boolean;
  getParent?: () => Navigation | undefined;
};

/** Opens a screen to which no button leads yet, as the app itself would. */
export function openScreen(page: Page, route: string, params?: object) {
  // The callback runs in the browser and can't see variables of the test, so route and params
  // travel as its one serialized argument.
  return page.evaluate(
    ([name, given]) => {
      const root = document.getElementById('root') as unknown as Record<string, Fiber>;
      const key = Object.keys(root).find((each) => each.startsWith('__reactContainer$')) ?? '';
      const waiting: (Fiber | undefined)[] = [root[key]];
      let innermost: Navigation | undefined;
      let depth = 0;
      while (waiting.length > 0) {
        const fiber = waiting.pop();
        if (!fiber) continue;
        const { navigation } = fiber.memoizedProps ?? {};
        let parents = 0;
        // Counts the navigation itself and its ancestors: one with a single parent gives 2. A
        // fiber without a navigation gives 0 and can't win below.
        for (let each = navigation; each; each = each.getParent?.()) parents++;
        if (parents > depth && navigation?.isFocused?.()) [innermost, depth] = [navigation, parents];
        // The child is pushed last and therefore popped first, so the walk goes down before it
        // goes sideways.
        waiting.push(fiber.sibling, fiber.child);
      }
      innermost?.navigate?.(name, given);
    },
    [route, params] as const,
  );
}

import type { Page } from 'playwright-core';

type Fiber = { memoizedProps?: { store?: { dispatch?: (action: object) => void } }; child?: Fiber; sibling?: Fiber };

/** Hands an action to the app's store, in the place of a service that is closed to this app. */
export function tellStore(page: Page, action: { type: string; payload?: object }) {
  return page.evaluate((told) => {
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const key = Object.keys(root).find((each) => each.startsWith('__reactContainer$')) ?? '';
    const waiting: (Fiber | undefined)[] = [root[key]];
    while (waiting.length > 0) {
      const fiber = waiting.pop();
      const store = fiber?.memoizedProps?.store;
      if (store?.dispatch) return store.dispatch(told);
      if (fiber) waiting.push(fiber.sibling, fiber.child);
    }
  }, action);
}

import { useSyncExternalStore } from 'react';
import type { StoreApi } from 'zustand';
import { type Holders, registerHolder } from './createHolder';

type Source = Pick<StoreApi<unknown>, 'getState' | 'subscribe'>;

/** Shows what other holders keep under another name. It costs nothing until somebody reads it. */
export function createView<Name extends keyof Holders & string>(
  name: Name,
  sources: Source[],
  show: () => Holders[Name],
) {
  let seen: unknown[] | undefined;
  let shown: Holders[Name];

  /** The very same record again while nothing has changed, as React expects. */
  function getState() {
    const states = sources.map((source) => source.getState());
    if (!seen || states.some((state, index) => state !== seen?.[index])) {
      seen = states;
      shown = show();
    }
    return shown;
  }

  function subscribe(listener: () => void) {
    const ends = sources.map((source) => source.subscribe(listener));
    return () => {
      for (const end of ends) end();
    };
  }

  registerHolder(name, getState);
  // biome-ignore lint/correctness/noComponentHookFactories: called once per view, while its module loads
  const useView = <Part>(select: (view: Holders[Name]) => Part) =>
    useSyncExternalStore(subscribe, () => select(getState()));
  return Object.assign(useView, { getState, subscribe });
}

import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/**
 * What a screen shows by now that has been opened for another page: the parameters that would have opened it, or null
 * where none do.
 */
type MovedOn = { _movedTo?: object | null };

/** Tells where the screen has moved on to; undefined while it still shows the page for which it was opened. */
export function useMovedOn(movedTo: MovedOn['_movedTo']) {
  const navigation = useContext(NavigationContext);
  const { _movedTo: told }: MovedOn = useContext(NavigationRouteContext)?.params ?? {};
  const isTold = JSON.stringify(movedTo) === JSON.stringify(told);
  useEffect(() => {
    if (!isTold) navigation?.setParams({ _movedTo: movedTo } satisfies MovedOn);
  }, [isTold, movedTo, navigation]);
}

/** The parameters that open what a screen shows by now; null where none do. */
export function paramsByNow({ _movedTo, ...params }: MovedOn = {}): Record<string, unknown> | null {
  return _movedTo === null ? null : { ...params, ..._movedTo };
}

import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** A screen that has been opened for one page and shows another by now. */
export type MovedOn = { _hasMovedOn?: boolean };

/** Tells that the screen has moved on, or is back: only then is the page for which it was opened still open. */
export function useMovedOn(hasMovedOn: boolean) {
  const navigation = useContext(NavigationContext);
  const { _hasMovedOn: isTold = false }: MovedOn = useContext(NavigationRouteContext)?.params ?? {};
  useEffect(() => {
    if (hasMovedOn !== isTold) navigation?.setParams({ _hasMovedOn: hasMovedOn } satisfies MovedOn);
  }, [hasMovedOn, isTold, navigation]);
}

import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLongAbsences } from '#/core/longAbsences';
import { IsInFront } from './isInFront';

/**
 * Grows when the customer looks at the page around again after a long absence. A page beneath another one hears of it only
 * when it is in front itself: what they see is asked for first.
 */
export function useReturns() {
  const isInFront = useContext(IsInFront);
  const returns = useLongAbsences();
  const [known, setKnown] = useState(returns);
  if (isInFront && known !== returns) setKnown(returns);
  return known;
}

/**
 * Loads what a page shows: when it opens, for another `key`, and when the customer comes back to it after a long absence.
 * `isReturn` then tells that they haven't asked for it: what stands there stays meanwhile, and no message says that it failed.
 */
export function useUpToDate(load: (isReturn: boolean) => unknown, key = '') {
  const returns = useReturns();
  const lastReturns = useRef(returns);
  const start = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another key has other data
  useEffect(() => {
    start(returns !== lastReturns.current);
    lastReturns.current = returns;
  }, [key, returns]);
}

import { useEffect, useRef } from 'react';

/** The second tap of a double tap comes within this time, in milliseconds, and lands on whatever stands there by then. */
const DOUBLE_TAP_TIME = 300;

/**
 * Lets a call through only when none came in the `delay` milliseconds before it. A dropped call starts the wait
 * again, and nothing runs late, so a burst of taps acts once.
 *
 * The wait belongs to the action. Where another one can take its place, `actionName` tells them apart: the new one is
 * kept from the second tap of a double tap, and from no other.
 */
export function useLeadingEdge<Args extends unknown[]>(
  action: (...args: Args) => void,
  delay: number,
  actionName?: string | boolean,
) {
  const quietUntil = useRef(Number.NEGATIVE_INFINITY);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs when another action has taken the place
  useEffect(() => {
    quietUntil.current = Math.min(quietUntil.current, performance.now() + DOUBLE_TAP_TIME);
  }, [actionName]);

  return (...args: Args) => {
    const now = performance.now();
    const isFirst = now >= quietUntil.current;
    quietUntil.current = now + delay;
    if (isFirst) action(...args);
  };
}

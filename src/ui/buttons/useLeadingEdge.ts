import { useRef } from 'react';

/**
 * Lets a call through only when none came in the `delay` milliseconds before it. A dropped call starts the wait
 * again, and nothing runs late, so a burst of taps acts once.
 */
export function useLeadingEdge<Args extends unknown[]>(action: (...args: Args) => void, delay: number) {
  const lastCall = useRef(Number.NEGATIVE_INFINITY);
  return (...args: Args) => {
    const now = performance.now();
    const isFirst = now - lastCall.current >= delay;
    lastCall.current = now;
    if (isFirst) action(...args);
  };
}

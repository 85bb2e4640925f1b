import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** For what is worth waiting for: there is enough to read above it, or what stands below is of little use without it. */
export const LONG_PATIENCE_MS = 8000;

/**
 * Keeps late content from pushing away what the customer is about to press. It gives undefined while the content may still
 * come: what stands below isn't shown yet. Then it gives the content, or null for a page that does without. Either stays
 * while the customer looks; what comes later shows when they return.
 */
export function useInTime<Content>(
  /** As `Load` has it: undefined is still to come, null can't be had. */
  content: Content | null | undefined,
  /** How long what stands below can wait. */
  patienceMs = 1000,
): Content | null | undefined {
  const isInSight = useIsFocused();
  const [shown, setShown] = useState(content);
  const isAwaited = shown === undefined;
  if (content !== undefined && content !== shown && (isAwaited || !isInSight)) setShown(content);

  useEffect(() => {
    if (!isAwaited) return;
    const clock = setTimeout(setShown, patienceMs, null);
    return () => clearTimeout(clock);
  }, [isAwaited, patienceMs]);
  return shown;
}

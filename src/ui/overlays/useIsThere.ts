import { useEffect, useRef } from 'react';

/**
 * Tells whether what asked for something is still on the screen when the reply comes. A sheet that is mounted for one use
 * closes itself only then: the next one may stand in its place by now.
 */
export function useIsThere() {
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return () => isThere.current;
}

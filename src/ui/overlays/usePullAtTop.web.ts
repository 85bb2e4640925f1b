import { type RefObject, useEffect } from 'react';

/**
 * A browser keeps a finger on a scrolling body to itself. At the body's upper end a pull has nothing to scroll, so it is
 * left to the sheet.
 */
export function usePullAtTop(bodyRef: RefObject<unknown>) {
  useEffect(() => {
    const body = bodyRef.current;
    if (!(body instanceof HTMLElement)) return;
    let start: Touch | undefined;
    const begin = ({ touches }: TouchEvent) => {
      start = touches[0];
    };
    const move = (event: TouchEvent) => {
      const [finger] = event.touches;
      if (!start || !finger || !event.cancelable || body.scrollTop > 0) return;
      const isPull = finger.clientY - start.clientY > Math.abs(finger.clientX - start.clientX);
      if (isPull) event.preventDefault();
    };
    body.addEventListener('touchstart', begin, { passive: true });
    body.addEventListener('touchmove', move, { passive: false });
    return () => {
      body.removeEventListener('touchstart', begin);
      body.removeEventListener('touchmove', move);
    };
  }, [bodyRef]);
}

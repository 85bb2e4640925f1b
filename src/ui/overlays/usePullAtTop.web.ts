import { type RefObject, useEffect } from 'react';

/**
 * A browser keeps a finger on a scrolling body to itself. At the body's upper end a pull has nothing to scroll, so it is
 * left to the sheet.
 */
export function usePullAtTop(bodyRef: RefObject<unknown>) {
  useEffect(() => {
    const body = bodyRef.current;
    if (!(body instanceof HTMLElement)) return;
    let startY = 0;
    const start = ({ touches }: TouchEvent) => {
      startY = touches[0]?.clientY ?? 0;
    };
    const move = (event: TouchEvent) => {
      const y = event.touches[0]?.clientY ?? 0;
      if (event.cancelable && body.scrollTop <= 0 && y > startY) event.preventDefault();
    };
    body.addEventListener('touchstart', start, { passive: true });
    body.addEventListener('touchmove', move, { passive: false });
    return () => {
      body.removeEventListener('touchstart', start);
      body.removeEventListener('touchmove', move);
    };
  }, [bodyRef]);
}

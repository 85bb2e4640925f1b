import { useLayoutEffect, useState } from 'react';

let openModals = 0;
/** What had the focus on the page. */
let origin: Element | null = null;

/**
 * A modal gives the focus back to what had it before. When one modal has opened another, that may have gone with the
 * first, and the keyboard would begin at the top of the page.
 */
export function useFocusBack() {
  // While it is drawn for the first time: a field in it takes the focus as soon as it stands.
  const [former] = useState(() => document.activeElement);
  useLayoutEffect(() => {
    if (openModals === 0) origin = former;
    openModals += 1;
    return () => {
      openModals -= 1;
      // After the modal has given back what it could.
      setTimeout(() => {
        const isLost = openModals === 0 && document.activeElement === document.body;
        if (isLost && origin instanceof HTMLElement) origin.focus({ preventScroll: true });
      });
    };
  }, [former]);
}

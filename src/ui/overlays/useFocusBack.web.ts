import { useContext, useLayoutEffect, useState } from 'react';
import { IsInFront } from '#/ui/screens/isInFront';

/** Those that can be seen. */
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
  const isInFront = useContext(IsInFront);
  useLayoutEffect(() => {
    if (!isInFront) return;
    if (openModals === 0) origin = former;
    openModals += 1;
    return () => {
      openModals -= 1;
    };
  }, [former, isInFront]);

  useLayoutEffect(
    () => () => {
      keepInReach(former);
      // After the modal has given back what it could.
      setTimeout(() => {
        const isLost = openModals === 0 && document.activeElement === document.body;
        if (isLost && origin instanceof HTMLElement) origin.focus({ preventScroll: true });
      });
    },
    [former],
  );
}

/** What has no `tabindex` gets one of -1 from the modal that gives it the focus back: no key would lead there any more. */
function keepInReach(element: Element | null) {
  const isReached = element instanceof HTMLElement && element.tabIndex === 0;
  if (isReached && !element.hasAttribute('tabindex')) element.tabIndex = 0;
}

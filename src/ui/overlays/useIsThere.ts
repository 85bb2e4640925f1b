import { useEffect, useState } from 'react';

/**
 * Tells whether what asked for something is still on the screen when the reply comes. A sheet that opens again isn't the one
 * that was closed: a function keeps the `isThere` of the opening in which it was called, however late it ends.
 */
export function useIsThere(isOpen = true) {
  const [opening, setOpening] = useState(() => createOpening(isOpen));
  if (opening.isOpen !== isOpen) setOpening(createOpening(isOpen));
  useEffect(() => opening.begin(), [opening]);
  return opening.isThere;
}

function createOpening(isOpen: boolean) {
  let isThere = isOpen;
  return {
    isOpen,
    isThere: () => isThere,
    begin() {
      isThere = isOpen;
      return () => {
        isThere = false;
      };
    },
  };
}

import { useEffect, useState } from 'react';
import { isTyping } from './typing';

/** The focus leaves a field before the press that took it away has ended: what is pressed must still be there. */
const PRESS_TIME = 200;

/** A browser's keyboard covers nothing. It counts as shown while the customer is in a text field. */
export function useKeyboardHeight(): number | null {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      clearTimeout(timer);
      if (isTyping()) setIsShown(true);
      else timer = setTimeout(setIsShown, PRESS_TIME, false);
    };
    const lookSoon = () => setTimeout(look);
    document.addEventListener('focusin', look);
    document.addEventListener('focusout', lookSoon);
    look();
    return () => {
      clearTimeout(timer);
      document.removeEventListener('focusin', look);
      document.removeEventListener('focusout', lookSoon);
    };
  }, []);
  return isShown ? 0 : null;
}

import { useContext, useEffect, useRef } from 'react';
import { IsInFront } from '#/ui/screens/isInFront';
import { useToast } from './ToastHost';
import type { ToastHandle } from './toasts';

/**
 * `useToast` for toasts that say nothing elsewhere, or whose button needs the page around: they go with it. Whoever has left
 * by then is told without the button.
 */
export function usePageToast(): ToastHandle | null {
  const toast = useToast();
  const isInFront = useContext(IsInFront);
  const isThere = useRef(false);
  const shownId = useRef('');
  useEffect(() => {
    if (!isInFront) return;
    isThere.current = true;
    return () => {
      isThere.current = false;
      toast?.hide(shownId.current);
    };
  }, [isInFront, toast]);

  return (
    toast && {
      ...toast,
      show(message, options) {
        if (!isThere.current) return toast.show(message, { ...options, data: { ...options?.data, label: undefined } });
        shownId.current = toast.show(message, options);
        return shownId.current;
      },
    }
  );
}

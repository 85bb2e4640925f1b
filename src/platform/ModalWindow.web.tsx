import { useLayoutEffect, useRef } from 'react';
import { Modal, type ModalInstance } from 'react-native';
import type { ModalWindowProps } from './ModalWindow';

/** When it is back, what had the focus in there last has it again. */
export function ModalWindow({ isCovered, ...modal }: ModalWindowProps) {
  const ref = useRef<ModalInstance>(null);
  const focused = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const dialog = ref.current as unknown as HTMLElement | null;
    const layer = dialog?.closest<HTMLElement>('body > div');
    if (!layer) return;
    // Without a box, what is scrolled would forget its place.
    layer.style.visibility = isCovered ? 'hidden' : '';
    if (isCovered) return;

    const last = focused.current?.isConnected ? focused.current : dialog?.querySelector<HTMLElement>('[tabindex]');
    if (focused.current) last?.focus({ preventScroll: true });
    // The page that comes may take the focus before it covers this.
    const remember = ({ target }: FocusEvent) => {
      focused.current = target as HTMLElement;
    };
    layer.addEventListener('focusin', remember);
    return () => layer.removeEventListener('focusin', remember);
  }, [isCovered]);
  return <Modal {...modal} ref={ref} />;
}

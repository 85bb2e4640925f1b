import { useLayoutEffect, useRef } from 'react';
import { Modal } from 'react-native';
import type { ModalWindowProps } from './ModalWindow';

/** When it is back, what had the focus in there has it again. */
export function ModalWindow({ isCovered, ...modal }: ModalWindowProps) {
  const ref = useRef<Modal>(null);
  const focused = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const dialog = ref.current as unknown as HTMLElement | null;
    const layer = dialog?.closest<HTMLElement>('body > div');
    if (!layer) return;
    if (isCovered) focused.current = dialog?.querySelector(':focus') ?? dialog?.querySelector('[tabindex]') ?? null;
    // Without a box, what is scrolled would forget its place.
    layer.style.visibility = isCovered ? 'hidden' : '';
    if (!isCovered) focused.current?.focus({ preventScroll: true });
  }, [isCovered]);
  return <Modal {...modal} ref={ref} />;
}

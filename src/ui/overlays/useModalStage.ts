import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { phoneSystem } from '#/platform/os';
import { ModalLine } from './modalLine';

/** How long iOS may take to say that a modal is gone, in milliseconds. */
const LONGEST_DISMISSAL = 500;

type ModalStage = 'hidden' | 'waiting' | 'presented' | 'dismissing';

/** Leads a modal from its opening, through its place in the line, to the moment when it is gone from the screen. */
export function useModalStage(isVisible: boolean, onGone?: () => void) {
  const line = useContext(ModalLine);
  const [stage, setStage] = useState<ModalStage>('hidden');

  // Not while drawing: a modal that opens again while it is being dismissed has to leave the line before it joins anew.
  useEffect(() => {
    if (stage === 'hidden' && isVisible) setStage('waiting');
    if (stage === 'waiting' && !isVisible) setStage('hidden');
  }, [stage, isVisible]);

  const isInLine = stage !== 'hidden';
  useEffect(() => (isInLine ? line.join(() => setStage('presented')) : undefined), [isInLine, line]);

  const finish = () => {
    if (stage !== 'dismissing') return;
    setStage('hidden');
    onGone?.();
  };
  const onClockEnd = useEffectEvent(finish);
  useEffect(() => {
    if (stage !== 'dismissing') return;
    const clock = setTimeout(onClockEnd, phoneSystem === 'ios' ? LONGEST_DISMISSAL : 0);
    return () => clearTimeout(clock);
  }, [stage]);

  return { stage, dismiss: () => setStage('dismissing'), finish };
}

import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { phoneSystem } from '#/platform/os';
import { IsInFront, TimeToRest } from '#/ui/screens/isInFront';
import { createModalLine, ModalLine } from './modalLine';

/** How long iOS may take to say that a modal is gone, in milliseconds. */
const LONGEST_DISMISSAL = 500;

/** Where the phone is with the modal's window. */
type Stage = 'away' | 'waiting' | 'shown' | 'leaving' | 'dismissing';

/**
 * Leads a modal from its opening, through its place in the line, to the moment when it is gone from the screen. It belongs
 * to the page around: while another one covers that, only its window goes, and stands in line again when the page is back.
 */
export function useModalStage(isVisible: boolean, onGone?: () => void) {
  const line = useContext(ModalLine);
  const [innerLine] = useState(createModalLine);
  const isPageInFront = useContext(IsInFront);
  const timeToRest = useContext(TimeToRest);
  const [stage, setStage] = useState<Stage>('away');
  /** Closed, it first moves off the screen; then it has left. */
  const [content, setContent] = useState<'none' | 'open' | 'left'>('none');

  const isWanted = isVisible && isPageInFront;
  const tellGone = useEffectEvent(() => onGone?.());
  // Not while drawing: a modal that opens again while it is being dismissed has to leave the line before it joins anew.
  useEffect(() => {
    if (stage === 'away' && content === 'left') {
      setContent('none');
      tellGone();
    } else if (stage === 'waiting' && !isWanted) setStage('away');
    else if (stage === 'shown' && (content === 'left' || !isPageInFront)) setStage('leaving');
  }, [stage, content, isWanted, isPageInFront]);

  const isDue = isWanted && stage === 'away' && content !== 'left';
  useEffect(() => {
    if (!isDue) return;
    const wait = timeToRest();
    if (wait === 0) return setStage('waiting');
    const clock = setTimeout(setStage, wait, 'waiting');
    return () => clearTimeout(clock);
  }, [isDue, timeToRest]);

  const isInLine = stage !== 'away';
  useEffect(() => {
    if (!isInLine) return;
    return line.join(() => {
      setStage('shown');
      setContent((latest) => (latest === 'none' ? 'open' : latest));
    });
  }, [isInLine, line]);

  const isGoing = stage === 'leaving' || stage === 'dismissing';
  useEffect(() => (isGoing ? innerLine.join(() => setStage('dismissing')) : undefined), [isGoing, innerLine]);

  const finish = () => setStage((latest) => (latest === 'dismissing' ? 'away' : latest));
  const onClockEnd = useEffectEvent(finish);
  useEffect(() => {
    if (stage !== 'dismissing') return;
    const clock = setTimeout(onClockEnd, phoneSystem === 'ios' ? LONGEST_DISMISSAL : 0);
    return () => clearTimeout(clock);
  }, [stage]);

  const hasWindow = stage === 'shown' || stage === 'leaving';
  return {
    isOpen: content !== 'none',
    /** The customer sees it, and modals can open over it. */
    isInFront: stage === 'shown' && isPageInFront,
    isCovered: content === 'open' && !hasWindow,
    isDismissed: content === 'left' && !hasWindow,
    innerLine,
    /** The content has moved off the screen. */
    leave: () => setContent((latest) => (latest === 'open' ? 'left' : latest)),
    /** The phone has taken the window away. */
    finish,
  };
}

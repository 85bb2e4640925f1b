import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { phoneSystem } from '#/platform/os';
import { ModalLine } from './modalLine';

/** How long iOS may take to say that a modal is gone, in milliseconds. */
const LONGEST_DISMISSAL = 500;

type Stage = 'hidden' | 'waiting' | 'presented' | 'dismissing';

/**
 * Leads a modal from its opening, through its place in the line, to the moment when it is gone from the screen.
 * `presence` runs from 0 to 1 while its content comes in, and back while it leaves.
 */
export function useModalStage(isVisible: boolean, isAnimated: boolean, onGone?: () => void) {
  const line = useContext(ModalLine);
  const presence = useSharedValue(0);
  const [stage, setStage] = useState<Stage>('hidden');

  if (stage === 'hidden' && isVisible) setStage('waiting');
  if (stage === 'waiting' && !isVisible) setStage('hidden');

  const isInLine = stage !== 'hidden';
  useEffect(() => (isInLine ? line.join(() => setStage('presented')) : undefined), [isInLine, line]);

  useEffect(() => {
    if (stage !== 'presented') return;
    const duration = isVisible ? 280 : 200;
    const easing = isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad);
    presence.set(
      withTiming(isVisible ? 1 : 0, { duration: isAnimated ? duration : 0, easing }, (isFinished) => {
        if (isFinished && !isVisible) scheduleOnRN(setStage, 'dismissing');
      }),
    );
  }, [stage, isVisible, isAnimated, presence]);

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

  return { isPresented: stage === 'presented', presence, onDismiss: finish };
}
